import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useRef } from 'react';

/** Milliseconds without a movement after which the next one is a new scroll. */
const pauseMs = 150;

/**
 * Asks for the next page when the end comes near, and once a scroll only: a fling doesn't fetch page after page. A list
 * too short to be scrolled asks until it fills its place.
 */
export function useNextPage<Item>(
  list: RefObject<FlashListRef<Item> | null>,
  { horizontal, threshold, ask }: { horizontal: boolean; threshold: number; ask: () => void },
) {
  const hasAsked = useRef(false);
  const lastMoveAt = useRef(0);

  function onEndReached() {
    if (hasAsked.current && endOf(list.current, horizontal).canScroll) return;
    hasAsked.current = true;
    ask();
  }
  function onMove() {
    const isNewScroll = Date.now() - lastMoveAt.current > pauseMs;
    lastMoveAt.current = Date.now();
    if (!isNewScroll) return;
    hasAsked.current = false;
    if (endOf(list.current, horizontal).screensLeft <= threshold) onEndReached(); // the list itself tells it only once
  }
  // at the very end a browser scrolls no more, but still hears the wheel, the finger and the keys
  const moves = {
    onScroll: onMove,
    onScrollBeginDrag: onMove,
    onTouchMove: onMove,
    onWheel: onMove,
    onKeyDown: onMove,
  };
  return { onEndReached, onEndReachedThreshold: threshold, ...moves };
}

function endOf<Item>(list: FlashListRef<Item> | null, horizontal: boolean) {
  if (!list) return { canScroll: false, screensLeft: Infinity };
  const side = horizontal ? 'width' : 'height';
  const visible = list.getWindowSize()[side];
  const end = list.getFirstItemOffset() + list.getChildContainerDimensions()[side];
  return { canScroll: end > visible, screensLeft: (end - list.getAbsoluteLastScrollOffset()) / visible - 1 };
}
