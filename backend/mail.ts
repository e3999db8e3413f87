import { randomBytes } from 'node:crypto';
import type { User } from './users';
import type { World } from './world';

export interface Mail {
  email: string;
  user_id: string;
  /** confirm: proves that the address is theirs. restore: sets a new password. login: signs in without a password. */
  kind: 'confirm' | 'restore' | 'login';
  /** The code in the mail's link. It works once. */
  code: string;
  time: number;
  used: boolean;
}

/** No mail is really sent: it is stored in the outbox, and its link is printed for the person who runs the server. */
export function sendMail({ state, clock, tell }: World, { profile }: User, kind: Mail['kind']) {
  const code = randomBytes(16).toString('hex');
  const { user_id, email } = profile;
  state.outbox.push({ email: email ?? '', user_id, kind, code, time: clock.seconds(), used: false });
  tell(`Mail to ${email}: /site/mail/${code}`);
}

export const findMail = ({ state }: World, code: unknown) =>
  state.outbox.find((sent) => sent.code === code && !sent.used);

/** Returns the user whose mail has this code, and uses the code up. */
export function redeem(world: World, kind: Mail['kind'], code: unknown): User | undefined {
  const mail = findMail(world, code);
  if (mail?.kind !== kind) return undefined;
  mail.used = true;
  return world.state.users[mail.user_id];
}
