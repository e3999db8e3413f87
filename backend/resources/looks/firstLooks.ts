import { demoAccount } from '../../demoUsers';
import type { User } from '../../users';

/** Demo accounts had looks before they first asked. Their ids are fixed, so that some can be liked from the start. */
export const firstLookIds = (user: User) =>
  demoAccount(user) ? Array.from({ length: 24 }, (_, n) => (Number(user.profile.user_id) - 1000) * 1000 + n) : [];
