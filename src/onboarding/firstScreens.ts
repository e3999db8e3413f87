import type { Registry } from '@/navigation/registry';
// a new user's first screen is at hand with the start, in place of a file that is fetched when it opens
import './intro/IntroScreen';
import type { OnboardingParams } from './screens';

const intro = { load: () => import('./intro/IntroScreen') };

/** Those of the onboarding's screens that the app can open with. */
export const firstOnboardingScreens: Registry<Pick<OnboardingParams, 'intro' | 'introAnimated' | 'onboarding'>> = {
  intro,
  introAnimated: intro,
  onboarding: { load: () => import('./quiz/OnboardingScreen') },
};
