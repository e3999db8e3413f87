import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '@/ui/icons/Icon';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

const linePoints = 1.2;

type Place = Pick<ViewStyle, 'left' | 'right' | 'top'> & { size: number; turn: number };

/** Along the sides and above the button, where there is no text. */
const places: Place[] = [
  { left: -24, top: '3%', size: 96, turn: -18 },
  { right: -18, top: '5%', size: 84, turn: 14 },
  { left: 14, top: '20%', size: 52, turn: 12 },
  { right: -30, top: '23%', size: 92, turn: -12 },
  { left: -10, top: '80%', size: 58, turn: 16 },
  { right: -8, top: '80%', size: 58, turn: -14 },
];

/** Faint drawings behind a whole page. */
export function Backdrop({ icons }: { icons: readonly IconName[] }) {
  const styles = useStyles(backdropStyles);
  return (
    <View aria-hidden style={styles.page}>
      {places.map(({ size, turn, ...place }, i) => (
        <Icon
          key={i}
          name={icons[i % icons.length]}
          size={size}
          strokeWidth={(linePoints * 24) / size}
          color={styles.line.color}
          style={[styles.drawing, place, { transform: [{ rotate: `${turn}deg` }] }]}
        />
      ))}
    </View>
  );
}

const backdropStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    page: { ...StyleSheet.absoluteFill, overflow: 'hidden', opacity: 0.35, pointerEvents: 'none' },
    drawing: { position: 'absolute' },
    line: { color: colors.carnation },
  });
