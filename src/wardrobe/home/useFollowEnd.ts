import { useCallback, useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';

/** For a page that a link can open at its end: scrolls there, and again as rows load, until the user scrolls. */
export function useFollowEnd(params: { scrollTo?: 'bottom' } | undefined) {
  const page = useRef<ScrollView>(null);
  const isFollowing = useRef(false);
  const follow = useCallback(() => {
    if (isFollowing.current) page.current?.scrollToEnd();
  }, []);
  const stop = useCallback(() => {
    isFollowing.current = false;
  }, []);
  useEffect(() => {
    isFollowing.current = params?.scrollTo === 'bottom';
    follow();
  }, [params, follow]);
  return { ref: page, onContentSizeChange: follow, onTouchStart: stop, onWheel: stop };
}
