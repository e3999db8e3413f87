import type { SignIn } from '@/api/account';
import { useAppStartCall } from '@/api/appStart';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { updateUser } from '@/navigation/routeAfterSignIn';
import { ScreenNames } from '@/navigation/screenNames';
import { userAgreedWithTerms } from '@/state/actions';
import { useAppDispatch } from '@/state/hooks';
import { useRequestNotificationPermission } from '@/telemetry/useNotificationPrompt';

/** The parameters of the screen that signs in. The intro and links set them to choose where the sign-in leads. */
export type SignInParams = Parameters<typeof updateUser>[0]['ownProps']['route'];

/**
 * Returns what follows a sign-in: `enterApp` leads back into the app, or into the onboarding if the profile isn't
 * complete.
 */
export function useEnterApp(route: SignInParams) {
  const navigation = useTypedNavigation();
  const dispatch = useAppDispatch();
  const postAppStart = useAppStartCall();
  const requestNotifications = useRequestNotificationPermission();

  async function enterApp({ user }: SignIn) {
    // not awaited, so that the question doesn't keep users out; those without a style type are asked in the onboarding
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

  /** For a user who is signed in, but has to continue by the link in a mail. `resend` sends that mail again. */
  async function waitForMail(resend: () => void) {
    navigation.navigate(ScreenNames.emailConfirmation, { resend });
    await updateUser({ dispatch, ownProps: { navigation, isWebOnboarding: true } });
  }
  return { enterApp, waitForMail };
}
