import { defaultOnboarding } from '@/api/quizAPI';
import { QuizNames } from '@/state/enums';
import type { ExperimentResults } from '@/state/experiments';

type Experiments = Pick<
  ExperimentResults,
  'shortOnboarding' | 'onboardingStoryTelling' | 'onboardingV13' | 'webOnboardingQuiz'
>;

/** Which quiz the user gets. Undefined until the experiments that decide it are fetched. */
export function quizNameOf(experiments: Experiments): QuizNames | undefined {
  const { shortOnboarding, onboardingStoryTelling, onboardingV13, webOnboardingQuiz } = experiments;
  if (![onboardingStoryTelling, onboardingV13, webOnboardingQuiz].every(({ isFetched }) => isFetched)) return undefined;
  if (shortOnboarding.value) return QuizNames.onboarding_v1_15;
  if (onboardingStoryTelling.value) return QuizNames.onboarding_v1_14;
  if (onboardingV13.value) return QuizNames.onboarding_v1_13;
  if (webOnboardingQuiz.isVariantA) return QuizNames.onboarding_v1_9;
  if (webOnboardingQuiz.isVariantB) return QuizNames.onboarding_v1_10;
  return defaultOnboarding;
}
