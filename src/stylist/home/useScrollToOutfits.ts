import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { useDelayed } from '@/general/timers';
import type { StylistParams } from '../screens';

/** Milliseconds in which blocks that load above the outfits may still move them. */
const settlingMs = 2000;

/**
 * Scrolls to the outfits as soon as they show, when a link leads there. Returns the `onLayout` handler for the
 * outfits.
 */
export function useScrollToOutfits(page: RefObject<ScrollView | null>, params: StylistParams['services']) {
  const top = useRef<number>(undefined);
  const isWanted = useRef(false);
  const settle = useDelayed(() => (isWanted.current = false), settlingMs);
  function scroll() {
    if (!isWanted.current || top.current === undefined) return;
    page.current?.scrollTo({ y: top.current });
    settle();
  }
  const follow = useEffectEvent(() => {
    isWanted.current = Boolean(params?.scrollToOutfits);
    scroll();
  });
  useEffect(() => follow(), [params]);

  return ({ nativeEvent }: LayoutChangeEvent) => {
    top.current = nativeEvent.layout.y;
    scroll();
  };
}
