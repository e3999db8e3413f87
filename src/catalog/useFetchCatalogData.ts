import { useMemo, useState } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { type CatalogFilters, fetchClothing } from '@/api/catalogAPI';
import { credentials } from '@/api/credentials';
import type { ClothingItem } from '@/api/records';
import { type LoadPage, usePagedList } from '@/api/usePagedList';
import { liked } from '@/looks/favorites';
import type { CatalogType } from '@/state/enums';
import { useStyleFormulaContext } from '@/styleformula/useStyleFormulaContext';
import { filtersFor } from './parts/kinds';
import { useCatalogContext } from './useCatalogContext';

type Question = { catalogType: CatalogType; filters: CatalogFilters };
type Failure = { message: string };

/**
 * The items of one kind of catalog list, for `PagedList`. They reload when the user's filters, style formula or
 * profile change; only the newest request counts. `filters` are the list's own.
 *
 *     const { error, attempt, ...list } = useFetchCatalogData(CatalogType.similarItem, { similar_item_id });
 *     <ErrorBox errorText={error} random={attempt} />
 */
export function useFetchCatalogData(catalogType: CatalogType, filters: CatalogFilters = {}) {
  const [failure, setFailure] = useState<Failure>();
  const question = useQuestion(catalogType, filters);
  const load = useMemo(() => pagesOf(JSON.parse(question), setFailure), [question]);
  return { ...usePagedList(load), error: failure?.message, attempt: failure };
}

/** Everything that the reply depends on, as JSON. The backend also uses the profile. */
function useQuestion(catalogType: CatalogType, own: CatalogFilters): string {
  const { allFilters, styleFormulaSwitcher } = useCatalogContext();
  const { isStyleFormulaActive, styleFilters } = useStyleFormulaContext();
  const {
    filters: profile,
    sf_color,
    sf_print,
    sf_fabric,
    sf_shape,
    color_type_id,
    archetype_id,
  } = useAccountContext();
  const common = { allFilters, styleFormulaSwitcher, isStyleFormulaActive, wardrobe: styleFilters.wardrobe };
  return JSON.stringify({
    catalogType,
    filters: filtersFor(catalogType, own, common),
    user: [profile, sf_color, sf_print, sf_fabric, sf_shape, color_type_id, archetype_id],
  });
}

/** The first request asks for twenty items. The later ones ask for as many as the first reply had. */
function pagesOf({ catalogType, filters }: Question, onFailure: (failure: Failure) => void): LoadPage<ClothingItem> {
  const start = { page: 0, limit: 20, fetched: [] as ClothingItem[] };
  let reached = start;
  return async (known, signal) => {
    if (!credentials.userId) return null; // signed out: the screen is closing
    const { page, limit, fetched } = known === 0 ? start : reached;
    const gone = filters.is_liked ? countTakenBack(fetched) : 0;
    const reply = await fetchClothing({ offset: page, gone, limit, filters, catalogType, signal });
    if (signal.aborted) return null;
    if (reply.status === 'fail') {
      onFailure(reply);
      return null;
    }
    const { items } = reply;
    reached = { page: page + 1, limit: page === 0 ? items.length || limit : limit, fetched: [...fetched, ...items] };
    return { ...reply, totalCount: reply.totalCount && reply.totalCount + gone };
  };
}

/** The number of favorites that the user has removed since they were loaded. */
function countTakenBack(items: ClothingItem[]) {
  const { clothes } = liked.get();
  return clothes.size > 0 ? items.filter(({ clothing_item_id }) => !clothes.has(clothing_item_id)).length : 0;
}
