import { allOff, notFetched } from '@/state/experiments';
import { quizNameOf } from './quizName';

const on = { value: true, isFetched: true };
const group = (name: string) => ({ value: name, isFetched: true, isVariantA: name === 'a', isVariantB: name === 'b' });

test.each([
  ['onboarding_v1_12', {}],
  ['onboarding_v1_9', { webOnboardingQuiz: group('a') }],
  ['onboarding_v1_10', { webOnboardingQuiz: group('b') }],
  ['onboarding_v1_13', { webOnboardingQuiz: group('a'), onboardingV13: on }],
  ['onboarding_v1_14', { onboardingV13: on, onboardingStoryTelling: on }],
  ['onboarding_v1_15', { onboardingV13: on, onboardingStoryTelling: on, shortOnboarding: on }],
])('%s', (name, changes) => expect(quizNameOf({ ...allOff, ...changes })).toBe(name));

test('no quiz is chosen before the experiments are known', () => {
  expect(quizNameOf(notFetched)).toBeUndefined();
});
