import { useCallback, useRef } from 'react';

/**
 * Returns a function that runs the operation at its first call, and does nothing at any later call while the component
 * is mounted.
 */
export function useCallOnceOnPage(operation: () => void): () => void {
  const isCalled = useRef(false);
  return useCallback(() => {
    if (isCalled.current) return;
    isCalled.current = true;
    operation();
  }, [operation]);
}
