import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { useTheme } from '@/ui/UserThemeProvider';
import { type Piece, pieces } from './pieces';

interface Props {
  /** One or two icons. */
  icons: readonly Piece[];
  /** The size of each icon's circle. */
  size?: number;
}

/**
 * The icons of a part of the style formula, one below the other. Two icons overlap and extend a little beyond the
 * height of one.
 */
export function StyleFormulaCardIcon({ icons, size = 31 }: Props) {
  const isPair = icons.length > 1;
  return (
    <View style={{ width: size, height: size }}>
      {icons.map((piece, i) => (
        <Badge key={piece} piece={piece} size={size} style={isPair && { position: 'absolute', top: i ? 10 : -7 }} />
      ))}
    </View>
  );
}

/** The same icons side by side. */
export function StyleFormulaCardIconHorizontal({ icons, size = 31 }: Props) {
  return (
    <View style={styles.row}>
      {icons.map((piece, i) => (
        <Badge key={piece} piece={piece} size={size} style={i > 0 && { marginLeft: -size / 8 }} />
      ))}
    </View>
  );
}

function Badge({ piece, size, style }: { piece: Piece; size: number; style: StyleProp<ViewStyle> }) {
  const { colors } = useTheme();
  const { icon, color } = pieces[piece];
  return (
    <View
      style={[
        styles.badge,
        { width: size, height: size, borderRadius: size / 2, backgroundColor: colors[color] },
        style,
      ]}
    >
      <Icon name={icon} size={size * 0.58} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  badge: { alignItems: 'center', justifyContent: 'center' },
});
