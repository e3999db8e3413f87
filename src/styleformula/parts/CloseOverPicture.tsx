import { StyleSheet } from 'react-native';
import { CloseButton as DarkCloseButton } from '@/ui/controls/CloseButton';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/**
 * A cross on a light disc, in the upper right corner of a picture. `inset`: how far the picture extends above the area
 * that may hold controls. By default the cross goes back one screen.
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
