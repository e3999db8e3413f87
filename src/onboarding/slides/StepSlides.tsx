import { Animated, StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { Checkmark } from '@/ui/controls/Checkmark';
import { Image } from '@/ui/Image';
import { getScreenSize } from '@/ui/scale';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useTheme } from '@/ui/UserThemeProvider';
import { useStyles } from '@/ui/useStyles';
import { builtInSteps, type StepCard, Steps } from './steps';
import { useStepMotion } from './useStepMotion';

interface Props {
  /** The step whose card is in the middle. */
  step: Steps;
  /** Finished steps, in order. */
  checked?: readonly Steps[];
  /** True while the slide is the current one. The cards move when it turns true. */
  start?: boolean;
  slides?: readonly StepCard[];
  /** False shows the final state without animation. */
  animated?: boolean;
}

const { width } = getScreenSize();
const margin = 6;
const cardWidth = width * 0.45;
const pitch = cardWidth + 2 * margin;
/** The offset of the row that puts the card with this index into the middle. */
const offsetAt = (place: number) => (width - pitch) / 2 - place * pitch;

/** The onboarding's steps side by side: which are finished, and which comes next. */
export function StepSlides({ step, checked = [], start = false, animated = true, ...props }: Props) {
  const { colors } = useTheme();
  const styles = useStyles(slideStyles);
  const cards = props.slides ?? builtInSteps();
  const place = cards.findIndex(({ key }) => key === step);
  const movesOn = step === Steps.shopping || (step === Steps.wardrobe && checked.length === 2);
  const isFirst = step === Steps.styleProfile;
  const { row, tick, footer } = useStepMotion({
    from: isFirst ? -cards.length * pitch : offsetAt(movesOn ? place - 1 : place),
    to: offsetAt(place),
    hasTick: !isFirst,
    isPlaying: start,
    animated,
  });
  const { footerText, footerSmallText } = cards[place];
  return (
    <View style={styles.slide}>
      <Animated.View style={[styles.row, { transform: [{ translateX: row }] }]}>
        {cards.map(({ key, icon, titleSmall, titleBig }) => (
          <View key={key} style={styles.card}>
            <Image source={icon} loading="eager" style={styles.icon} />
            <Text style={styles.small}>{titleSmall}</Text>
            <Text style={styles.big}>{titleBig}</Text>
            <Animated.View style={[styles.tick, key === checked.at(-1) && { opacity: tick }]}>
              {checked.includes(key) && <Checkmark color={colors.Green} strokeWidth={2.4} />}
            </Animated.View>
          </View>
        ))}
      </Animated.View>
      <Animated.View style={[styles.footer, { opacity: footer }]}>
        <Text style={styles.footerText}>{checked.length === 3 ? strings.onboardingV3_desc4 : footerText}</Text>
        {footerSmallText && <Text style={styles.footerSmallText}>{footerSmallText}</Text>}
      </Animated.View>
    </View>
  );
}

const slideStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    slide: { flex: 1, width, alignSelf: 'center' },
    row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
    card: {
      width: cardWidth,
      marginHorizontal: margin,
      paddingHorizontal: spacing.extraSmall,
      paddingVertical: spacing.mediumPlus,
      alignItems: 'center',
      borderWidth: 1,
      borderColor: colors.gray27,
      borderRadius: borderRadius.large,
      backgroundColor: colors.white,
    },
    icon: { width: 60, height: 60, marginBottom: spacing.medium },
    small: { ...text.paragraph1.normal, color: colors.darkGray },
    big: { ...text.header3.normal, marginTop: spacing.ultraSmall, textAlign: 'center' },
    tick: { height: 9, marginTop: spacing.small },
    footer: { flex: 1, gap: spacing.medium, justifyContent: 'center', paddingHorizontal: spacing.semiLarge },
    footerText: { ...text.display, ...textSize(22, 30), textAlign: 'center' },
    footerSmallText: {
      ...text.header4.normal,
      fontWeight: '400',
      ...textSize(16, 22),
      textAlign: 'center',
      color: colors.gray3,
    },
  });
