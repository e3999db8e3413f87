import { type RefObject, useEffect } from 'react';
import type { FlatList } from 'react-native';

/** The first two children of the list in browsers: the space below the newest message, and that message. */
const newer = 2;

/**
 * Does the same in browsers. Lists have no such feature there, and the browsers' own scroll anchoring follows other
 * rules.
 */
export function useKeptPosition(isKept: boolean, list: RefObject<Pick<FlatList, 'getScrollableNode'> | null>) {
  useEffect(() => {
    const scroller = list.current?.getScrollableNode() as unknown as HTMLElement | undefined;
    const content = scroller?.firstElementChild;
    const older = content?.children[newer] as HTMLElement | undefined;
    if (!isKept || !scroller || !content || !older) return;
    let place = older.offsetTop;
    const observer = new ResizeObserver(() => {
      if (older.isConnected) scroller.scrollTop += older.offsetTop - place;
      place = older.offsetTop;
    });
    observer.observe(content);
    scroller.style.setProperty('overflow-anchor', 'none');
    return () => {
      observer.disconnect();
      scroller.style.removeProperty('overflow-anchor');
    };
  }, [isKept, list]);
  return {};
}
