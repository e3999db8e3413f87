import type { Registry } from '@/navigation/registry';

export type ProfileParams = { contacts: undefined };
export const profileScreens: Registry<ProfileParams> = { contacts: { load: () => import('./ContactsScreen') } };
