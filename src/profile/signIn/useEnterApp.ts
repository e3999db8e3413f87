import type { SignIn } from '@/api/account';
import { useAppStartCall } from '@/api/appStart';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { updateUser } from '@/navigation/routeAfterSignIn';
import { ScreenNames } from '@/navigation/screenNames';
import { userAgreedWithTerms } from '@/state/actions';
import { useAppDispatch } from '@/state/hooks';
import { useRequestNotificationPermission } from '@/telemetry/useNotificationPrompt';

/** Where a sign-in leads; the intro and links say more in the parameters of the screen that signs in. */
export type SignInParams = Parameters<typeof updateUser>[0]['ownProps']['route'];

/** What follows every sign-in: back into the app, or into the onboarding when the profile isn't complete. */
export function useEnterApp(route: SignInParams) {
  const navigation = useTypedNavigation();
  const dispatch = useAppDispatch();
  const postAppStart = useAppStartCall();
  const requestNotifications = useRequestNotificationPermission();

  async function enterApp({ user }: SignIn) {
    // nobody has to answer before they get in; who has no style type yet is asked in the onboarding
    if (user.archetype_id) void requestNotifications({ fromScreen: getCurrentRoute(navigation)?.name });
    void postAppStart(true);
    await updateUser({
      dispatch,
      ownProps: { navigation, route },
      handleQuizNotComplete() {
        dispatch(userAgreedWithTerms({ gender: null }));
        navigation.replace(ScreenNames.onboarding, { onContinue: undefined });
      },
    });
  }

  /** The user is signed in, but goes on by the link in the mail. `resend` sends that mail again. */
  async function waitForMail(resend: () => void) {
    navigation.navigate(ScreenNames.emailConfirmation, { resend });
    await updateUser({ dispatch, ownProps: { navigation, isWebOnboarding: true } });
  }
  return { enterApp, waitForMail };
}
