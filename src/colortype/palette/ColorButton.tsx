import { Image, StyleSheet } from 'react-native';
import { Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { tileStyle } from './tiles';

interface Props {
  color: string;
  isSelected: boolean;
  onPress: () => void;
}

/** A color that can be selected. */
export function ColorButton({ color, isSelected, onPress }: Props) {
  const styles = useStyles(buttonStyles);
  return (
    <Touchable
      role="checkbox"
      aria-label={color}
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.tile, { backgroundColor: color }, isSelected && styles.selected]}
    >
      {isSelected && <Image source={require('../../../assets/images/Selected.png')} style={styles.mark} />}
    </Touchable>
  );
}

const buttonStyles = (theme: Theme) =>
  StyleSheet.create({
    tile: tileStyle(theme),
    selected: { borderWidth: 2, borderColor: theme.colors.carnation },
    mark: { width: 24, height: 21 },
  });
