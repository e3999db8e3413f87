import { CommonActions, type NavigationState } from '@react-navigation/native';
import { container } from './open';
import { ScreenNames } from './screenNames';

/** Who signs in goes on from one of these. */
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
 * What is open was opened for the user before, and holds what it has shown of them. After a sign-out only the intro is
 * left; another sign-in finds the tabs as after a start, with the tab in front that was there.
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
