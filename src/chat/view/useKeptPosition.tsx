import type { RefObject } from 'react';
import { type FlatList, type FlatListProps, ScrollView } from 'react-native';

/** The first two children of the list on phones: the space below the newest message, and that message. */
const newer = 2;

/**
 * While `isKept`, the text that the user is reading stays in place, although newer messages arrive or the newest one
 * grows. Otherwise the anchor is the space below the newest message, which never moves. The feature is never turned
 * off: when turned on again, iPhones would compare with an old position and jump.
 * The property is set on the native scroll view only. React Native's list would expect a scroll event after each
 * change, and render no older messages until one comes.
 */
export const useKeptPosition = (
  isKept: boolean,
  _list: RefObject<Pick<FlatList, 'getScrollableNode'> | null>,
): Pick<FlatListProps<unknown>, 'renderScrollComponent'> => ({
  renderScrollComponent: (props) => (
    <ScrollView {...props} maintainVisibleContentPosition={{ minIndexForVisible: isKept ? newer : 0 }} />
  ),
});
