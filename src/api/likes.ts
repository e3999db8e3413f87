import type { User } from './api';
import { type Change, send } from './outbox';

/** Milliseconds without a further press on a heart after which the backend hears of it. */
export const restMs = 1000;

/** What can be liked, by its path. */
export const itemPath = (id: number) => `clothing_items/${id}`;
export const lookPath = (id: number) => `profiles/me/looks/${id}`;
const likesOf = (thing: string) => `${thing}/likes`;

/** What the user's last press wants, as long as the backend hasn't taken it. */
export function wantedLike(thing: string, unsent: readonly Change[]): boolean | undefined {
  const last = unsent.findLast(({ path }) => path === likesOf(thing));
  return last && last.method === 'POST';
}

/** The reply means that the thing is liked. */
export const like = (thing: string, user: User) => send({ method: 'POST', path: likesOf(thing) }, { user, restMs });

/** Tells whether it is liked no more. */
export const unlike = async (thing: string, user: User): Promise<boolean> =>
  (await send({ method: 'DELETE', path: likesOf(thing) }, { user, restMs })) !== null;
