import { act } from '@testing-library/react-native';
import { renderApp } from 'testing/renderApp';
import { CatalogType } from '@/state/enums';
import { setAllFilters } from '../filterState';
import { CatalogV3 } from './CatalogV3';

const [coats, sneakers, boots] = [22, 31, 33];

test('in a list about shoes a choice of coats changes nothing, and one of boots narrows it', async () => {
  const filters = { clothing_subcategory_ids: [boots, sneakers] };
  const app = await renderApp(
    <CatalogV3 catalogType={CatalogType.lookItemReplace} filtersForExactCatalogType={filters} />,
    { replies: { 'GET v2/clothing_items': { items: [] } } },
  );
  const lastAsked = async (chosen: number) => {
    await act(async () => setAllFilters({ clothing_subcategory_ids: [chosen] }));
    return Number(app.backend.paramsOf('GET v2/clothing_items').at(-1)?.['clothing_subcategory_ids[]']);
  };
  expect([await lastAsked(coats), await lastAsked(boots)]).toEqual([sneakers, boots]);
});
