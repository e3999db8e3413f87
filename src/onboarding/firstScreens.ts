import type { Registry } from '@/navigation/registry';
// loaded with the app's start, so that a new user's first screen doesn't wait for a file of its own
import './intro/IntroScreen';
import type { OnboardingParams } from './screens';

const intro = { load: () => import('./intro/IntroScreen') };

/** The onboarding's screens that the app can open with. */
export const firstOnboardingScreens: Registry<Pick<OnboardingParams, 'intro' | 'introAnimated' | 'onboarding'>> = {
  intro,
  introAnimated: intro,
  onboarding: { load: () => import('./quiz/OnboardingScreen') },
};
