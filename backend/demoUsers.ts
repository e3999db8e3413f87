import { randomUUID } from 'node:crypto';
import people from './content/people.json';
import { hashPassword } from './password';
import type { Profile, User } from './users';

/** What the demo content tells of an account beyond its profile: its tasks, answers, clothes … */
export type DemoAccount = Partial<(typeof people.accounts)[number]>;

/** For the start of a userPart: `demoAccount(user)?.wardrobe`. */
export const demoAccount = (user: User): DemoAccount | undefined =>
  people.accounts.find((account) => account.profile.user_id === user.profile.user_id);

/** A profile that nobody has filled in yet, with `known` merged into it. */
export function newProfile(known: Partial<Profile> & { user_id: string; time_created: number }): Profile {
  const newcomer = structuredClone(people.newcomer) as unknown as Profile;
  return { ...newcomer, ...known, settings: { ...newcomer.settings, ...known.settings } };
}

export const newUser = (profile: Profile, password: string | null = null): User => ({
  profile,
  password,
  ephemeralToken: randomUUID(),
  fcmTokens: [],
  parts: {},
});

export function demoUsers(): User[] {
  const hashes = new Map<string, string>(); // one hash for all who share a password: each costs 40 ms
  const hash = (password: string) =>
    hashes.get(password) ?? hashes.set(password, hashPassword(password)).get(password)!;
  return people.accounts.map(({ profile, password }) =>
    newUser(newProfile(structuredClone(profile) as Parameters<typeof newProfile>[0]), password ? hash(password) : null),
  );
}
