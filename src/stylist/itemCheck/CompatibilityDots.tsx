import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Shot, StyleElement } from '@/api/records';
import { shortLocaleName } from '@/i18n/locale';
import { strings } from '@/i18n/strings';
import type { ColorName } from '@/ui/colors';
import { checkIfSmallScreen } from '@/ui/scale';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';

interface Props {
  compatibility: Shot['compatibility'];
  style?: StyleProp<ViewStyle>;
}

const dots: [StyleElement, ColorName][] = [
  ['color', 'yellow2'],
  ['shape', 'princessCarolyn'],
  ['print', 'coral'],
];
const isSmallScreen = checkIfSmallScreen();

/** A short version of how well a garment suits the user. */
export function CompatibilityDots({ compatibility: { score_compatibility_v2: score }, style }: Props) {
  const styles = useStyles(pillStyles);
  const { colors } = useTheme();
  return (
    <View style={[styles.pill, style]}>
      <View style={styles.dots}>
        {dots.map(([element, color], i) => (
          <View
            key={element}
            style={[
              styles.dot,
              i > 0 && styles.next,
              { backgroundColor: colors[score?.details?.[element] === true ? color : 'gray25'] },
            ]}
          />
        ))}
      </View>
      <Text numberOfLines={1} style={styles.text}>
        {textFor(Math.round(score?.score ?? 0))}
      </Text>
    </View>
  );
}

function textFor(percents: number) {
  if (isSmallScreen) return `${percents}%`;
  return shortLocaleName === 'fr' ? `${strings.match}: ${percents}%` : `${percents}% ${strings.match}`;
}

const pillStyles = ({ colors, text, borderRadius }: Theme) =>
  StyleSheet.create({
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      paddingHorizontal: 12,
      paddingVertical: 10,
      borderRadius: borderRadius.small,
      backgroundColor: `${colors.white}DD`,
    },
    dots: { flexDirection: 'row' },
    dot: { width: 10, height: 10, borderRadius: 5, borderWidth: 1, borderColor: colors.white },
    next: { marginLeft: -3 },
    text: { ...text.paragraph1.normal, flexShrink: 1 },
  });
