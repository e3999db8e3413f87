import { CommonActions, type NavigationState } from '@react-navigation/native';
import { container } from './open';
import { ScreenNames } from './screenNames';

/** After a sign-in, the user goes on from one of these screens. */
const signInForms: string[] = [
  ScreenNames.intro,
  ScreenNames.introAnimated,
  ScreenNames.login,
  ScreenNames.loginWithoutSwipe,
  ScreenNames.unifiedEmailAuth,
  ScreenNames.registration,
  ScreenNames.registrationWithoutSwipe,
];

/**
 * Closes all open screens when the user changes, as they show the previous user's data. After a sign-out only the
 * intro is left. After another sign-in the tabs start anew, with the same tab in front as before.
 */
export function closeScreens({ hasSignedOut }: { hasSignedOut: boolean }) {
  const root = container.isReady() && container.getRootState();
  if (!root) return;
  const left = root.routes.flatMap(({ name, key, params, state }) => {
    if (name === ScreenNames.Root) return { name, params: { screen: inFront(state as NavigationState | undefined) } };
    return signInForms.includes(name) ? { name, key, params } : [];
  });
  const nothing = { name: hasSignedOut ? ScreenNames.introAnimated : ScreenNames.Root };
  const routes = hasSignedOut || left.length === 0 ? [nothing] : left;
  container.dispatch({ ...CommonActions.reset({ index: routes.length - 1, routes }), target: root.key });
}

const inFront = (tabs: NavigationState | undefined) => tabs?.routes[tabs.index].name;
