import { updatePersistentFilters } from '@/state/actions';
import { useAppDispatch, useStore } from '@/state/hooks';

/** The catalog's three personal switches, which outlast a restart. */
export function useFilter() {
  const dispatch = useAppDispatch();
  const store = useStore();

  /** What isn't given stays as it is. */
  function updateFilters(filterColortype?: boolean, filterArchetype?: boolean, filterFigureType?: boolean) {
    const { filters } = store.getState();
    dispatch(
      updatePersistentFilters({
        ...filters,
        filterColortype: filterColortype ?? filters.filterColortype,
        filterArchetype: filterArchetype ?? filters.filterArchetype,
        filterFigureType: filterFigureType ?? filters.filterFigureType,
      }),
    );
  }

  /** Takes all switches away and gives the operation that puts them back. */
  function resetFiltersAndReturn() {
    const { filters } = store.getState();
    dispatch(updatePersistentFilters({}));
    return () => void dispatch(updatePersistentFilters(filters));
  }

  return { updateFilters, resetFiltersAndReturn };
}
