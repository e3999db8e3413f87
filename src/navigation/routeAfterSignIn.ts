import { type Account, isComplete } from '@/api/account';
import { loggedIn } from '@/api/apiAuth';
import { storeFigureParams } from '@/api/figureParams';
import { latest } from '@/api/latest';
import { getUserProfile } from '@/api/profileAPI';
import { awaitQuizQuestionsIsReady } from '@/api/quizAPI';
import { userAgreedWithTerms } from '@/state/actions';
import { storeData } from '@/state/keyValue';
import type { AppDispatch, RootState } from '@/state/store';
import { getCurrentRoute, navigationRef, replaceByName, type useTypedNavigation } from './navigate';
import { ScreenNames } from './screenNames';

type SignedIn = {
  setIsLoading?: (isLoading: boolean) => void;
  dispatch: AppDispatch;
  /** The properties of the screen that signed the user in. */
  ownProps: {
    navigation: Pick<ReturnType<typeof useTypedNavigation>, 'canGoBack' | 'goBack' | 'popToTop' | 'replace'>;
    route?: {
      params?: { onContinue?: (account: Account) => void; skipDisabled?: boolean; questionToJump?: string };
    };
    isWebOnboarding?: boolean;
  };
  /**
   * Called instead when the profile is incomplete and no question waits. It must then hide the loading indicator
   * itself.
   */
  handleQuizNotComplete?: () => void;
};

/** Keeps a user who signs out meanwhile from being led anywhere. */
const signIns = latest();

/**
 * Call it after every sign-in. Leads users with a complete profile back into the app, and all others into the
 * onboarding.
 */
export async function updateUser(signedIn: SignedIn) {
  const { setIsLoading, dispatch, ownProps } = signedIn;
  loggedIn(dispatch);
  const { isCurrent, signal } = signIns.start();
  try {
    const account = (await getUserProfile({ config: { signal } })) ?? dispatch(profileOfSignIn);
    const questions = isComplete(account) ? null : await awaitQuizQuestionsIsReady(undefined, undefined, signal);
    const hasAnswers = Boolean(questions?.some(({ client_answer }) => client_answer));
    if (isCurrent() && leadOn(signedIn, account, hasAnswers) === 'caller leads on') return;
  } catch {
    ownProps.navigation.goBack();
  }
  setIsLoading?.(false);
}

/** The profile that came with the sign-in's reply. */
const profileOfSignIn = (_: AppDispatch, getState: () => RootState) => getState().queryEntities.account ?? null;

function leadOn({ dispatch, ownProps, handleQuizNotComplete }: SignedIn, account: Account | null, hasAnswers: boolean) {
  const { navigation, route, isWebOnboarding } = ownProps;
  const { onContinue, skipDisabled, questionToJump } = route?.params ?? {};
  const agree = (gender = account?.gender ?? null) => dispatch(userAgreedWithTerms({ gender }));
  if (skipDisabled) agree(null);
  void dispatch(storeFigureParams());

  if (isWebOnboarding) return; // the user goes on in the browser
  if (isComplete(account)) {
    void storeData('isOnboardPassed', 'true');
    void storeData('onboardingV3Passed', 'true');
    if (onContinue) return onContinue(account);
    agree();
    if (navigation.canGoBack()) navigation.popToTop();
    else navigation.replace(ScreenNames.Root); // so that nothing leads back to the sign-in
    const front = getCurrentRoute(navigationRef)?.name;
    if (front === ScreenNames.intro || front === ScreenNames.introAnimated) replaceByName(ScreenNames.Root);
  } else if (questionToJump) {
    agree();
    navigation.replace(ScreenNames.onboarding, { onContinue: undefined, questionName: questionToJump });
  } else if (handleQuizNotComplete) {
    handleQuizNotComplete();
    return 'caller leads on';
  } else if (!hasAnswers) {
    navigation.replace(ScreenNames.intro);
  }
}
