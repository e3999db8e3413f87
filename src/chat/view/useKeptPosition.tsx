import type { RefObject } from 'react';
import { type FlatList, type FlatListProps, ScrollView } from 'react-native';

/** What a phone's list begins with: the room below the newest message, and that message. */
const newer = 2;

/**
 * While `isKept`, what the user reads stays in its place, though newer messages come or the newest one grows. Else that
 * room is what stays, which never moves: the phone compares with where it was when it was last told to keep anything.
 *
 * Only the phone's own list is to hear of it. React Native's part waits after each change for the scrolling that it
 * expects, and draws no older messages until it comes.
 */
export const useKeptPosition = (
  isKept: boolean,
  _list: RefObject<Pick<FlatList, 'getScrollableNode'> | null>,
): Pick<FlatListProps<unknown>, 'renderScrollComponent'> => ({
  renderScrollComponent: (props) => (
    <ScrollView {...props} maintainVisibleContentPosition={{ minIndexForVisible: isKept ? newer : 0 }} />
  ),
});
