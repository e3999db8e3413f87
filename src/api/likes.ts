import type { User } from './api';
import { type Change, send } from './outbox';

/** Milliseconds after the last press on a heart until the backend is told. */
export const restMs = 1000;

/** The paths of what can be liked. */
export const itemPath = (id: number) => `clothing_items/${id}`;
export const lookPath = (id: number) => `profiles/me/looks/${id}`;
const likesOf = (thing: string) => `${thing}/likes`;

/** Returns what the user's last press on the heart wants, or undefined if the backend has already taken it. */
export function wantedLike(thing: string, unsent: readonly Change[]): boolean | undefined {
  const last = unsent.findLast(({ path }) => path === likesOf(thing));
  return last && last.method === 'POST';
}

/** Resolves to a reply if the thing is now liked, or to null if the backend refused. */
export const like = (thing: string, user: User) => send({ method: 'POST', path: likesOf(thing) }, { user, restMs });

/** Resolves to whether the thing is no longer liked. */
export const unlike = async (thing: string, user: User): Promise<boolean> =>
  (await send({ method: 'DELETE', path: likesOf(thing) }, { user, restMs })) !== null;

/** Sent until the backend has taken it. Resolves to null if the backend refuses it. */
export const patchDislikeLook = (id: number, user: User) =>
  send({ method: 'PATCH', path: lookPath(id), body: { refresh: false, disliked_by_client: true } }, { user });
