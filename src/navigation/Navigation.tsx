import { PressGuard } from './PressGuard';
import { ScreenNames } from './screenNames';
import { Screen, StackNavigator } from './stack';
import { stackScreens } from './stackScreens';
import { rootStack } from './stacks';
import { BottomTabNavigator } from './tabs/BottomTabNavigator';

/** All screens of the app: the tab bar, and the screens that open above it. */
export const Navigation = () => (
  <>
    <StackNavigator>{screens}</StackNavigator>
    <PressGuard />
  </>
);

const screens = [
  <Screen key={ScreenNames.Root} name={ScreenNames.Root} component={BottomTabNavigator} />,
  ...stackScreens(rootStack),
];
