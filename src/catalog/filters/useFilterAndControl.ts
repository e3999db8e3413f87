import type { CatalogFilters } from '@/api/catalogAPI';
import { useCatalogContext } from '../useCatalogContext';
import { type FilterControls, useMainFiltersControlsContext } from '../useMainFiltersControlsContext';

/** Copies the catalog's filters into the screens that edit them, and back once the user applies them. */
export function useFilterAndControl() {
  const { allFilters, setAllFilters } = useCatalogContext();
  const { allControls, setAllControls } = useMainFiltersControlsContext();
  return {
    setAllFiltersToControls: () => setAllControls(toControls(allFilters)),
    setAllControlsToFilters: () => setAllFilters(toFilters(allControls)),
  };
}

const toControls = ({ brand_ids, partner_ids, price_tiers, plus_size, age }: CatalogFilters): FilterControls => ({
  brandsControl: new Set(brand_ids),
  partnersControl: new Set(partner_ids),
  priceRangeControl: new Set(price_tiers),
  plusSizeControl: plus_size ?? false,
  ageControl: age ?? null,
});

const toFilters = (controls: FilterControls): CatalogFilters => ({
  brand_ids: [...controls.brandsControl],
  partner_ids: [...controls.partnersControl],
  price_tiers: [...controls.priceRangeControl],
  plus_size: controls.plusSizeControl,
  age: controls.ageControl,
});
