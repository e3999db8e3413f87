import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { fixedTextSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { tileStyle } from './tiles';

/** The button with a plus that stands before a palette's colors. */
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

const tileStyles = (theme: Theme) =>
  StyleSheet.create({
    tile: { ...tileStyle(theme), borderWidth: 2, borderColor: theme.colors.carnation },
    disabled: { opacity: 0.4 },
    plus: { ...fixedTextSize(35, 40), color: theme.colors.carnation },
  });
