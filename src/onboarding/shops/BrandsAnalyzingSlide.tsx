import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import type { QuizAnswer } from '@/api/records';
import { fill, strings } from '@/i18n/strings';
import { Image } from '@/ui/Image';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { highStreetShops, luxuryShops, midPriceShops } from '../../../assets/images/shopLogos';
import { StoryHeading } from '../slides/StoryHeading';

interface Props {
  /** By the question's name. */
  answers: Partial<Record<string, QuizAnswer>>;
  start: boolean;
  onFinish: () => void;
}

/** Shows for ten seconds the brands that are searched for the user. */
export function BrandsAnalyzingSlide({ answers, start, onFinish }: Props) {
  const styles = useStyles(slideStyles);
  const logos = logosFor(answers.brand_preference);
  const half = Math.ceil(logos.length / 2);
  return (
    <View style={styles.slide}>
      <StoryHeading>{strings.brandsAnalyzing_title}</StoryHeading>
      <Text style={styles.text}>{fill(strings.brandsAnalyzing_analyzing, styleWord(answers.inclined_towards))}</Text>
      <View style={styles.rows}>
        {[logos.slice(0, half), logos.slice(half)].map((row, i) => (
          <View key={i} style={styles.row}>
            {row.map((logo, place) => (
              <Image key={place} source={logo} alt="" loading="eager" style={styles.logo} />
            ))}
          </View>
        ))}
      </View>
      <SlowBar start={start} onFinish={onFinish} />
    </View>
  );
}

/** The logos that fit the user's answer about brands. */
export function logosFor(preference: QuizAnswer | undefined) {
  if (preference === 0) return highStreetShops;
  return preference === 1 || preference === 2 ? luxuryShops : midPriceShops;
}

export function styleWord(leaning: QuizAnswer | undefined) {
  if (leaning === 0) return strings.brandsAnalyzing_classic;
  return leaning === 1 ? strings.brandsAnalyzing_trendy : strings.brandsAnalyzing_mixed;
}

const fillMs = 10_000;

/** A bar that fills in ten seconds. It starts again when the user leaves the slide and comes back. */
function SlowBar({ start, onFinish }: Pick<Props, 'start' | 'onFinish'>) {
  const styles = useStyles(slideStyles);
  const [share] = useState(() => new Animated.Value(0));
  const finish = useEffectEvent(onFinish);
  useEffect(() => {
    if (!start) return;
    // the native driver can't animate a width
    const run = Animated.timing(share, {
      toValue: 1,
      duration: fillMs,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    });
    run.start(({ finished }) => finished && finish());
    return () => {
      run.stop();
      share.setValue(0);
    };
  }, [share, start]);
  return (
    <View accessible role="progressbar" aria-label={strings.loading} style={styles.track}>
      <Animated.View
        style={[styles.bar, { width: share.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] }) }]}
      />
    </View>
  );
}

const slideStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    slide: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.large },
    text: { ...text.header4.normal, fontWeight: '600', ...textSize(16, 24), textAlign: 'center' },
    rows: { gap: spacing.small, marginVertical: spacing.small },
    row: { flexDirection: 'row', justifyContent: 'center', gap: spacing.small },
    logo: { width: 64, height: 64, borderWidth: 1, borderColor: colors.gray7, borderRadius: 32 },
    track: {
      width: '80%',
      height: 4,
      overflow: 'hidden',
      borderRadius: borderRadius.round,
      backgroundColor: colors.concrete,
    },
    bar: { height: 4, borderRadius: borderRadius.round, backgroundColor: colors.orange },
  });
