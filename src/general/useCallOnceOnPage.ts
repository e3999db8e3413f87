import { useCallback, useRef } from 'react';

/** The operation, for one call: the first in the component's life runs it, all others do nothing. */
export function useCallOnceOnPage(operation: () => void): () => void {
  const isCalled = useRef(false);
  return useCallback(() => {
    if (isCalled.current) return;
    isCalled.current = true;
    operation();
  }, [operation]);
}
