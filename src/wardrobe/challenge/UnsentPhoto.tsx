import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { Unrecorded } from '@/telemetry/Unrecorded';
import { Image } from '@/ui/Image';
import { LargeButton } from '@/ui/LargeButton';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

type Props = { photo: string; onRetry: () => void; onDiscard: () => void };

/** A photo that couldn't be sent. The user can send it again or discard it. */
export function UnsentPhoto({ photo, onRetry, onDiscard }: Props) {
  const styles = useStyles(photoStyles);
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <Unrecorded style={styles.page}>
        <Image source={{ uri: photo }} alt="" contentFit="contain" style={styles.page} />
      </Unrecorded>
      <View style={[styles.buttons, { paddingBottom: bottom + styles.buttons.padding }]}>
        <LargeButton text={strings.unexpectedErrorButton} secondary onPress={onRetry} />
        <LargeButton text={strings.plainButton} onPress={onDiscard} />
      </View>
    </View>
  );
}

const photoStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1 },
    buttons: { padding: spacing.medium, rowGap: spacing.small },
  });
