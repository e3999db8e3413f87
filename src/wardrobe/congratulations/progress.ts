import type { WardrobeStat } from '@/api/records';

/** How many garments count towards the first outfits. Undefined while the closet holds neither tops nor bottoms. */
export function countTowards({ current_counts: counts, target_counts: targets }: WardrobeStat) {
  if (!counts['1'] && !counts['2']) return undefined;
  const counted = (group: string) => Math.min(counts[group] ?? 0, targets[group] || 5);
  return counted('1') + counted('2');
}

export const totalTarget = (stat: WardrobeStat | undefined) =>
  Object.values(stat?.target_counts ?? {}).reduce((sum, target) => sum + target, 0) || 10;
