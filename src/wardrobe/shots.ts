import { useLayoutEffect, useMemo } from 'react';
import { lateArrivals } from '@/api/outbox';
import type { Shot } from '@/api/records';
import { updateWardrobe } from '@/state/events';
import { sharedState, useShared } from '@/state/sharedState';

/** The user's garments by id, one copy for all screens: a change on one screen shows on all of them. */
const garments = sharedState<ReadonlyMap<number, Shot>>(new Map());
/** Records already taken from lists. Each is taken once, so a list that loads more pages doesn't undo later changes. */
const known = new WeakSet<Shot>();

/** Adds garments, or replaces their former copies. An empty list removes all. */
export function setShots(shots: readonly Shot[]) {
  if (shots.length === 0) return garments.reset();
  garments.set((now) => {
    const next = new Map(now);
    for (const shot of shots) next.set(shot.image_id, shot);
    return next;
  });
}

export function removeShot(shot: number | Shot) {
  garments.set((now) => {
    const next = new Map(now);
    const isRemoved = next.delete(typeof shot === 'number' ? shot : shot.image_id);
    return isRemoved ? next : now;
  });
}

/** For code outside of components. */
export const getShot = (id: number) => garments.get().get(id);

/** The user's garment that was made from this item of a shop. */
export const findShotOf = (clothingItemId: number) =>
  [...garments.get().values()].find(({ clothing_item }) => clothing_item?.clothing_item_id === clothingItemId);

/** Increases whenever garments are put into the closet. */
const additions = sharedState(0);

/** Call it when garments were put into the closet: lists load them when they are next seen. */
export function tellOfNewGarments() {
  additions.set((count) => count + 1);
  updateWardrobe();
}
export const useAdditions = () => useShared(additions);
lateArrivals.subscribe(tellOfNewGarments);

/** One garment. Changes of other garments don't render the component again. */
export const useShot = (id: number | undefined): Shot | undefined =>
  useShared(garments, (all) => (id === undefined ? undefined : all.get(id)));

/** All garments that the app has loaded so far. */
export function useShotsContext(): { shots: Shot[] } {
  const all = useShared(garments);
  return useMemo(() => ({ shots: [...all.values()] }), [all]);
}

/** True while none of the loaded garments is in the closet. */
export const useIsWardrobeEmpty = () => useShared(garments, isEmpty);

function isEmpty(all: ReadonlyMap<number, Shot>) {
  for (const { item } of all.values()) if (item.is_liked) return false;
  return true;
}

/** The newest copies of the garments that a list has fetched, without those deleted since. */
export function useSyncedShots(fetched: readonly Shot[]): Shot[];
export function useSyncedShots(fetched: readonly Shot[] | undefined): Shot[] | undefined;
export function useSyncedShots(fetched: readonly Shot[] | undefined) {
  const all = useShared(garments);
  useLayoutEffect(() => {
    const fresh = fetched?.filter((shot) => !known.has(shot)) ?? [];
    fresh.forEach((shot) => known.add(shot));
    if (fresh.length > 0) setShots(fresh);
  }, [fetched]);
  return useMemo(
    () =>
      fetched?.map((shot) => (known.has(shot) ? all.get(shot.image_id) : shot)).filter((shot) => shot !== undefined),
    [fetched, all],
  );
}
