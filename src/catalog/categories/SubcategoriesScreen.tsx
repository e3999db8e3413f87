import type { ScreenProps } from '@/navigation/registry';
import type { SubcatCategoriesParams } from '../screens';
import { CategoryItem, CategoryPage } from './CategoryPage';

/** The subcategories of one category, after an entry for the whole category. */
export default function SubcategoriesScreen({ route }: ScreenProps<SubcatCategoriesParams>) {
  const { title, heading, data, catalogType } = route.params;
  return (
    <CategoryPage title={title} heading={heading}>
      {data.map((row) => (
        <CategoryItem key={row.title} text={row.title} onPress={() => row.onPress(catalogType)} />
      ))}
    </CategoryPage>
  );
}
