import { NavigationContext, useFocusEffect } from '@react-navigation/native';
import { useCallback, useContext, useEffect } from 'react';
import { onBack } from '@/device/back';

/**
 * For an overlay that fills the screen: the back button closes only the overlay, and an iPhone's swipe back does
 * nothing.
 */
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
