import { sharedState, useShared } from '@/state/sharedState';

/** What the filter screens show as chosen. It takes effect once the user applies it. */
export type FilterControls = {
  brandsControl: ReadonlySet<number>;
  partnersControl: ReadonlySet<number>;
  /** Indexes of the price tiers, 0 to 3. */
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

/** Merges the given controls into the current ones. */
const setAllControls = (patch: Partial<FilterControls>) => controls.set((now) => ({ ...now, ...patch }));

export const useMainFiltersControlsContext = () => ({ allControls: useShared(controls), setAllControls });
