import type { Profile, QueryEntities } from '@/state/query';
import type { Picture, ProfilePatch } from './account';
import { credentials } from './credentials';
import { checkAccountFullfilled } from './profileCompletion';
import { query } from './query';

export type PasswordChange = { password_old: string; password: string };

export const profileQueries = {
  me: () =>
    query<Profile>('GET', 'profiles/me', {
      force: true,
      entities: (user, stored) => ({
        authInformation: { user_id: credentials.userId, access_token: credentials.accessToken, user },
        ...accountEntity(user, stored),
        avatar: user.avatar,
      }),
    }),

  profilePatch: (id: string, body: ProfilePatch | PasswordChange) =>
    query<Profile>('PATCH', `profiles/${id}`, { body, entities: accountEntity }),

  /** The same for the current user; callers may have made the JSON text themselves. */
  patchProfile: (body: ProfilePatch | string) =>
    query<Profile>('PATCH', 'profiles/me', { body, entities: accountEntity }),

  getAvatar: (id: string) =>
    query<Picture>('GET', `profiles/${id}/avatar`, { force: true, entities: (avatar) => ({ avatar }) }),
};

function accountEntity(account: Profile, stored: QueryEntities) {
  checkAccountFullfilled(stored.account, account);
  return { account };
}
