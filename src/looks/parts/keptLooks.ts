import { useState } from 'react';
import type { LooksQuery } from '@/api/looksAPI';
import { useShared } from '@/state/sharedState';
import { storedState } from '@/state/storedState';
import { type LooksList, nothing } from './looksPages';

/** The first pages of each list, by its look filter or "default". They show at once at the next start. */
export const keptLooks = storedState<Record<string, LooksList>>('user_looks');

/** Changes the stored list of one filter, and leaves the others as they are by then. */
const setLooks = (filter: string, next: (now?: LooksList) => LooksList) =>
  keptLooks.change((all) => ({ ...all, [filter]: next(all?.[filter]) }));

/**
 * The key under which the phone stores a list: its look filter. A list that shows only a part of its filter's outfits
 * isn't stored, because it would replace the whole list.
 */
function keyOf({ look_filter = 'default' as never, ...query }: LooksQuery): string | undefined {
  const { limit, offset, successful_only, looks_per_look_style, ...narrowing } = query;
  const isNarrowed = Object.values(narrowing).some((value) => (Array.isArray(value) ? value.length > 0 : value));
  return isNarrowed ? undefined : look_filter;
}

/**
 * The list for `question`. With storage it is the stored list of its filter, shared by all components that show it.
 * Otherwise it belongs to the component, and the phone only stores a copy of its first page.
 */
export function useKeptList(question: string, query: LooksQuery, withStorage: boolean) {
  const key = keyOf(query);
  const isShared = withStorage && key !== undefined;
  const kept = useShared(keptLooks, (all) => (isShared ? all?.[key] : undefined));
  const [own, setOwn] = useState({ question, list: nothing });
  return {
    list: (isShared ? kept : own.question === question && own.list) || nothing,
    begin(first: LooksList) {
      setOwn({ question, list: first });
      if (key) void setLooks(key, () => first);
    },
    change(next: (now?: LooksList) => LooksList) {
      if (isShared) void setLooks(key, next);
      else setOwn(({ list }) => ({ question, list: next(list) }));
    },
  };
}
