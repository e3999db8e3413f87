import type { ScreenProps } from '@/navigation/registry';
import { CatalogDataType } from '@/state/enums';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import type { CatalogParams, CatalogTile } from '../screens';
import { CategoryItem, CategoryPage } from './CategoryPage';

/** The catalog by category. */
export default function CategoriesScreen({ route }: ScreenProps<CatalogParams['catCategories']>) {
  const { title, data } = route.params;
  return (
    <CategoryPage title={title}>
      <CategoriesList data={data} />
    </CategoryPage>
  );
}

export function CategoriesList({ data }: { data: CatalogTile[] }) {
  return data.map(({ title, type, onPress }) => {
    function open() {
      KivAnalytics.sendEvent(AnalyticsEventsEnum.catalogShopByCategory + title.toLowerCase());
      onPress();
    }
    return <CategoryItem key={title} text={title} isMarked={type === CatalogDataType.sales} onPress={open} />;
  });
}
