import { type RefObject, useEffect } from 'react';
import type { FlatList } from 'react-native';

/** What a browser's list begins with: the room below the newest message, and that message. */
const newer = 2;

/** Lists in a browser can't do it, and browsers do it by a rule of their own. */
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
