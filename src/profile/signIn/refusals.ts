import type { QueryResult } from '@/api/storeQueries';
import { strings, type TextKey } from '@/i18n/strings';

interface Refusals {
  /** The text for each error code of the reply. */
  [code: number]: TextKey;
  otherCode: TextKey;
  noAnswer: TextKey;
}

/** The texts that the user reads when a request fails. */
const refusals = {
  signIn: {
    3: 'requiredCredentialsMissing',
    7: 'wrongCredentials',
    otherCode: 'generalError',
    noAnswer: 'badConnection',
  },
  registration: {
    3: 'emailAndPasswordRequired',
    4: 'emailIncorrect',
    13: 'addressAlreadyTaken',
    otherCode: 'generalError',
    noAnswer: 'badConnection',
  },
  reset: { 3: 'needEmail', 10: 'userNotFound', otherCode: 'unknownError', noAnswer: 'unableToConnect' },
  newPassword: {
    3: 'enterCurrentPassword',
    7: 'currentPasswordIncorrect',
    otherCode: 'unknownError',
    noAnswer: 'unableToConnect',
  },
} satisfies Record<string, Refusals>;

/** The text for a failed request; undefined if it succeeded. */
export function refusalOf(call: keyof typeof refusals, { status, body }: QueryResult): string | undefined {
  const texts: Refusals = refusals[call];
  if (!body) return strings[texts.noAnswer];
  const { error_code } = body as { error_code?: number };
  if (error_code === undefined && status < 300) return undefined;
  if (call === 'signIn' && status === 500) return strings.unexpectedError;
  return strings[texts[error_code ?? -1] ?? texts.otherCode];
}

/** The same for Google and Apple: the service's own message, as the backend passes it on. */
export function socialRefusalOf({ status, body }: QueryResult): string | undefined {
  const { error_code, error_message } = Object(body) as { error_code?: number; error_message?: string };
  if (body && status < 300 && error_code === undefined && !error_message) return undefined;
  return error_message || strings.generalError;
}
