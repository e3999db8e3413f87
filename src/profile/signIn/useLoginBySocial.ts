import { anyone } from '@/api/api';
import { Queries, writeQuery } from '@/api/storeQueries';
import { useExperiments } from '@/state/experiments';
import { useAppDispatch } from '@/state/hooks';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { socialRefusalOf } from './refusals';
import { sendSignIn } from './sendSignIn';
import type { SocialAuthPayload } from './socialAccounts';
import { type SignInParams, useEnterApp } from './useEnterApp';

/**
 * Returns a function that signs in with a Google or Apple account and opens the next screen. It resolves to the reason
 * for a failure, or to undefined.
 */
export function useLoginBySocial(route: SignInParams, reportAs: string = AnalyticsEventsEnum.profileAuthDone) {
  const dispatch = useAppDispatch();
  const { androidWebOnboarding } = useExperiments();
  const { enterApp, waitForMail } = useEnterApp(route);
  const origin = androidWebOnboarding.value ? 'android_web' : undefined;

  return async function loginBySocial(account: SocialAuthPayload, signal: AbortSignal) {
    const signIn = () => Queries.SSOauth({ ...account, origin });
    const result = await dispatch(sendSignIn(signIn(), signal));
    const refusal = socialRefusalOf(result);
    if (refusal || !result.body) return refusal;
    KivAnalytics.sendEvent(reportAs, { method: account.engine });
    if (result.isGivenUp) return;
    if (result.body.sent_email_for_web) await waitForMail(() => void dispatch(writeQuery(signIn(), anyone)));
    else await enterApp(result.body);
  };
}
