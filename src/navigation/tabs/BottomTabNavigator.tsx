import {
  createNavigatorFactory,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type TabName, TabsEnum } from '../screenNames';
import { StackNavigator } from '../stack';
import { stackScreens } from '../stackScreens';
import { tabStacks } from '../stacks';
import { useStartIsOver } from '../useStartIsOver';
import { TabBar } from './TabBar';
import { TabLayer, TabLayers } from './TabLayer';
import { tabs } from './tabs';
import { useTellActiveTab } from './useTellActiveTab';

export type TabEvents = { tabPress: { data: undefined; canPreventDefault: true } };

/**
 * The tab bar, with a stack of screens behind each tab. A tab first renders when it is opened, and then keeps its
 * state.
 */
function TabNavigator({ children }: { children: ReactNode }) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    object,
    TabEvents
  >(TabRouter, { children });
  const inFront = state.routes[state.index];
  const [visited, setVisited] = useState([inFront.name]);
  if (!visited.includes(inFront.name)) setVisited([...visited, inFront.name]);
  const startIsOver = useStartIsOver();
  const isDrawn = (tab: string) => visited.includes(tab) || (startIsOver && tabs[tab as TabName].isDrawnAtOnce);

  function press(tab: string) {
    const { key } = state.routes.find(({ name }) => name === tab)!;
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (!defaultPrevented && key !== inFront.key) navigation.navigate(tab);
  }

  return render(
    <View style={styles.page}>
      <TabLayers>
        {state.routes.map(({ key, name }) => (
          <TabLayer key={key} shown={key === inFront.key}>
            {isDrawn(name) && descriptors[key].render()}
          </TabLayer>
        ))}
      </TabLayers>
      <TabBar inFront={inFront.name} onPress={press} />
    </View>,
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });

const { Screen } = createNavigatorFactory(TabNavigator)();

const stacks = Object.values(TabsEnum).map((tab) => {
  const screens = stackScreens(tabStacks[tab]);
  function TabStack() {
    useTellActiveTab(tabs[tab].activeTab);
    return <StackNavigator>{screens}</StackNavigator>;
  }
  return <Screen key={tab} name={tab} component={TabStack} />;
});

export const BottomTabNavigator = () => <TabNavigator>{stacks}</TabNavigator>;
