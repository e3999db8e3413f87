import { useMemo, useState } from 'react';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import type { CatalogParams } from '../screens';
import { useBrands } from '../useBrands';
import { CheckablePage } from './CheckablePage';
import { findTitles, listed, toggled } from './checking';
import { useChosenShops } from './useChosenShops';

/** Chooses the shops whose items the catalog shows. The search finds brands, too. */
export default function PartnersFilter({ route }: ScreenProps<CatalogParams['partnersFilter']>) {
  const isNewCatalog = route.params?.catalogV3;
  const { partners: allPartners } = useHandbooksContext();
  const { brands: allBrands } = useBrands();
  const { chosen, save } = useChosenShops(isNewCatalog);
  const [{ partners, brands }, choose] = useState(chosen);
  /** Brands that stay in the list without a search, checked or not. */
  const [kept, keep] = useState(brands);
  const [search, setSearch] = useState('');
  const sorted = useMemo(
    () => ({ partners: listed(allPartners), brands: listed(allBrands) }),
    [allPartners, allBrands],
  );

  function apply() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.CatalogFiltersShops);
    save({ partners, brands });
  }
  function clear() {
    const next = { partners: new Set<number>(), brands };
    if (isNewCatalog) save(next);
    else choose(next);
  }
  const shownBrands = search.trim()
    ? findTitles(sorted.brands, search)
    : sorted.brands.filter(({ brand_id }) => kept.has(brand_id));
  const isAnyChosen = partners.size + brands.size + chosen.partners.size + chosen.brands.size > 0;
  return (
    <CheckablePage
      title={strings.partnersFilter_title}
      placeholder={strings.partnersFilter_search}
      onSearch={(text) => {
        setSearch(text);
        keep(brands);
      }}
      entries={[
        ...findTitles(sorted.partners, search).map(({ partner_id, title }) => ({
          key: `shop ${partner_id}`,
          title,
          isChecked: partners.has(partner_id),
          toggle: () => choose((now) => ({ ...now, partners: toggled(now.partners, partner_id) })),
        })),
        ...shownBrands.map(({ brand_id, title }) => ({
          key: `brand ${brand_id}`,
          title,
          isChecked: brands.has(brand_id),
          toggle: () => choose((now) => ({ ...now, brands: toggled(now.brands, brand_id) })),
        })),
      ]}
      isLoading={allPartners.length === 0}
      onClear={partners.size > 0 ? clear : undefined}
      button={isNewCatalog ? strings.showResults : strings.partnersFilter_apply}
      onApply={isAnyChosen ? apply : undefined}
    />
  );
}
