import { anyone } from '@/api/api';
import { Queries, writeQuery } from '@/api/storeQueries';
import { randomUuid } from '@/device/uuid';
import { strings } from '@/i18n/strings';
import { useExperiments } from '@/state/experiments';
import { useAppDispatch } from '@/state/hooks';
import { type Login, saveLogin } from '@/state/savedLogin';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { refusalOf } from './refusals';
import { sendSignIn } from './sendSignIn';
import { type SignInParams, useEnterApp } from './useEnterApp';

/**
 * Returns functions that sign in and register with e-mail and password, and open the next screen. They resolve to the
 * reason for a failure, or to undefined.
 */
export function useSignInByEmail(route: SignInParams) {
  const dispatch = useAppDispatch();
  const { androidWebOnboarding } = useExperiments();
  const { enterApp, waitForMail } = useEnterApp(route);
  const origin = androidWebOnboarding.value ? 'android_web' : undefined;

  async function loginByEmail(login: Login, signal: AbortSignal) {
    if (!login.email || !login.password) return strings.requiredCredentialsMissing;
    const result = await dispatch(sendSignIn(Queries.loginByEmail(login), signal));
    const refusal = refusalOf('signIn', result);
    if (refusal || !result.body) return refusal;
    KivAnalytics.login();
    await saveLogin(login).catch(() => {});
    if (!result.isGivenUp) await enterApp(result.body);
  }

  /** Turns an anonymous user into a registered one. They keep all their data. */
  async function registerUser(login: Login, signal: AbortSignal) {
    if (!login.email || !login.password) return strings.emailAndPasswordRequired;
    const register = () => Queries.register(login, randomUuid(), origin);
    const result = await dispatch(sendSignIn(register(), signal));
    const refusal = refusalOf('registration', result);
    if (refusal || !result.body) return refusal;
    KivAnalytics.sendEvent(AnalyticsEventsEnum.RegistrationDone);
    KivAnalytics.registration();
    if (result.isGivenUp) return;
    if (result.body.sent_email_for_web) await waitForMail(() => void dispatch(writeQuery(register(), anyone)));
    else await enterApp(result.body);
  }
  return { loginByEmail, registerUser };
}
