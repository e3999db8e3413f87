import { useTypedNavigation } from '@/navigation/navigate';
import { useBackToCatalog } from '../grid/useBackToCatalog';
import { useCatalogContext } from '../useCatalogContext';
import { useMainFiltersControlsContext } from '../useMainFiltersControlsContext';

type Ids = ReadonlySet<number>;
export type ChosenShops = { partners: Ids; brands: Ids };

/**
 * The shops and brands that are chosen when their screens open, and the function that saves and closes. In the newer
 * catalog a choice takes effect at once, in the older one when the filters are applied.
 */
export function useChosenShops(isNewCatalog = false) {
  const { allFilters, setAllFilters } = useCatalogContext();
  const { allControls, setAllControls } = useMainFiltersControlsContext();
  const { goBack } = useTypedNavigation();
  const backToCatalog = useBackToCatalog();
  const chosen: ChosenShops = isNewCatalog
    ? { partners: new Set(allFilters.partner_ids), brands: new Set(allFilters.brand_ids) }
    : { partners: allControls.partnersControl, brands: allControls.brandsControl };

  function save({ partners, brands }: ChosenShops) {
    setAllControls({ partnersControl: partners, brandsControl: brands });
    if (!isNewCatalog) return goBack();
    setAllFilters({ partner_ids: [...partners], brand_ids: [...brands] });
    backToCatalog();
  }
  return { chosen, save };
}
