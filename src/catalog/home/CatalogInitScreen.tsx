import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { CatalogFilters } from '@/api/catalogAPI';
import { clearPictureMemory } from '@/device/pictureMemory';
import { strings } from '@/i18n/strings';
import { CatalogType } from '@/state/enums';
import CategoriesScreen, { CategoriesList } from '../categories/CategoriesScreen';
import { CategoryPage } from '../categories/CategoryPage';
import SubcategoriesScreen from '../categories/SubcategoriesScreen';
import CatalogListScreen from '../list/CatalogListScreen';
import { useFilter } from '../parts/useFilter';
import { useCatalogContext } from '../useCatalogContext';
import { useCatalogData } from '../useCatalogData';
import { CatalogCardsScreen } from './CatalogCardsScreen';

interface Props {
  /** The route of the screen around it. */
  route: { key: string; name: string };
  catalogType: CatalogType;
  filtersForExactCatalogType?: CatalogFilters;
  title?: string;
  /** Without it the catalog's home has no back button. */
  onBack?: () => void;
}

/** The catalog's first page: a list, categories to choose from, or the catalog's home, depending on `catalogType`. */
export function CatalogInitScreen({ route, catalogType, filtersForExactCatalogType, ...props }: Props) {
  const { categories, subcategories } = useCatalogData(catalogType, filtersForExactCatalogType);
  usePersonalFilters(catalogType);
  useFocusEffect(clearPictureMemory);

  const title = props.title ?? strings.catalog_myShop;
  switch (catalogType) {
    case CatalogType.similarItem:
    case CatalogType.colortypeService:
    case CatalogType.cosmeticsByColortype:
    case CatalogType.linkingCatalog:
    case CatalogType.wardrobeItem:
      return <CatalogListScreen route={{ ...route, params: { title, catalogType, filtersForExactCatalogType } }} />;
    case CatalogType.miniCatalogColorType:
      return (
        <CategoryPage
          title={strings.catalogByColorType_colorTypePalette}
          color={`#${filtersForExactCatalogType?.color_target ?? 'fff'}`}
        >
          <CategoriesList data={categories} />
        </CategoryPage>
      );
    case CatalogType.lookItemReplace: {
      const [first] = subcategories;
      const category = categories.find((each) => first && each.clothing_category_id === first.clothing_category_id);
      return (
        <SubcategoriesScreen
          route={{ ...route, params: { title: category?.title ?? strings.catalog_myShop, data: subcategories } }}
        />
      );
    }
    case CatalogType.personalStyleMyShop:
    case CatalogType.addToWardrobe:
      return <CategoriesScreen route={{ ...route, params: { title, data: categories } }} />;
    case CatalogType.willItSuitMe:
    case CatalogType.getInspired: {
      const data = categories.filter(({ look_gen_available }) => look_gen_available !== false);
      return <CategoriesScreen route={{ ...route, params: { title: strings.catalog_myShop, data } }} />;
    }
    default:
      return <CatalogCardsScreen data={categories} onBack={props.onBack} />;
  }
}

/** Sets the personal switches when the user comes for things that suit them. */
function usePersonalFilters(catalogType: CatalogType) {
  const { updatePersonalFilters } = useCatalogContext();
  const { updateFilters } = useFilter();
  const follow = useEffectEvent(() => {
    if (catalogType === CatalogType.personalStyleMyShop) updatePersonalFilters(true, true);
    if (catalogType !== CatalogType.cosmeticsByColortype) return;
    updatePersonalFilters(true, false);
    updateFilters(undefined, undefined, false);
  });
  useEffect(() => follow(), [catalogType]);
}
