import {
  createNavigatorFactory,
  NavigationContext,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  type StackActionHelpers,
  StackActions,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import { type ReactNode, useContext, useEffect } from 'react';
import { ScreenLayers } from './ScreenLayers.web';
import type { StackOptions } from './stacks';
import type { TabEvents } from './tabs/BottomTabNavigator';

type Helpers = StackActionHelpers<ParamListBase>;
type TabNavigation = NavigationProp<ParamListBase, string, undefined, NavigationState, object, TabEvents>;

/** A stack of screens for browsers. The phones' stack would take a third of the start there. */
function StackNavigator({ children }: { children: ReactNode }) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    Helpers,
    StackOptions,
    Record<string, never>
  >(StackRouter, { children });

  const tab = useContext(NavigationContext) as TabNavigation | undefined;
  useEffect(
    () =>
      // pressing the current tab leads back to its first screen
      tab?.addListener('tabPress', () => {
        if (tab.isFocused()) navigation.dispatch({ ...StackActions.popToTop(), target: navigation.getState().key });
      }),
    [tab, navigation],
  );

  const layers = state.routes.map(({ key }) => ({
    key,
    screen: descriptors[key].render(),
    options: descriptors[key].options,
  }));
  return render(<ScreenLayers layers={layers} />);
}

const { Screen } = createNavigatorFactory(StackNavigator)();

export { Screen, StackNavigator };
