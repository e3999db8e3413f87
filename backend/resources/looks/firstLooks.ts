import { demoAccount } from '../../demoUsers';
import type { User } from '../../users';

/** The ids of the looks that a demo account has from the start. They are fixed, so that some can be liked already. */
export const firstLookIds = (user: User) =>
  demoAccount(user) ? Array.from({ length: 24 }, (_, n) => (Number(user.profile.user_id) - 1000) * 1000 + n) : [];
