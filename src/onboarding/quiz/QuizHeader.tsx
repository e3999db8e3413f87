import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { QuizQuestion } from '@/api/records';
import { StoriesCounterBar } from '@/ui/controls/StoriesCounterBar';
import { useFade } from '@/ui/motion/useFade';
import { NavBar } from '@/ui/NavBar';
import { spacing } from '@/ui/theme';

/** These slides fill the window up to its top edge. */
export const fullSlides = ['loader', 'style_formula', 'decoded_kiv'];
/** These slides end by themselves: they show neither a back button nor the progress. */
const passingSlides = ['analyzing', 'analyzing_custom', 'analyzing_answers'];

const hasHeader = ({ name }: QuizQuestion) => ![...fullSlides, ...passingSlides].includes(name);

const barMargin = spacing.extraSmall;
const height = spacing.navBarHeight + barMargin * 2;

/** The room that a slide leaves for the header. Each slide has its own, so that nothing jumps while pages turn. */
export function useHeaderRoom(slide: QuizQuestion): number {
  const { top } = useSafeAreaInsets();
  if (fullSlides.includes(slide.name)) return 0;
  return top + spacing.medium + (hasHeader(slide) ? height : 0);
}

interface Props {
  slide: QuizQuestion;
  currentSlide: number;
  slidesLength: number;
  onBackPress: () => void;
}

/** The back button and the progress bar. */
export function QuizHeader({ slide, currentSlide, slidesLength, onBackPress }: Props) {
  const { top } = useSafeAreaInsets();
  const isShown = hasHeader(slide);
  const opacity = useFade(isShown);
  return (
    <Animated.View
      style={[styles.header, isShown ? styles.shown : styles.hidden, { top: top + spacing.medium, opacity }]}
      aria-hidden={!isShown}
    >
      <NavBar hideBackButton={currentSlide === 0} onBackButtonPress={onBackPress} />
      {!slide.hide_progress_bar && (
        <StoriesCounterBar currentSlide={currentSlide} slidesLength={slidesLength} barsAmount={4} style={styles.bar} />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // above the page, but read before it by screen readers
  header: { position: 'absolute', zIndex: 1, left: 0, right: 0, height },
  shown: { pointerEvents: 'box-none' },
  hidden: { pointerEvents: 'none' },
  bar: { marginVertical: barMargin, paddingHorizontal: spacing.medium },
});
