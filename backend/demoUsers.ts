import { randomUUID } from 'node:crypto';
import people from './content/people.json';
import { hashPassword } from './password';
import { namedPicture } from './pictures/pictures';
import type { Profile, User } from './users';

/** What the demo content tells of an account beyond its profile: its tasks, answers, clothes … */
export type DemoAccount = Partial<(typeof people.accounts)[number]>;

/** The demo content of an account, if it has any. For the `start` of a userPart: `demoAccount(user)?.wardrobe`. */
export const demoAccount = (user: User): DemoAccount | undefined =>
  people.accounts.find((account) => account.profile.user_id === user.profile.user_id);

/** A profile that nobody has filled in yet. */
export const blankProfile = () => structuredClone(people.newcomer) as unknown as Profile;

export function newProfile(known: Partial<Profile> & { user_id: string; time_created: number }): Profile {
  const newcomer = blankProfile();
  return { ...newcomer, ...known, settings: { ...newcomer.settings, ...known.settings } };
}

export const newUser = (profile: Profile, password: string | null = null): User => ({
  profile,
  password,
  accessTokens: [],
  ephemeralTokens: [randomUUID()],
  fcmTokens: [],
  parts: {},
});

export const demoUsers = () =>
  people.accounts.map(({ profile, password, avatar }) => {
    const known = structuredClone(profile) as Parameters<typeof newProfile>[0];
    const picture = avatar ? { avatar: namedPicture(avatar) } : {};
    return newUser(newProfile({ ...known, ...picture }), password ? hashPassword(password, 1024) : null);
  });
