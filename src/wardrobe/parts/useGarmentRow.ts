import { useCallback, useEffect, useState } from 'react';
import { latest } from '@/api/latest';
import type { Shot } from '@/api/records';
import { getUserShots, type ShotFilters } from '@/api/userClothingItemsAPI';
import { subscribeToWardrobeUpdate } from '@/state/events';
import { sharedState, useShared, whenUserChanges } from '@/state/sharedState';
import { useSyncedShots } from '../shots';

/** The last result for each set of filters: a row that opens again shows it at once. null: all requests have failed. */
const answers = sharedState<Record<string, Shot[] | null>>({});
const questions = new Map<string, ReturnType<typeof latest>>();
const nothing: Shot[] = [];

async function ask(question: string) {
  const guard = questions.get(question) ?? latest();
  questions.set(question, guard);
  const turn = guard.start();
  const filters = JSON.parse(question) as ShotFilters;
  const page = await getUserShots({ ...filters, limit: 10, offset: 0, signal: turn.signal }).catch(() => null);
  if (turn.isCurrent()) answers.set((all) => ({ ...all, [question]: page?.items ?? all[question] ?? null }));
}

/**
 * The newest ten garments, for a horizontal row. It follows all changes of the closet. When the filters change, the
 * former garments stay until the new ones have loaded.
 */
export function useGarmentRow(filters: ShotFilters) {
  const question = JSON.stringify(filters);
  const answer = useShared(answers, (all) => all[question]);
  const [shown, setShown] = useState(nothing);
  const found = answer === null ? nothing : answer;
  if (found && found !== shown) setShown(found);
  const items = useSyncedShots(shown);
  const refresh = useCallback(() => void ask(question), [question]);
  useEffect(() => {
    refresh();
    const subscription = subscribeToWardrobeUpdate(refresh);
    const forgetUser = whenUserChanges(refresh);
    return () => {
      subscription.unsubscribe();
      forgetUser();
    };
  }, [refresh]);
  return { items, isLoading: answer === undefined && items.length === 0, hasFailed: answer === null, refresh };
}
