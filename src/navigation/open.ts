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
 * Finds the stack that has a screen of that name and opens it there: the stack in front first, then the one above the
 * tab bar, then those of the tabs, opened before or not. React Navigation by itself doesn't look into other tabs.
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

/** Closes what lies above the tab bar and brings a tab to the front: the one that `screen` names or the last one. */
function showRoot(params?: { screen?: string; params?: object }) {
  const tabs = tabsOf();
  // a tab that is switched to at once is in front for whatever is opened next
  if (tabs && params?.screen && !params.params) {
    container.dispatch({ ...CommonActions.navigate(params.screen), target: tabs.key });
  } else container.dispatch(CommonActions.navigate(ScreenNames.Root, params, { pop: true }));
}

function openInTab(tab: TabName, how: How, name: string, params?: object) {
  const stack = tabsOf()?.routes.find((route) => route.name === tab)?.state;
  // a tab that was never open has no stack yet: it takes the screen along when it is first drawn
  if (!stack?.key) return showRoot({ screen: tab, params: { screen: name, params, initial: false } });
  showRoot({ screen: tab });
  container.dispatch({ ...opening(how, name, params), target: stack.key });
}

const opening = (how: How, name: string, params?: object) =>
  how === 'push' ? StackActions.push(name, params) : CommonActions.navigate(name, params, { pop: true });

/** The tab bar's state; none before it is first drawn. */
const tabsOf = (root = container.getRootState()) =>
  root?.routes.find(({ name }) => name === ScreenNames.Root)?.state as NavigationState | undefined;

const holds = (tab: TabName, name: string) => routeNames(tabStacks[tab]).includes(name);
