import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import type { FlatList, LayoutChangeEvent } from 'react-native';
import { type ChatMessage, isJustWritten } from '../messages';
import { useKeptPosition } from './useKeptPosition';

/** Beyond this the user reads older messages, and nothing lies over them. */
export const nearNewest = 150;

/** An answer that leaves less room than this above it is about to leave the screen. */
const leastRoom = 130;

/**
 * The list stands still where the user reads: the beginning of a long answer stays in view while the rest of it appears
 * below, and older messages don't move when newer ones come. What users say themselves leads them back to the newest end.
 */
export function useReadingPlace(list: RefObject<FlatList<ChatMessage> | null>, data: readonly ChatMessage[]) {
  const said = data.find(isJustWritten)?.message_id;
  const height = useRef(Infinity);
  const [kept, setKept] = useState<{ since?: number } | null>(null);
  const keptPosition = useKeptPosition(kept !== null && kept.since === said, list);
  useEffect(() => {
    if (said !== undefined) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [said, list]);

  const onListLayout = useCallback(({ nativeEvent }: LayoutChangeEvent) => {
    height.current = nativeEvent.layout.height;
  }, []);
  const onAnswerLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => {
      if (nativeEvent.layout.height + leastRoom >= height.current) setKept({ since: said });
    },
    [said],
  );
  function onScroll(offset: number) {
    if (offset <= 0) setKept(null);
    else if (offset > nearNewest) setKept((now) => (now && now.since === said ? now : { since: said }));
  }
  return { keptPosition, onListLayout, onAnswerLayout, onScroll };
}
