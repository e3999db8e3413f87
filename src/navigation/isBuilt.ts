import { screens } from './registry';
import type { ScreenKey } from './screenNames';

/** Whether there is a screen behind the name yet: a way to one that isn't built is not offered. Goes with the last of them. */
export const isBuilt = (screen: ScreenKey) => screen in screens;
