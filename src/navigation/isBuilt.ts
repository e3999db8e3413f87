import type { ScreenKey } from './screenNames';

/**
 * Screens that have a name but aren't built yet. Whoever adds one to the registry takes it out here. The start knows them
 * by this list, since the registry itself loads later; it goes with the last of them.
 */
const notBuilt = [
  // catalog
  'basket',
  // stylist
  // chat
  // onboarding
  // profile
  'referrals',
] as const satisfies ScreenKey[];

export type NotBuilt = (typeof notBuilt)[number];

/** Whether there is a screen behind the name yet: a way to one that isn't built is not offered. */
export const isBuilt = (screen: ScreenKey) => !(notBuilt as ScreenKey[]).includes(screen);
