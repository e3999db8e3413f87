import { StyleSheet } from 'react-native';
import { CloseButton } from '@/ui/controls/CloseButton';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** A cross on a light disc, in the upper right corner of a picture. It goes back one screen unless told otherwise. */
export function CloseOverPicture({ onPress }: { onPress?: () => void }) {
  const styles = useStyles(discStyles);
  return <CloseButton size={16} onPress={onPress} style={styles.disc} />;
}

const discStyles = ({ spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    disc: {
      position: 'absolute',
      top: spacing.medium,
      right: spacing.medium,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: borderRadius.round,
      backgroundColor: '#FFFFFFE6',
    },
  });
