import type { RefObject } from 'react';
import type { FlatList, ScrollViewProps } from 'react-native';

type Kept = Pick<ScrollViewProps, 'maintainVisibleContentPosition'>;

/** While `isKept`, what the user reads stays in its place, though newer messages come or the newest one grows. */
export const useKeptPosition = (
  isKept: boolean,
  _list: RefObject<Pick<FlatList, 'getScrollableNode'> | null>,
): Kept => ({
  maintainVisibleContentPosition: isKept ? { minIndexForVisible: 1 } : undefined,
});
