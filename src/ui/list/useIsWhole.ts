import { useDeferredValue } from 'react';

/**
 * False at the first draw of a card, true at the second, which follows at once but lets a fling go on meanwhile. What
 * changes nothing in the card's size is left for that one.
 */
export const useIsWhole = () => useDeferredValue(true, false);
