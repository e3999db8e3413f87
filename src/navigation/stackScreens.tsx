import { firstOnboardingScreens } from '@/onboarding/firstScreens';
import { firstStylistScreens } from '@/stylist/firstScreens';
import { latePart } from '@/ui/latePart';
import { NotLoaded } from './NotLoaded';
import { type ScreenKey, ScreenNames } from './screenNames';
import { Screen } from './stack';
import { keysOf, type Stack } from './stacks';

type Rows = Partial<Record<ScreenKey, { load: () => Promise<any> }>>;

/** The screens with which the app can open load directly. All others load by the registry, which comes later. */
const firstScreens: Rows = { ...firstOnboardingScreens, ...firstStylistScreens };
const allScreens = async (): Promise<Rows> => (await import('./registry')).screens;
const load = async (key: ScreenKey) => (await (firstScreens[key] ?? (await allScreens())[key])!.load()).default;

/** One component per screen, even if several stacks have it, so that its code loads only once. */
const components: Partial<Record<ScreenKey, ReturnType<typeof latePart<any>>>> = {};
const componentOf = (key: ScreenKey) => (components[key] ??= latePart<any>(() => load(key), NotLoaded));

/** Fetches the code of a screen that will probably open soon. */
export function preloadScreen(key: ScreenKey) {
  componentOf(key)
    .preload()
    .catch(() => {}); // opening the screen tries again
}

/** Returns the screens of one stack, for its navigator. */
export const stackScreens = (stack: Stack) =>
  keysOf(stack).map((key) => {
    const { initialParams, ...options } = stack[key]!;
    return (
      <Screen
        key={key}
        name={ScreenNames[key]}
        component={componentOf(key)}
        options={options}
        initialParams={initialParams}
      />
    );
  });
