import { NavigationContainerRefContext, NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

/** Goes back one screen, from a screen as well as from what lies above all screens. */
export function useGoBack() {
  const screen = useContext(NavigationContext);
  const root = useContext(NavigationContainerRefContext);
  return () => {
    const navigation = screen ?? root;
    if (navigation?.canGoBack()) navigation.goBack();
  };
}
