import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { ScreenNames, type TabName, TabsEnum } from './screenNames';
import { routeNames, tabStacks } from './stacks';

export const container = createNavigationContainerRef<ParamListBase>();

type How = 'navigate' | 'push';

/**
 * Opens a screen in the first stack that has one of this name: the current stack, then the one above the tab bar, then
 * those of the tabs, even of tabs that were never open. React Navigation itself doesn't look into other tabs.
 */
export function open(how: How, name: string, params?: object) {
  const root = container.isReady() && container.getRootState();
  if (!root) return;
  if (name === ScreenNames.Root) return showRoot(params);
  const tabs = tabsOf(root);
  const lastTab = tabs && (tabs.routes[tabs.index].name as TabName);

  if (lastTab && root.index === 0 && holds(lastTab, name)) return openInTab(lastTab, how, name, params);
  if (root.routeNames.includes(name)) return container.dispatch({ ...opening(how, name, params), target: root.key });
  const tab = Object.values(TabsEnum).find((each) => holds(each, name));
  if (tab) openInTab(tab, how, name, params);
}

/** Closes all screens above the tab bar and shows a tab: the one that `screen` names, or else the last one. */
function showRoot(params?: { screen?: string; params?: object }) {
  const tabs = tabsOf();
  // with a direct switch, the tab is already the current one for whatever opens next
  if (tabs && params?.screen && !params.params) {
    container.dispatch({ ...CommonActions.navigate(params.screen), target: tabs.key });
  } else container.dispatch(CommonActions.navigate(ScreenNames.Root, params, { pop: true }));
}

function openInTab(tab: TabName, how: How, name: string, params?: object) {
  const stack = tabsOf()?.routes.find((route) => route.name === tab)?.state;
  // a tab that was never open has no stack yet: it gets the screen as a parameter when it first renders
  if (!stack?.key) return showRoot({ screen: tab, params: { screen: name, params, initial: false } });
  showRoot({ screen: tab });
  container.dispatch({ ...opening(how, name, params), target: stack.key });
}

const opening = (how: How, name: string, params?: object) =>
  how === 'push' ? StackActions.push(name, params) : CommonActions.navigate(name, params, { pop: true });

/** Returns the tab bar's state, or undefined before it first renders. */
const tabsOf = (root = container.getRootState()) =>
  root?.routes.find(({ name }) => name === ScreenNames.Root)?.state as NavigationState | undefined;

const holds = (tab: TabName, name: string) => routeNames(tabStacks[tab]).includes(name);
