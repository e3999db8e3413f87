import { View } from 'react-native';
import type { ClothingItem } from '@/api/records';
import { CatalogType } from '@/state/enums';
import { press, shown } from '@/ui/gallery/shown';
import { ClothingSmallCardsHorizontalList } from './ClothingSmallCardsHorizontalList';
import { HorizontalSameItems } from './HorizontalCatalogItems';
import { CatalogIsEmpty } from './parts/CatalogIsEmpty';
import { ClothesPlaceholder } from './parts/ClothesPlaceholder';
import { SmallClothingCard } from './SmallClothingCard';

const coat = {
  clothing_item_id: -1,
  brand: { title: 'Nord & Sons' },
  images: [],
  clothing_subcategory_id: 1,
  old_price: 120,
  local_old_price: 120,
  local_price: 89.5,
  local_price_currency_id: 2,
  look_gen_available: true,
} as unknown as ClothingItem;

/** An item of a shop, and the placeholders for lists without items. */
export const shopItems = [
  shown('SmallClothingCard', {
    reduced: <SmallClothingCard clothingItem={coat} onPress={press} isTrendyItem />,
    'in a row': <SmallClothingCard clothingItem={coat} onPress={press} width={156} />,
    'to be added to the closet': (
      <SmallClothingCard clothingItem={coat} onPress={press} catalogType={CatalogType.addToWardrobe} />
    ),
    'only looked at': <SmallClothingCard clothingItem={coat} disablePress />,
  }),
  shown('ClothingSmallCardsHorizontalList', {
    'in trend': <ClothingSmallCardsHorizontalList filtersForExactCatalogType={{ is_in_trend: true }} />,
    'none found': <ClothingSmallCardsHorizontalList filtersForExactCatalogType={{ clothing_category_id: -1 }} />,
  }),
  shown('HorizontalSameItems', {
    'as one of a shop': (
      <View style={{ padding: 16 }}>
        <HorizontalSameItems similar_item_id={1001} />
      </View>
    ),
  }),
  shown('ClothesPlaceholder', { plain: <ClothesPlaceholder /> }),
  shown('CatalogIsEmpty', {
    'nothing found': <CatalogIsEmpty />,
    failed: <CatalogIsEmpty failed />,
    favorites: <CatalogIsEmpty favoriteMode />,
  }),
];
