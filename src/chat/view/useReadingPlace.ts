import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import type { FlatList, LayoutChangeEvent } from 'react-native';
import { spacing } from '@/ui/theme';
import { type ChatMessage, isJustWritten } from '../messages';
import { useKeptPosition } from './useKeptPosition';

/**
 * The distance from the newest message, in points, from which the user counts as reading older messages. Nothing covers
 * those.
 */
export const nearNewest = 150;

/** If less than this is left above an answer, its beginning is about to leave the screen. */
const leastRoom = 130;

/**
 * Keeps the list still while the user reads: the beginning of a long answer stays visible while the rest appears below,
 * and older messages don't move when newer ones arrive. When the user sends a message, the list returns to the newest
 * end.
 */
export function useReadingPlace(
  list: RefObject<FlatList<ChatMessage> | null>,
  data: readonly ChatMessage[],
  gap: number,
) {
  const said = data.find(isJustWritten)?.message_id;
  const height = useRef(Infinity);
  const [kept, setKept] = useState<{ since?: number } | null>(null);
  const isKept = kept !== null && kept.since === said;
  const keptPosition = useKeptPosition(isKept, list);
  useEffect(() => {
    if (said !== undefined) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [said, list]);

  const onListLayout = useCallback(({ nativeEvent }: LayoutChangeEvent) => {
    height.current = nativeEvent.layout.height;
  }, []);
  const onAnswerLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => {
      const answer = nativeEvent.layout.height;
      if (isKept || answer + leastRoom < height.current) return;
      setKept({ since: said });
      // a row of pictures appears at once, and may have pushed the answer's beginning out of the screen
      const hidden = answer + gap + spacing.small - height.current;
      if (hidden > 0) list.current?.scrollToOffset({ offset: hidden, animated: false });
    },
    [said, isKept, gap, list],
  );
  function onScroll(offset: number) {
    if (offset <= 0) setKept(null);
    else if (offset > nearNewest) setKept((now) => (now && now.since === said ? now : { since: said }));
  }
  return { keptPosition, onListLayout, onAnswerLayout, onScroll };
}
