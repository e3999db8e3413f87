import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useRef } from 'react';

/** After this many milliseconds without a movement, the next one counts as a new scroll. */
const pauseMs = 150;

/**
 * Requests the next page when the end comes near, but only once per scroll, so that a fling doesn't fetch page after
 * page. A list that is too short to scroll requests pages until it fills its space.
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
    // the list itself reports its end only once
    if (endOf(list.current, horizontal).screensLeft <= threshold) onEndReached();
  }
  // at its very end a list in a browser has no more scroll events, but still those of the wheel, the finger and the
  // keys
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
