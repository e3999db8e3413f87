import { sharedState, useShared } from '@/state/sharedState';

/** What the filter screens show as chosen. It counts only once the user applies it. */
export type FilterControls = {
  brandsControl: ReadonlySet<number>;
  partnersControl: ReadonlySet<number>;
  /** Places of the price tiers, 0 to 3. */
  priceRangeControl: ReadonlySet<number>;
  plusSizeControl: boolean;
  /** The average age of an age group. */
  ageControl: number | null;
};

const controls = sharedState<FilterControls>({
  brandsControl: new Set(),
  partnersControl: new Set(),
  priceRangeControl: new Set(),
  plusSizeControl: false,
  ageControl: null,
});

/** Lays the given controls over those that are there. */
const setAllControls = (patch: Partial<FilterControls>) => controls.set((now) => ({ ...now, ...patch }));

export const useMainFiltersControlsContext = () => ({ allControls: useShared(controls), setAllControls });
