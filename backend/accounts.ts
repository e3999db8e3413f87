import { randomUUID } from 'node:crypto';
import { newProfile, newUser } from './demoUsers';
import { type Profile, takeInGuest, type User } from './users';
import type { World } from './world';

const plain = (email: string) => email.trim().toLowerCase();

export const findUser = ({ state }: World, fits: (user: User) => boolean) => Object.values(state.users).find(fits);

export const findByEmail = (world: World, email: string) =>
  findUser(world, ({ profile }) => profile.email !== null && plain(profile.email) === plain(email));

export const findByEphemeralToken = (world: World, token: unknown) =>
  findUser(world, (user) => user.ephemeralTokens.includes(String(token)));

/** Whether nobody has signed in to this account yet: the app makes one at its first start. */
export const isGuest = ({ profile }: User) =>
  !profile.email && !profile.google_plus_id && !profile.apple_id && !profile.facebook_id && !profile.vkontakte_id;

/** The guest that a sign-in comes from. Tokens of real accounts are ignored: they may be the previous person's. */
export function findGuest(world: World, ephemeralToken: unknown) {
  const user = findByEphemeralToken(world, ephemeralToken);
  return user && isGuest(user) ? user : undefined;
}

export function addUser({ state, clock, newId }: World, known: Partial<Profile>) {
  const user = newUser(newProfile({ ...known, user_id: String(newId()), time_created: clock.seconds() }));
  state.users[user.profile.user_id] = user;
  return user;
}

export function removeUser({ state }: World, user: User) {
  delete state.users[user.profile.user_id];
}

/** For a sign-in to an existing account: adds to it what the user did as a guest, and removes the guest. */
export function bringGuest(world: World, ephemeralToken: unknown, account: User) {
  const guest = findGuest(world, ephemeralToken);
  if (!guest) return;
  takeInGuest(account, guest);
  removeUser(world, guest);
}

export function newAccessToken(user: User) {
  const token = randomUUID();
  user.accessTokens.push(token);
  return token;
}
