import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { getRandomInRange } from '@/general/lists';
import { useInterval } from '@/general/timers';
import { strings } from '@/i18n/strings';
import { CircleProgress } from '@/ui/controls/CircleProgress';
import { Pager } from '@/ui/Pager';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { textSize } from '@/ui/typography';
import { useStyles } from '@/ui/useStyles';
import { Stars } from '../slides/Stars';

/** English in every language: they are copied from the store. */
const reviews = [
  {
    text: 'I finally know why some of my clothes make me glow. The colors it found are spot on!',
    author: '@marta.wears',
  },
  {
    text: 'So easy to use. One selfie, a few questions, and I had a style that feels like me.',
    author: '@june_and_linen',
  },
  {
    text: 'It makes outfits from what hangs in my own closet, and finds what is missing at brands I love.',
    author: '@sofia.k',
  },
];

/** Shows reviews of the app for nine to sixteen seconds. */
export function ProcessingSlide({ onComplete }: { onComplete: () => void }) {
  const styles = useStyles(slideStyles);
  const [duration] = useState(() => getRandomInRange(9000, 16_000));
  const [review, setReview] = useState(0);
  const isLast = review === reviews.length - 1;
  useInterval(() => setReview(review + 1), isLast ? null : duration / 3);
  return (
    <View style={styles.page}>
      <View style={styles.ring}>
        <Ring duration={duration} onComplete={onComplete} />
        <Text style={styles.title}>{strings.processingAnswers}</Text>
      </View>
      <View style={styles.reviews}>
        <Pager
          page={review}
          keys={reviews.map(({ author }) => author)}
          renderPage={(i) => <Review {...reviews[i]} />}
        />
      </View>
    </View>
  );
}

function Ring({ duration, onComplete }: { duration: number; onComplete: () => void }) {
  const [progress] = useState(() => new Animated.Value(0));
  const complete = useEffectEvent(onComplete);
  useEffect(() => {
    // JavaScript draws each step of the ring, so the native driver can't run it
    const run = Animated.timing(progress, {
      toValue: 100,
      duration,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    });
    run.start(({ finished }) => finished && complete());
    return () => run.stop();
  }, [progress, duration]);
  return <CircleProgress size={130} progress={progress} />;
}

function Review({ text, author }: { text: string; author: string }) {
  const styles = useStyles(slideStyles);
  return (
    <View style={styles.review}>
      <Stars />
      <Text style={styles.text}>{text}</Text>
      <Text style={styles.author}>{author}</Text>
    </View>
  );
}

const slideStyles = ({ colors, text, spacing, borderRadius }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    ring: { flex: 3, alignItems: 'center', justifyContent: 'center', gap: 14 },
    title: { ...text.header3.normal, ...textSize(20, 25) },
    reviews: { flex: 1.5, minHeight: 190 },
    review: {
      alignItems: 'center',
      gap: 9,
      marginHorizontal: spacing.medium,
      paddingHorizontal: 20,
      paddingVertical: 18,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.brandLight,
    },
    text: { ...text.header4.normal, fontWeight: '400', ...textSize(16, 20), textAlign: 'center' },
    author: { ...text.paragraph2.normal, color: colors.darkGray },
  });
