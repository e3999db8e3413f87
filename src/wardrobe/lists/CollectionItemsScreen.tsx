import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { capitalize } from '@/general/capitalize';
import type { ScreenProps } from '@/navigation/registry';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { PagedList } from '@/ui/PagedList';
import type { CollectionItemsParams } from '../screens';
import { useCategoryName } from '../useGarmentName';
import { useGarments } from '../useGarments';
import { WardrobeItemCard } from '../WardrobeItemCard';
import { cardWidth, grid, ListPage } from './ListPage';

/** The garments of the closet that go with a certain one. */
export default function CollectionItemsScreen({ route }: ScreenProps<CollectionItemsParams>) {
  const { id, mlCategory = '', fromScreen } = route.params;
  const width = cardWidth(useWindowDimensions().width);
  const categoryName = useCategoryName();
  const matching = { is_liked: true, include_matching_item: true, matching_user_clothing_item_id: id };
  const list = useGarments(id ? matching : null);
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.collectionItemView, { fromScreen }), [fromScreen]);
  return (
    <ListPage title={categoryName(mlCategory) || capitalize(mlCategory)}>
      <PagedList
        {...list}
        {...grid}
        handsCardsOn
        rowGap={24}
        keyOf={({ image_id }) => image_id}
        renderItem={(shot) => <WardrobeItemCard item={shot} width={width} />}
      />
    </ListPage>
  );
}
