import type { Account } from '@/api/account';
import type { Registry } from '@/navigation/registry';
import { firstOnboardingScreens } from './firstScreens';

/** Parameters that the onboarding's first screens pass on to each other. */
export type OnboardingEntryParams = {
  /** Called after a sign-in with a complete profile, instead of the onboarding's own next step. */
  onContinue?: (account: Account) => void;
  /** The name of the question at which the onboarding opens. */
  questionName?: string;
  /** For users who began on the web: they can't close the intro, and sign in by e-mail only. */
  hideClose?: boolean;
  emailLoginOnly?: boolean;
};

/** `questionName`: the question at which the built-in onboarding opens. */
export type BuiltInParams = { questionName?: string };

export type VideoSlidesParams = {
  /** Each page is a film (by its address) or a still page. */
  data: { video?: string; title?: string }[];
  /** White background instead of the dark one. */
  white?: boolean;
};

export type OnboardingParams = {
  intro: OnboardingEntryParams | undefined;
  introAnimated: OnboardingEntryParams | undefined;
  onboarding: OnboardingEntryParams | undefined;
  maleStayTuned: undefined;
  onboardingTest3: BuiltInParams | undefined;
  onBoardVideo: VideoSlidesParams;
};

export const onboardingScreens: Registry<OnboardingParams> = {
  ...firstOnboardingScreens,
  maleStayTuned: { load: () => import('./stayTuned/MaleStayTunedScreen') },
  onboardingTest3: { load: () => import('./builtIn/OnboardingScreenV3') },
  onBoardVideo: { load: () => import('./video/OnBoardVideoScreen') },
};
