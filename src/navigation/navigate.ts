import {
  NavigationContext,
  type NavigationProp,
  NavigationRouteContext,
  type NavigationState,
  type ParamListBase,
  StackActions,
  type StackActionType,
} from '@react-navigation/native';
import { useContext, useMemo } from 'react';
import { container, open } from './open';
import type { ScreenParams } from './registry';
import type { ScreenKey, ScreenName, ScreenNames, TabName } from './screenNames';

/** The parameters of each screen. A screen that no stack has can't be opened. */
export type RouteParams = {
  [Key in ScreenKey as (typeof ScreenNames)[Key]]: Key extends 'Root'
    ? { screen: TabName } | undefined
    : Key extends keyof ScreenParams
      ? ScreenParams[Key]
      : never;
};

type Opening<Name extends ScreenName> = undefined extends RouteParams[Name]
  ? [name: Name, params?: RouteParams[Name]]
  : [name: Name, params: RouteParams[Name]];

/**
 * Opens a screen by its name, from anywhere. It opens in the current stack if that has a screen of this name, else
 * above the tab bar, else in the first tab that has one, which then comes to the front. If the screen is already open,
 * goes back to it and passes it the new parameters. A name that no stack has does nothing. `Root` shows a tab.
 */
export function navigateByName<Name extends ScreenName>(...[name, params]: Opening<Name>) {
  open('navigate', name, params);
}

/** Like `navigateByName`, but always opens a further screen on top, even if one of that name is already open. */
export function pushByName<Name extends ScreenName>(...[name, params]: Opening<Name>) {
  open('push', name, params);
}

/** Replaces the current screen. For callbacks that may run after the screen that created them has closed. */
export function replaceByName<Name extends ScreenName>(...[name, params]: Opening<Name>) {
  if (container.isReady()) container.dispatch(StackActions.replace(name, params));
}

/** The navigation as a whole, for code outside of screens. It isn't ready until the first screen is known. */
export const navigationRef = Object.assign(container, {
  navigate: navigateByName,
  getState: () => (container.isReady() ? container.getRootState() : undefined),
});

/** Returns the navigation of the screen around the component or, outside of screens, that of the whole app. */
export function useTypedNavigation() {
  const screen = useContext(NavigationContext);
  const key = useContext(NavigationRouteContext)?.key;
  return useMemo(() => typed(screen ?? (container as Navigation), key), [screen, key]);
}

type Navigation = NavigationProp<ParamListBase>;

/** Marks what a screen closes by itself: the phone reports a swipe back by an action that looks the same. */
export const ofTheApp = { isOfTheApp: true };

/**
 * `key` is the key of the screen's route. Once that screen is closed, late calls do nothing, so that they close no
 * other screen.
 */
function typed(navigation: Navigation, key?: string) {
  const { canGoBack, isFocused, dispatch, getState, addListener } = navigation;
  const isOpen = () => !key || getState().routes.some((route) => route.key === key);
  const onOwnStack = (action: StackActionType) => {
    if (isOpen()) dispatch({ ...action, ...ofTheApp, target: getState().key });
  };
  return {
    navigate: navigateByName,
    push: pushByName,
    /** Replaces this screen. If the new one belongs to another stack, it opens there, and this one closes. */
    replace<Name extends ScreenName>(...[name, params]: Opening<Name>) {
      if (!isOpen()) return;
      if (getState().routeNames.includes(name)) return onOwnStack(StackActions.replace(name, params));
      navigation.goBack();
      open('navigate', name, params);
    },
    pop: (count?: number) => onOwnStack(StackActions.pop(count)),
    popToTop: () => onOwnStack(StackActions.popToTop()),
    goBack() {
      if (isOpen()) navigation.goBack();
    },
    canGoBack,
    isFocused,
    dispatch,
    getState,
    addListener,
  };
}

type Located = { getState: () => NavigationState | undefined };

/**
 * Returns the current screen of this navigator alone. For the whole app that is `Root`, whatever tab and screen the
 * tab bar shows.
 */
export function getCurrentRoute(navigation?: Located) {
  const state = navigation?.getState();
  return state?.routes[state.index];
}

/** Returns the current tab, or the screen above the tab bar. */
export function getRouteInFront() {
  const route = getCurrentRoute(navigationRef);
  const { routes, index = 0 } = route?.state ?? { routes: [] };
  return routes[index] ?? route;
}

/**
 * Call it before something that takes long to load. The function that it returns tells whether the user is still on
 * the same screen: if not, open nothing.
 */
export function rememberPlace(): () => boolean {
  const here = () => (container.isReady() ? container.getCurrentRoute()?.key : undefined);
  const place = here();
  return () => here() === place;
}

/**
 * Call it where a series of screens begins. The function that it returns closes all screens above that one, if that
 * one is still open.
 */
export function rememberWayBack(): () => void {
  const start = getCurrentRoute(navigationRef)?.key;
  return () => {
    const state = navigationRef.getState();
    const place = state?.routes.findIndex(({ key }) => key === start) ?? -1;
    if (!state || place < 0 || place === state.index) return;
    container.dispatch({ ...StackActions.pop(state.index - place), target: state.key });
  };
}
