import { StyleSheet } from 'react-native';
import { CloseButton as DarkCloseButton } from '@/ui/controls/CloseButton';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/**
 * A cross on a light disc, in the upper right corner of a picture that begins `inset` points above what may be covered. It
 * goes back one screen unless told otherwise.
 */
export function CloseOverPicture({ inset = 0, onPress }: { inset?: number; onPress?: () => void }) {
  const styles = useStyles(discStyles, inset);
  return <DarkCloseButton size={16} onPress={onPress} style={styles.disc} />;
}

const discStyles = ({ spacing, borderRadius }: Theme, inset: number) =>
  StyleSheet.create({
    disc: {
      position: 'absolute',
      top: inset + spacing.medium,
      right: spacing.medium,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: borderRadius.round,
      backgroundColor: '#FFFFFFE6',
    },
  });
