import type { LooksList } from './useFetchLooks';
import { storedState } from '@/state/storedState';

/** The first pages of each list, by its look filter or "default": what shows at once at the next start. */
export const keptLooks = storedState<Record<string, LooksList>>('user_looks');

/** Changes one filter's list; those of the others stay as they are by then. */
export const setLooks = (filter: string, next: (now?: LooksList) => LooksList) =>
  keptLooks.change((all) => ({ ...all, [filter]: next(all?.[filter]) }));
