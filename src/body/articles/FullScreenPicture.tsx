import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { onBack } from '@/device/back';
import { CloseButton } from '@/ui/buttons';
import { RetryableImage } from '@/ui/RetryableImage';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/**
 * Shows a picture over the whole screen, as large as it fits. It fades out when `uri` becomes undefined, and while
 * another screen is in front.
 */
export function FullScreenPicture({ uri, onClose }: { uri?: string; onClose: () => void }) {
  const { top } = useSafeAreaInsets();
  const styles = useStyles(overlayStyles, top);
  const [last, setLast] = useState(uri); // still shown while it fades out
  if (uri && uri !== last) setLast(uri);
  const isOpen = useIsFocused() && Boolean(uri);
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (!isOpen) return;
    return onBack(() => {
      close();
      return true;
    });
  }, [isOpen]);
  return (
    <Modal transparent animationType="fade" visible={isOpen} onRequestClose={onClose}>
      <View style={styles.veil}>
        {last && <RetryableImage source={{ uri: last }} contentFit="contain" style={styles.picture} />}
        <View style={styles.corner}>
          <CloseButton hitSlop onPress={onClose} />
        </View>
      </View>
    </Modal>
  );
}

const overlayStyles = ({ colors, spacing }: Theme, top: number) =>
  StyleSheet.create({
    veil: { flex: 1, backgroundColor: colors.blackTransparent },
    picture: { flex: 1 },
    corner: { position: 'absolute', top: top + spacing.medium, right: spacing.medium },
  });
