import type { RefObject } from 'react';
import { type FlatList, type FlatListProps, ScrollView } from 'react-native';

/** What a phone's list begins with: the room below the newest message, and that message. */
const newer = 2;

/**
 * While `isKept`, what the user reads stays in its place, though newer messages come or the newest one grows. Otherwise
 * the room below the newest message does, which never moves. It is never switched off: an iPhone would compare with a
 * place from long ago when it is on again, and jump.
 *
 * Only the phone's own scroller hears of it. React Native's list would expect a scroll event after each change, and draw
 * no older messages until one comes.
 */
export const useKeptPosition = (
  isKept: boolean,
  _list: RefObject<Pick<FlatList, 'getScrollableNode'> | null>,
): Pick<FlatListProps<unknown>, 'renderScrollComponent'> => ({
  renderScrollComponent: (props) => (
    <ScrollView {...props} maintainVisibleContentPosition={{ minIndexForVisible: isKept ? newer : 0 }} />
  ),
});
