import { anyone } from '@/api/api';
import { Queries, writeQuery } from '@/api/storeQueries';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppDispatch } from '@/state/hooks';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { refusalOf } from './refusals';
import type { UnifiedEmailAuthState } from './unifiedEmailAuthState';

/** `state`: the step at which the sign-in by e-mail continues, with the address filled in. */
type Request = { email: string; state?: UnifiedEmailAuthState };

/**
 * Returns a function that requests a mail with a link to set a new password. It resolves to the reason for a failure,
 * or to undefined.
 */
export function useRestorePassword() {
  const dispatch = useAppDispatch();
  const { replace } = useTypedNavigation();
  return async function restorePassword({ email, state }: Request) {
    const request = Queries.restorePassword({ email });
    const refusal = refusalOf('reset', await dispatch(writeQuery(request, anyone)));
    if (refusal) return refusal;
    KivAnalytics.restorePassSubmit();
    replace(ScreenNames.successOperation, {
      bodyText: `${strings.passwordResetDescription_1} ${email.trim()}. ${strings.passwordResetDescription_2}`,
      buttonText: strings.gotIt,
      bottomText: strings.passwordResetSuccessBottomText,
      ...(state && { state, email }),
    });
  };
}
