import { useAccountContext } from '@/api/AccountProvider';
import { readQuestions } from '@/api/quizAPI';
import type { QuizQuestion } from '@/api/records';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { useGetArchetypeNames } from '../useGetArchetypeNames';
import { useOnboardingExperiments } from './useOnboardingExperiments';

/** The backend's reply to a step, for some quizzes. Null if the answers weren't stored. */
export type QuizReply = { result?: number } | QuizQuestion[] | null;

/**
 * Returns a function that applies the backend's reply to an answer: the user's style type, or other slides to go on
 * with.
 */
export function useQuizReply(onSlides: (questions: QuizQuestion[]) => void) {
  const { onboardingV13, onboardingStoryTelling } = useOnboardingExperiments();
  const { archetype_id, profilePatchAsync } = useAccountContext();
  const getArchetypeNames = useGetArchetypeNames();

  function takeStyleType(result: number) {
    const names = getArchetypeNames({ previousArchetypeId: archetype_id, newArchetypeId: result });
    KivAnalytics.sendEvent(AnalyticsEventsEnum.quiz_final, {
      style_type_changed: archetype_id !== result,
      new_style_type: names.newArchetypeName,
      prev_style_type: names.previousArchetypeName,
    });
    void profilePatchAsync({ archetype_id: result }, { isPatient: true });
  }

  return function takeReply(reply: QuizReply) {
    if (Array.isArray(reply)) {
      if (onboardingStoryTelling.value) onSlides(readQuestions(reply) ?? []);
    } else if (onboardingV13.value && reply?.result) takeStyleType(reply.result);
  };
}
