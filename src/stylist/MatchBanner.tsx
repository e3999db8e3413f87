import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Score } from '@/api/records';
import { usePSCompleted } from '@/navigation/guards';
import { Icon } from '@/ui/icons/Icon';
import { Loader } from '@/ui/Loader';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { elementsOf } from './match/elements';
import { HowItWorks } from './match/HowItWorks';
import { StyleInvitation } from './match/StyleInvitation';
import { verdictOf } from './match/verdict';

interface Props {
  /** Undefined while it is loading. */
  scoreCompatibility?: Score;
  style?: StyleProp<ViewStyle>;
}

/**
 * How well a garment suits the user, and which elements do. Users who don't know their types yet are invited to find
 * out.
 */
export function MatchBanner(props: Props) {
  const { isPSCompleted } = usePSCompleted();
  return isPSCompleted ? <Verdict {...props} /> : <StyleInvitation style={props.style} />;
}

export function Verdict({ scoreCompatibility, style }: Props) {
  const styles = useStyles(bannerStyles);
  return (
    <View style={[styles.banner, style]}>
      {scoreCompatibility ? (
        <>
          <View style={styles.row}>
            <Text style={styles.title}>{verdictOf(scoreCompatibility)}</Text>
            <HowItWorks />
          </View>
          <MatchBar scoreCompatibility={scoreCompatibility} />
        </>
      ) : (
        <Loader size="large" style={styles.loader} />
      )}
    </View>
  );
}

/**
 * A bar with a segment for each element: as long as the element's weight, and colored if the element suits the user.
 */
function MatchBar({ scoreCompatibility }: { scoreCompatibility: Score }) {
  const styles = useStyles(bannerStyles);
  const { colors } = useTheme();
  const elements = elementsOf(scoreCompatibility);
  return (
    <View style={styles.bars}>
      <View style={styles.row}>
        {elements.map(
          ({ element, percents, value, color }) =>
            percents > 0 && (
              <View key={element} style={[styles.segment, { width: `${percents * 0.992}%` }]}>
                <View style={[styles.bar, { backgroundColor: value ? colors[color] : colors.gray14 }]} />
              </View>
            ),
        )}
      </View>
      <View style={styles.names}>
        {elements.map(
          ({ element, value, name, textColor }) =>
            value !== null && (
              <View key={element} style={styles.name}>
                <Icon
                  name={value ? 'check' : 'close'}
                  size={14}
                  strokeWidth={2.5}
                  color={value ? colors[textColor] : colors.gray4}
                />
                <Text style={styles.text}>{name}</Text>
              </View>
            ),
        )}
      </View>
    </View>
  );
}

const bannerStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    banner: {
      minHeight: 119,
      justifyContent: 'center',
      padding: spacing.medium,
      borderRadius: borderRadius.large,
      backgroundColor: colors.grayish,
    },
    loader: { height: 60 },
    row: { flexDirection: 'row', alignItems: 'center' },
    title: {
      ...text.header1.bold,
      flex: 1,
      paddingRight: spacing.extraSmall,
      ...textSize(22, 27),
      fontWeight: '600',
    },
    bars: { marginTop: spacing.small, gap: 12 },
    segment: { paddingHorizontal: 1 },
    bar: { height: 10, borderRadius: 5 },
    names: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 4 },
    name: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    text: { ...text.paragraph2.normal, ...textSize(14), fontWeight: '500' },
  });
