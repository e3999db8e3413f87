import { lazyScreen } from './lazyScreen';
import { NotBuiltYet } from './NotBuiltYet';
import { screens } from './registry';
import { type ScreenKey, ScreenNames } from './screenNames';
import { Screen } from './stack';
import { keysOf, type Stack } from './stacks';

/** One component for each screen, however many stacks hold it: its code loads once. */
const components: Partial<Record<string, ReturnType<typeof lazyScreen<any>>>> = Object.fromEntries(
  Object.entries(screens).map(([key, { load }]) => [key, lazyScreen<any>(load)]),
);

/** Fetches the code of a screen that will open soon. */
export const preloadScreen = (key: ScreenKey) => components[key]?.preload().catch(() => {}); // opening tries anew

/** The screens of one stack, for its navigator. */
export const stackScreens = (stack: Stack) =>
  keysOf(stack).map((key) => {
    const { initialParams, ...options } = stack[key]!;
    return (
      <Screen
        key={key}
        name={ScreenNames[key]}
        component={components[key] ?? NotBuiltYet}
        options={options}
        initialParams={initialParams}
      />
    );
  });
