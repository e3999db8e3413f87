import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/navigation/registry';
import { basicColors } from '@/ui/colors';
import { Pager } from '@/ui/Pager';
import type { OnboardingEntryParams } from '../screens';
import { useNoWayBack } from '../useNoWayBack';
import { QuizHeader } from './QuizHeader';
import { QuizLoading } from './QuizLoading';
import { quizNameOf } from './quizName';
import { SlidePage } from './SlidePage';
import { useSlideViews } from './slideEvents';
import { useOnboardingExperiments } from './useOnboardingExperiments';
import { useQuizRun } from './useQuizRun';
import { type QuizStart, useQuizStart } from './useQuizStart';

/** The quiz for new users, up to the selfie and its analysis. */
export default function OnboardingScreen({ route }: ScreenProps<OnboardingEntryParams | undefined>) {
  const { start, isLate, retry } = useQuizStart(quizNameOf(useOnboardingExperiments()));
  useNoWayBack();
  if (!start) return <QuizLoading isLate={isLate} onRetry={retry} />;
  return <Quiz key={start.quizName} start={start} questionName={route.params?.questionName} />;
}

function Quiz({ start, questionName }: { start: QuizStart; questionName?: string }) {
  const quiz = useQuizRun(start, questionName);
  const { slides, currentSlide } = quiz;
  const slide = slides[currentSlide];
  useSlideViews(slide, currentSlide);
  return (
    <View style={styles.screen}>
      <QuizHeader
        slide={slide}
        currentSlide={currentSlide}
        slidesLength={slides.length + 1}
        onBackPress={quiz.goToPrevSlide}
      />
      <Pager
        page={currentSlide}
        isAnimated={quiz.isAnimated}
        keys={slides.map(({ quiz_question_id }) => quiz_question_id)}
        renderPage={(page, isInPlace) => <SlidePage slide={slides[page]} isCurrentSlide={isInPlace} quiz={quiz} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: basicColors.white } });
