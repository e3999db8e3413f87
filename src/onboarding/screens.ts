import type { Account } from '@/api/account';
import type { Registry } from '@/navigation/registry';
import { firstOnboardingScreens } from './firstScreens';

/** What the ways into the onboarding hand on from screen to screen. */
export type OnboardingEntryParams = {
  /** Takes over after a sign-in with a complete profile. */
  onContinue?: (account: Account) => void;
  /** The question at which the onboarding opens. */
  questionName?: string;
  /** Users who began on the web can't close the intro and sign in by mail alone. */
  hideClose?: boolean;
  emailLoginOnly?: boolean;
};

/** The question at which the built-in onboarding opens. */
export type BuiltInParams = { questionName?: string };

export type VideoSlidesParams = {
  /** A film, by its address, or a still page. */
  data: { video?: string; title?: string }[];
  /** On white, in place of the dark ground. */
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
