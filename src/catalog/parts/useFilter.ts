import { updatePersistentFilters } from '@/state/actions';
import { useAppDispatch, useStore } from '@/state/hooks';

/** The catalog's three personal switches. They outlast a restart, but no list follows them yet. */
export function useFilter() {
  const dispatch = useAppDispatch();
  const store = useStore();

  /** Switches that aren't given stay as they are. */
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

  /** Clears the switches. Returns a function that puts them back. */
  function resetFiltersAndReturn() {
    const { filters } = store.getState();
    dispatch(updatePersistentFilters({}));
    return () => void dispatch(updatePersistentFilters(filters));
  }

  return { updateFilters, resetFiltersAndReturn };
}
