import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';

const { Navigator, Screen } = createNativeStackNavigator();

/**
 * A stack of screens, the phone's own; browsers have one of this app's. Covered screens go on rendering.
 * react-native-screens could freeze them, but then a sheet that was open on one would stay in front for good.
 */
const StackNavigator = ({ children }: { children: ReactNode }) => (
  <Navigator screenOptions={{ headerShown: false }}>{children}</Navigator>
);

export { Screen, StackNavigator };
