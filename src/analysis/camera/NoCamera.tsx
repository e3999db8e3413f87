import { type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CameraHandle } from '@/device/camera';
import { pickPhoto } from '@/device/photoPicker';
import { strings } from '@/i18n/strings';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useAnnouncement } from '@/ui/useAnnouncement';
import { useStyles } from '@/ui/useStyles';

type Props = { ref: Ref<CameraHandle>; onReady?: () => void };

/** Replaces a camera that is missing or in use: the shutter lets the user choose a photo instead. */
export function NoCamera({ ref, onReady }: Props) {
  const styles = useStyles(pageStyles);
  useImperativeHandle(ref, () => ({ takePhoto: async () => (await pickPhoto())?.uri }));
  const beReady = useEffectEvent(() => onReady?.());
  useEffect(() => beReady(), []);
  useAnnouncement(strings.noCamera);
  return (
    <View aria-live="polite" style={styles.page}>
      <Text style={styles.text}>{strings.noCamera}</Text>
    </View>
  );
}

const pageStyles = ({ colors, text }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.black },
    text: { ...text.header4.normal, maxWidth: 200, color: colors.white, textAlign: 'center' },
  });
