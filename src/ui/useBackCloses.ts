import { NavigationContext, useFocusEffect } from '@react-navigation/native';
import { useCallback, useContext, useEffect } from 'react';
import { onBack } from '@/device/back';

/** For what fills a screen without being one: the back button closes it, and an iPhone's swipe doesn't take the screen along. */
export function useBackCloses(isOpen: boolean, close: () => void) {
  const screen = useContext(NavigationContext);
  useFocusEffect(
    useCallback(() => {
      if (!isOpen) return;
      return onBack(() => {
        close();
        return true;
      });
    }, [isOpen, close]),
  );
  useEffect(() => {
    if (!isOpen) return;
    screen?.setOptions({ gestureEnabled: false });
    return () => screen?.setOptions({ gestureEnabled: true });
  }, [isOpen, screen]);
}
