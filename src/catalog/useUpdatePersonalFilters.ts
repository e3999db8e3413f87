import { updatePersistentFilters } from '@/state/actions';
import { useAppDispatch, useStore } from '@/state/hooks';

/** Gives the operation that has the catalog show what suits the user's color type and style type, or everything. */
export function useUpdatePersonalFilters() {
  const dispatch = useAppDispatch();
  const store = useStore();
  return (filterColortype: boolean, filterArchetype: boolean) =>
    void dispatch(updatePersistentFilters({ ...store.getState().filters, filterColortype, filterArchetype }));
}
