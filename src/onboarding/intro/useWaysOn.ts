import { useAccountContext } from '@/api/AccountProvider';
import { isComplete } from '@/api/account';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { userAgreedWithTerms } from '@/state/actions';
import { useExperiments } from '@/state/experiments';
import { useAppDispatch } from '@/state/hooks';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { homeAlone } from '../parts/homeAlone';
import type { OnboardingEntryParams } from '../screens';

/**
 * Where the intro leads: into the onboarding, or to the sign-in, which is offered only to users who aren't signed in.
 */
export function useWaysOn({ onContinue, questionName }: OnboardingEntryParams = {}) {
  const navigation = useTypedNavigation();
  const account = useAccountContext();
  const { gender, isLoggedIn } = account;
  const { androidWebOnboarding } = useExperiments();
  const dispatch = useAppDispatch();
  const isSignedIn = isLoggedIn();

  function startQuiz() {
    dispatch(userAgreedWithTerms({ gender }));
    // users who gave up on a slow sign-in may have been signed in meanwhile
    if (!questionName && isComplete(account)) return navigation.dispatch(homeAlone());
    navigation.replace(ScreenNames.onboarding, { onContinue, questionName });
    KivAnalytics.sendEvent(AnalyticsEventsEnum.onboardingWelcomeView);
  }

  function agree() {
    if (!androidWebOnboarding.value || isSignedIn) return startQuiz();
    dispatch(userAgreedWithTerms({ gender }));
    navigation.push(ScreenNames.registration, { fromNavRules: false, hideSkip: true });
  }

  function signIn() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.onboarding_already_have_account);
    navigation.replace(ScreenNames.loginWithoutSwipe, { skipDisabled: true });
  }

  const canSignIn = !isSignedIn && navigation.getState().routeNames.includes(ScreenNames.loginWithoutSwipe);
  return { agree, startQuiz, signIn: canSignIn ? signIn : undefined };
}
