import {
  NavigationContext,
  type NavigationProp,
  NavigationRouteContext,
  type NavigationState,
  type ParamListBase,
  type StackActionType,
  StackActions,
} from '@react-navigation/native';
import { useContext, useMemo } from 'react';
import { container, open } from './open';
import type { ScreenParams } from './registry';
import type { ScreenKey, ScreenName, ScreenNames, TabName } from './screenNames';

/** What each screen takes. A name that no stack has can't be opened. */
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
 * Opens a screen by its name, from anywhere. The stack in front takes it if it has a screen of that name, else the stack
 * above the tab bar, else the first tab that has one, and that tab comes to the front. A screen that is open already is
 * gone back to and gets the new parameters. A name that no stack has does nothing. `Root` shows a tab.
 */
export function navigateByName<Name extends ScreenName>(...[name, params]: Opening<Name>) {
  open('navigate', name, params);
}

/** As `navigateByName`, but always a further screen on top, also when one of that name is open already. */
export function pushByName<Name extends ScreenName>(...[name, params]: Opening<Name>) {
  open('push', name, params);
}

/** Puts a screen in the place of the one in front: for callbacks that outlive the screen that gave them away. */
export function replaceByName<Name extends ScreenName>(...[name, params]: Opening<Name>) {
  if (container.isReady()) container.dispatch(StackActions.replace(name, params));
}

/** The navigation as a whole, for code outside any screen. Before the first screen is known it is not ready. */
export const navigationRef = Object.assign(container, {
  navigate: navigateByName,
  getState: () => (container.isReady() ? container.getRootState() : undefined),
});

/** The navigation of the screen around the caller; outside of screens, that of the whole app. */
export function useTypedNavigation() {
  const screen = useContext(NavigationContext);
  const key = useContext(NavigationRouteContext)?.key;
  return useMemo(() => typed(screen ?? (container as Navigation), key), [screen, key]);
}

type Navigation = NavigationProp<ParamListBase>;

/** `key`: of the screen's route. Once that is closed, a late call closes no other screen. */
function typed(navigation: Navigation, key?: string) {
  const { canGoBack, isFocused, dispatch, getState, addListener } = navigation;
  const isOpen = () => !key || getState().routes.some((route) => route.key === key);
  const onOwnStack = (action: StackActionType) => {
    if (isOpen()) dispatch({ ...action, target: getState().key });
  };
  return {
    navigate: navigateByName,
    push: pushByName,
    /** Puts a screen in the place of this one. One that lies in another stack opens there, and this one closes. */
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

/** The screen in front in that navigator alone: for the whole app `Root`, whatever tab and screen the tab bar shows. */
export function getCurrentRoute(navigation?: Located) {
  const state = navigation?.getState();
  return state?.routes[state.index];
}

/** The tab in front, or the screen above the tab bar. */
export function getRouteInFront() {
  const route = getCurrentRoute(navigationRef);
  const { routes, index = 0 } = route?.state ?? { routes: [] };
  return routes[index] ?? route;
}

/** Remembers where the user is and tells later whether they still are: what took long to load opens over no other screen. */
export function rememberPlace(): () => boolean {
  const here = () => (container.isReady() ? container.getCurrentRoute()?.key : undefined);
  const place = here();
  return () => here() === place;
}

/** Remembers where a road of screens begins. The way back closes all that lies above that screen by then, if it is still there. */
export function rememberWayBack(): () => void {
  const start = getCurrentRoute(navigationRef)?.key;
  return () => {
    const state = navigationRef.getState();
    const place = state?.routes.findIndex(({ key }) => key === start) ?? -1;
    if (!state || place < 0 || place === state.index) return;
    container.dispatch({ ...StackActions.pop(state.index - place), target: state.key });
  };
}
