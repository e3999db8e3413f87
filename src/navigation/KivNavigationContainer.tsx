import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { navigationRef } from './navigate';
import { ScreenNames, TabsEnum } from './screenNames';

export function KivNavigationContainer({ children }: { children: ReactNode }) {
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      initialState={{ routes: [{ name: ScreenNames.Root, params: { screen: TabsEnum.servicesTab } }] }}
    >
      {children}
    </NavigationContainer>
  );
}

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'white' } };
