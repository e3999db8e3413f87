import { checkIsToday } from '@/general/time';
import { useAppSelector } from '@/state/hooks';
import { useParsedStorage } from '@/state/keyValue';
import { AsyncStorageKeys } from '@/state/storageKeys';

/** Whether the list of this filter was last refreshed on the day on which the backend last made outfits. */
export function useCheckIfLooksFetchDateMatchGenDate(filter: string): boolean {
  const [generated] = useParsedStorage<number>(AsyncStorageKeys.looksGeneratedDate);
  const refreshed = useAppSelector(({ lastGeneration }) => lastGeneration.lastGeneration?.[filter]);
  if (!generated) return true;
  const made = generated * 1000;
  return refreshed ? new Date(made).toDateString() === new Date(refreshed).toDateString() : checkIsToday(made);
}
