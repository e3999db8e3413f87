import type { QueryEntities } from '@/state/queryState';
import type { Profile, ProfilePatch } from '../account';
import { credentials } from '../credentials';
import { checkAccountFullfilled } from './profileCompletion';
import { query } from './query';

export type PasswordChange = { password_old: string; password: string };

/** Requests for the profile are numbered, so that a late reply never restores an older state. */
let lastSent = 0;
/** The newest change that has been answered, and the newest read. */
let lastAnswered = 0;
let lastRead = 0;

export const profileQueries = {
  me() {
    const number = ++lastSent;
    const known = lastAnswered;
    return query<Profile>('GET', 'profiles/me', {
      force: true,
      entities(user, stored) {
        // the profile has changed since this request was sent, or a later read has already been answered
        if (lastAnswered !== known || number < lastRead) return {};
        lastRead = number;
        const authInformation = { user_id: credentials.userId, access_token: credentials.accessToken, user };
        return { authInformation, ...accountEntity(user, stored), avatar: user.avatar };
      },
    });
  },

  profilePatch: (id: string, body: ProfilePatch | PasswordChange) => change(`profiles/${id}`, body),

  /** The same for the current user. The body may already be JSON text. */
  patchProfile: (body: ProfilePatch | string) => change('profiles/me', body),
};

function change(path: string, body: object | string) {
  const number = ++lastSent;
  return query<Profile>('PATCH', path, {
    body,
    entities(account, stored) {
      if (number < lastAnswered) return {}; // a later change has already been answered
      lastAnswered = number;
      return accountEntity(account, stored);
    },
  });
}

function accountEntity(account: Profile, stored: QueryEntities) {
  if (!account.user_id) throw new Error('Not a profile');
  checkAccountFullfilled(stored.account, account);
  return { account };
}
