import type { Registry } from '@/navigation/registry';

export type ProfileParams = {
  /** `showNavBar`: the header has a back button, which the tab's first screen doesn't need. */
  profileScreenV2: { showNavBar?: boolean } | undefined;
  profileSettings: undefined;
  contacts: undefined;
};

export const profileScreens: Registry<ProfileParams> = {
  profileScreenV2: { load: () => import('./ProfileScreenV2') },
  profileSettings: { load: () => import('./ProfileSettingsScreen') },
  contacts: { load: () => import('./ContactsScreen') },
};
