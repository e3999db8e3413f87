import { useRoute } from '@react-navigation/native';
import { SelfieVideoInstructionSlides } from '@/analysis/SelfieVideoInstructionSlides';
import { useGoToMagic } from '@/analysis/useGoToMagic';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import type { QuizRun } from './useQuizRun';

/** Explains how to take the selfie. After its analysis the user comes back to the quiz, at the next slide. */
export function SelfieSlide({ isCurrentSlide, quiz }: { isCurrentSlide: boolean; quiz: QuizRun }) {
  const { params } = useRoute();
  const { navigate } = useTypedNavigation();
  const goToMagic = useGoToMagic({
    onContinue() {
      quiz.turnPage(false);
      navigate(ScreenNames.onboarding, params);
    },
  });
  return (
    <SelfieVideoInstructionSlides
      start={isCurrentSlide}
      onFinishPress={goToMagic}
      handleAccountInsufficient={() => quiz.goToQuestionByName('body_type')}
    />
  );
}
