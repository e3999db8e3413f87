import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/**
 * Returns a function that sets what to do when the user comes back to this screen from the one that it has opened. That
 * happens once.
 */
export function useWhenBack() {
  const action = useRef<() => void>(undefined);
  useFocusEffect(
    useCallback(() => {
      const act = action.current;
      action.current = undefined;
      act?.();
    }, []),
  );
  return useCallback((next?: () => void) => {
    action.current = next;
  }, []);
}
