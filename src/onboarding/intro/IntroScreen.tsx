import { useTimer } from '@/general/timers';
import type { ScreenProps } from '@/navigation/registry';
import { useExperiments } from '@/state/experiments';
import { latePart } from '@/ui/latePart';
import type { OnboardingEntryParams } from '../screens';
import { useNoWayBack } from '../useNoWayBack';
import { PlainIntro } from './PlainIntro';
import { useAppTracking } from './useAppTracking';

const IntroWithAuthScreen = latePart(async () => (await import('./IntroWithAuthScreen')).IntroWithAuthScreen);

/** A new user's first screen. By experiment, it asks for consent to the terms or offers the ways to sign in. */
export default function IntroScreen(props: ScreenProps<OnboardingEntryParams | undefined>) {
  const { updatedRegistration } = useExperiments();
  useTimer(loadQuiz, readingMs);
  useAppTracking();
  useNoWayBack();
  return updatedRegistration.value ? <IntroWithAuthScreen {...props} /> : <PlainIntro {...props} />;
}

/** Loads the next screen while the user still reads this one. */
const loadQuiz = () => void import('../quiz/OnboardingScreen').catch(() => {});
const readingMs = 1000;
