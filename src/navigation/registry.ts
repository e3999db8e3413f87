import type { ComponentType } from 'react';
import { analysisScreens } from '@/analysis/screens';
import { appScreens } from '@/app/screens';
import { bodyScreens } from '@/body/screens';
import { catalogScreens } from '@/catalog/screens';
import { chatScreens } from '@/chat/screens';
import { colortypeScreens } from '@/colortype/screens';
import { looksScreens } from '@/looks/screens';
import { onboardingScreens } from '@/onboarding/screens';
import { profileScreens } from '@/profile/screens';
import { styleFormulaScreens } from '@/styleformula/screens';
import { styletypeScreens } from '@/styletype/screens';
import { stylistScreens } from '@/stylist/screens';
import { wardrobeScreens } from '@/wardrobe/screens';
import type { rootStack, tabStacks } from './stacks';

/**
 * Every screen of the app. This file loads after the start, which only takes its types. To add a feature's
 * screens:
 *
 * 1. In the feature, src/looks/screens.ts lists them with their parameters (`undefined` = takes none):
 *
 *        export type LooksParams = { lookView: LookViewParams; favorites: undefined };
 *        export const looksScreens: Registry<LooksParams> = {
 *          lookView: { load: () => import('./look/LookScreen') },
 *          favorites: { load: () => import('./favorites/FavoritesScreen') },
 *        };
 *
 * 2. Here, one line imports that list and one adds it to `screens`.
 *
 * The screen is the default export of its file and takes `ScreenProps<LookViewParams>`. stacks.ts says in which stack
 * it opens and how it moves in. Opening it with wrong parameters fails in the type check.
 */
export const screens = {
  ...analysisScreens,
  ...appScreens,
  ...bodyScreens,
  ...catalogScreens,
  ...chatScreens,
  ...colortypeScreens,
  ...looksScreens,
  ...onboardingScreens,
  ...profileScreens,
  ...styleFormulaScreens,
  ...styletypeScreens,
  ...stylistScreens,
  ...wardrobeScreens,
} satisfies Record<Stacked, unknown>;

type Tabs = typeof tabStacks;
/** The screens that are in some stack. */
type Stacked = keyof typeof rootStack | { [Tab in keyof Tabs]: keyof Tabs[Tab] }[keyof Tabs];

/** A feature's screens by their keys in `ScreenNames`. */
export type Registry<Params> = { [Key in keyof Params]: Screen<Params[Key]> };

export interface Screen<Params> {
  load: () => Promise<{ default: ComponentType<ScreenProps<Params>> }>;
}

/** The properties that a screen gets from the navigation. */
export type ScreenProps<Params = undefined> = { route: { key: string; name: string; params: Params } };

/** The parameters of each screen. */
export type ScreenParams = {
  [Key in keyof typeof screens]: (typeof screens)[Key] extends Screen<infer Params> ? Params : never;
};
