import { secureDelete, secureSet } from '@/device/secure';

export type Login = { email: string; password: string };

const name = 'login';

/** Keeps the e-mail and password of the last sign-in in the phone's secure storage, until the user signs out. */
export const saveLogin = ({ email, password }: Login): Promise<void> =>
  secureSet(name, JSON.stringify({ email, password }));
export const forgetLogin = (): Promise<void> => secureDelete(name);
