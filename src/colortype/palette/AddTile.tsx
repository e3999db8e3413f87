import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { tileSide } from './tileSide';

/** The plus in front of a palette's colors. */
export function AddTile({ onPress, disabled }: { onPress: () => void; disabled: boolean }) {
  const styles = useStyles(tileStyles);
  return (
    <JitterTouchableOpacity
      aria-label={strings.addColor_title}
      disabled={disabled}
      onPress={onPress}
      style={[styles.tile, disabled && styles.disabled]}
    >
      <Text style={styles.plus}>+</Text>
    </JitterTouchableOpacity>
  );
}

const tileStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    tile: {
      width: tileSide,
      height: tileSide,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 10,
      borderWidth: 2,
      borderColor: colors.carnation,
      backgroundColor: colors.white,
    },
    disabled: { opacity: 0.4 },
    plus: { fontSize: 35, lineHeight: 40, color: colors.carnation },
  });
