import { NavigationContainerRefContext, NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

/** Returns a function that goes back one screen. It works in screens and in what lies above all screens. */
export function useGoBack() {
  const screen = useContext(NavigationContext);
  const root = useContext(NavigationContainerRefContext);
  return () => {
    const navigation = screen ?? root;
    if (navigation?.canGoBack()) navigation.goBack();
  };
}
