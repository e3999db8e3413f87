import { useEffect, useMemo } from 'react';
import { api } from '@/api/api';
import { readStat } from '@/api/garmentRecords';
import { bodyOrNull } from '@/api/httpClient';
import { latest } from '@/api/latest';
import type { WardrobeStat } from '@/api/records';
import { sharedState, useShared } from '@/state/sharedState';
import { userTimer } from '@/state/userTimer';

type Held = { data?: WardrobeStat; isFetching: boolean; isAsked: boolean };

/** For congratulations that show no progress. */
export const noStat: WardrobeStat = {
  current_counts: {},
  target_counts: {},
  can_generate_looks: false,
  wardrobe_look_was_generated: false,
};

const stat = sharedState<Held>({ isFetching: false, isAsked: false });
const requests = latest();
const nextTry = userTimer();
const retryMs = 10_000;

/**
 * Requests the counts of garments. Resolves to the newest ones, or to null after a failure: then the last known counts
 * stay, and it tries again later.
 */
export async function refreshStat(): Promise<WardrobeStat | null> {
  nextTry.stop();
  const turn = requests.start();
  stat.set((now) => ({ ...now, isFetching: true, isAsked: true }));
  const data = readStat(await bodyOrNull(api.get('wardrobe_v2/stat', { isSentOnce: true })));
  if (!turn.isCurrent()) return data;
  stat.set((now) => ({ ...now, data: data ?? now.data, isFetching: false }));
  if (!data) nextTry.start(refreshStat, retryMs);
  return data;
}

/** The counts if they are known already. It doesn't request them. */
export const useKnownStat = () => extractStatData(useShared(stat).data);

/** The number of garments in the closet. The first component that uses this hook requests it. */
export function useWardrobeStat() {
  const { data, isFetching, isAsked } = useShared(stat);
  useEffect(() => {
    if (!isAsked) void refreshStat();
  }, [isAsked]);
  return useMemo(
    () => ({ statData: data, isStatDataFetching: isFetching || !isAsked, ...extractStatData(data) }),
    [data, isFetching, isAsked],
  );
}

/**
 * Counts against targets. Only tops and bottoms bring the user closer to outfits, and only up to their targets:
 * `itemStatCount` of `maxItemStatCount`. `allItemsCount` counts every garment.
 */
export function extractStatData(stat: Partial<WardrobeStat> | null | undefined) {
  const { current_counts: counts = {}, target_counts: targets } = stat ?? {};
  const towards = (group: string) => Math.min(counts[group] ?? 0, targets?.[group] ?? Infinity);
  const topItems = counts['1'] ?? 0;
  const bottomItems = counts['2'] ?? 0;
  const topTargetCounts = targets?.['1'] || 4;
  const bottomTargetItems = targets?.['2'] || 3;
  return {
    itemStatCount: towards('1') + towards('2'),
    maxItemStatCount: sum(targets ?? {}) || 10,
    isEnoughItems: topItems >= topTargetCounts && bottomItems >= bottomTargetItems,
    allItemsCount: sum(counts),
    topItems,
    bottomItems,
    topTargetCounts,
    bottomTargetItems,
  };
}

const sum = (counts: Record<string, number>) => Object.values(counts).reduce((all, count) => all + count, 0);
