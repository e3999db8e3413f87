import type { ComponentType } from 'react';
import { lazyScreen } from './lazyScreen';
import { NotBuiltYet } from './NotBuiltYet';
import { screens } from './registry';
import { ScreenNames } from './screenNames';
import { Screen } from './stack';
import { keysOf, type Stack } from './stacks';

/** One component for each screen, however many stacks hold it: its code loads once. */
const components: Partial<Record<string, ComponentType<any>>> = Object.fromEntries(
  Object.entries(screens).map(([key, { load }]) => [key, lazyScreen<any>(load)]),
);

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
