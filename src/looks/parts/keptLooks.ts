import { useState } from 'react';
import type { LooksQuery } from '@/api/looksAPI';
import { useShared } from '@/state/sharedState';
import { storedState } from '@/state/storedState';
import { type LooksList, nothing } from './looksPages';

/** The first pages of each list, by its look filter or "default": what shows at once at the next start. */
export const keptLooks = storedState<Record<string, LooksList>>('user_looks');

/** Changes one filter's list; those of the others stay as they are by then. */
const setLooks = (filter: string, next: (now?: LooksList) => LooksList) =>
  keptLooks.change((all) => ({ ...all, [filter]: next(all?.[filter]) }));

/**
 * Under which name the phone keeps a list: its look filter. A list that shows only a part of what its filter gives is
 * not kept, or it would stand in for the whole.
 */
function keyOf({ look_filter = 'default' as never, ...query }: LooksQuery): string | undefined {
  const { limit, offset, successful_only, looks_per_look_style, ...narrowing } = query;
  const isNarrowed = Object.values(narrowing).some((value) => (Array.isArray(value) ? value.length > 0 : value));
  return isNarrowed ? undefined : look_filter;
}

/**
 * The list that answers `question`. With storage it is the one that the phone keeps of its filter, for all components that
 * show it; else it is the component's own, and the phone keeps a copy of its first page.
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
