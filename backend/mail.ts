import { randomBytes } from 'node:crypto';
import type { User } from './users';
import type { World } from './world';

export interface Mail {
  email: string;
  user_id: string;
  /** confirm: the address is theirs. restore: a new password. login: signs in without one. */
  kind: 'confirm' | 'restore' | 'login';
  /** What the mail's link carries; good once. */
  code: string;
  time: number;
  used: boolean;
}

/** Nothing really leaves the house: a mail waits in the outbox, and its link is told to whoever runs the server. */
export function sendMail({ state, clock, tell }: World, { profile }: User, kind: Mail['kind']) {
  const code = randomBytes(16).toString('hex');
  const { user_id, email } = profile;
  state.outbox.push({ email: email ?? '', user_id, kind, code, time: clock.seconds(), used: false });
  tell(`Mail to ${email}: /site/mail/${code}`);
}

export const findMail = ({ state }: World, code: unknown) =>
  state.outbox.find((sent) => sent.code === code && !sent.used);

/** Whose mail held this code. It is used up with it. */
export function redeem(world: World, kind: Mail['kind'], code: unknown): User | undefined {
  const mail = findMail(world, code);
  if (mail?.kind !== kind) return undefined;
  mail.used = true;
  return world.state.users[mail.user_id];
}
