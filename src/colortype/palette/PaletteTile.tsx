import { Image, StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { JitterTouchableOpacity, Touchable } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { tileStyle } from './tiles';

interface Props {
  color: string;
  /** Removes the color from the palette. While it is set, `onPress` is ignored. */
  onRemove?: () => void;
  onPress?: () => void;
}

/** One color of a palette. */
export function PaletteTile({ color, onRemove, onPress }: Props) {
  const styles = useStyles(tileStyles);
  const style = [styles.tile, { backgroundColor: color }];
  if (!onRemove) {
    return (
      <JitterTouchableOpacity role={onPress ? 'button' : 'img'} aria-label={color} onPress={onPress} style={style} />
    );
  }
  return (
    <Touchable aria-label={`${strings.deleteOption} ${color}`} hitSlop={overlap} onPress={onRemove} style={style}>
      <Image source={require('../../../assets/images/DeleteButton.png')} style={styles.badge} />
    </Touchable>
  );
}

/** How far the delete badge extends beyond the tile's corner. */
const overlap = 4;

const tileStyles = (theme: Theme) =>
  StyleSheet.create({
    tile: tileStyle(theme),
    badge: { position: 'absolute', top: 2 - overlap, right: 2 - overlap, width: 16, height: 16 },
  });
