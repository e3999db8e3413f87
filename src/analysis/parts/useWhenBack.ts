import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/** Gives the setter of what happens, once, when the user comes back to this screen from the one it has opened. */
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
