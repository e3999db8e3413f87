import type { User } from './api';
import { send } from './outbox';

/** Milliseconds without a further press on a heart after which the backend hears of it. */
export const restMs = 1000;

/** The reply means that the thing is liked. */
export const like = (thing: string, user: User) => send({ method: 'POST', path: `${thing}/likes` }, { user, restMs });

/** Tells whether it is liked no more. */
export const unlike = async (thing: string, user: User): Promise<boolean> =>
  (await send({ method: 'DELETE', path: `${thing}/likes` }, { user, restMs })) !== null;
