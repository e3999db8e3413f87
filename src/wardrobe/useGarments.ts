import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import type { Shot } from '@/api/records';
import { usePagedList } from '@/api/usePagedList';
import { getUserShots, type ShotFilters } from '@/api/userClothingItemsAPI';
import { getShot, useAdditions, useSyncedShots } from './shots';

/** The first page is small to load quickly, the others are so large that a fast scroll doesn't reach their end. */
const firstPage = 20;
const laterPages = 60;

/**
 * The user's garments, page by page, each in its newest state. Requests nothing if `filters` is null. New garments
 * show when the list is next seen.
 */
export function useGarments(filters: ShotFilters | null) {
  const question = filters && JSON.stringify(filters);
  const fetched = useRef<Shot[]>([]);
  const load = useCallback(
    async (offset: number, signal: AbortSignal) => {
      const known = offset ? fetched.current : [];
      // the backend's list no longer has the garments that the user has deleted since
      const gone = known.filter(({ image_id }) => !getShot(image_id)).length;
      const asked = JSON.parse(question ?? '{}') as ShotFilters;
      const limit = offset ? laterPages : firstPage;
      const page = await getUserShots({ ...asked, limit, offset: offset - gone, signal });
      if (!signal.aborted) fetched.current = [...known, ...page.items];
      return { items: page.items, totalCount: page.totalCount + gone };
    },
    [question],
  );
  const list = usePagedList(question ? load : null);
  const items = useSyncedShots(list.items);
  useReloadWhenAdded(list.reload);

  const deleted = list.items.length - items.length;
  return { ...list, items, totalCount: list.totalCount === undefined ? undefined : list.totalCount - deleted };
}

function useReloadWhenAdded(reload: () => unknown) {
  const additions = useAdditions();
  const isFocused = useIsFocused();
  const shown = useRef(additions);
  const catchUp = useEffectEvent(() => {
    if (shown.current === additions) return;
    shown.current = additions;
    void reload();
  });
  useEffect(() => {
    if (isFocused) catchUp();
  }, [isFocused, additions]);
}
