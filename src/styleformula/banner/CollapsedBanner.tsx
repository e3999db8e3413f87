import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { strings } from '@/i18n/strings';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { type Piece, pieces } from '../pieces';

interface Props {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The collapsed banner: a pill that expands it. */
export function CollapsedBanner({ onPress, style }: Props) {
  const { colors } = useTheme();
  const styles = useStyles(pillStyles);
  return (
    <JitterTouchableOpacity aria-expanded={false} onPress={onPress} style={[styles.pill, style]}>
      <View style={styles.dots}>
        {(Object.keys(pieces) as Piece[]).map((piece) => (
          <View key={piece} style={[styles.dot, { backgroundColor: colors[pieces[piece].color] }]} />
        ))}
      </View>
      <Text style={styles.text}>{strings.styleFormulaModal_navbar}</Text>
      <Icon name="forward" size={18} style={styles.chevron} />
    </JitterTouchableOpacity>
  );
}

const pillStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    pill: {
      height: 40,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.extraSmall,
      paddingHorizontal: spacing.medium,
      borderRadius: borderRadius.round,
      backgroundColor: colors.grayish,
    },
    dots: { flexDirection: 'row', paddingLeft: spacing.ultraSmall },
    dot: { width: 16, height: 16, marginLeft: -spacing.ultraSmall, borderRadius: borderRadius.round },
    text: { ...text.paragraph1.bold, flex: 1 },
    chevron: { transform: [{ rotate: '90deg' }] },
  });
