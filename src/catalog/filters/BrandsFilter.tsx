import { useMemo, useState } from 'react';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import type { CatalogParams } from '../screens';
import { useBrands } from '../useBrands';
import { CheckablePage } from './CheckablePage';
import { findTitles, listed, toggled } from './checking';
import { useChosenShops } from './useChosenShops';

/** Chooses the brands that the catalog shows. */
export default function BrandsFilter({ route }: ScreenProps<CatalogParams['brandsFilter']>) {
  const isNewCatalog = route.params?.catalogV3;
  const { brands: all } = useBrands();
  const { chosen, save } = useChosenShops(isNewCatalog);
  const [brands, setBrands] = useState(chosen.brands);
  const [search, setSearch] = useState('');
  const sorted = useMemo(() => listed(all), [all]);

  function apply() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.CatalogFiltersDesigner);
    save({ ...chosen, brands });
  }
  const clear = () => (isNewCatalog ? save({ ...chosen, brands: new Set() }) : setBrands(new Set()));
  return (
    <CheckablePage
      title={strings.brandsFilter_title}
      placeholder={strings.brandsFilter_search}
      onSearch={setSearch}
      entries={findTitles(sorted, search).map(({ brand_id, title }) => ({
        key: String(brand_id),
        title,
        isChecked: brands.has(brand_id),
        toggle: () => setBrands((now) => toggled(now, brand_id)),
      }))}
      isLoading={all.length === 0}
      onClear={brands.size > 0 ? clear : undefined}
      button={isNewCatalog ? strings.showResults : strings.brandsFilter_apply}
      onApply={brands.size + chosen.brands.size > 0 ? apply : undefined}
    />
  );
}
