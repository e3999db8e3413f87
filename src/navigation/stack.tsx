import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { enableFreeze } from 'react-native-screens';

enableFreeze(true); // a screen that is covered isn't redrawn until it shows again

const { Navigator, Screen } = createNativeStackNavigator();

/** A stack of screens, the phone's own. The browser has one of ours. */
const StackNavigator = ({ children }: { children: ReactNode }) => (
  <Navigator screenOptions={{ headerShown: false }}>{children}</Navigator>
);

export { Screen, StackNavigator };
