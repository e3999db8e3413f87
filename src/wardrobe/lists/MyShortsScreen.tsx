import { useWindowDimensions } from 'react-native';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { PagedList } from '@/ui/PagedList';
import { ShotItemCard } from '../ShotItemCard';
import type { MyShotsParams } from '../screens';
import { useGarments } from '../useGarments';
import { cardWidth, grid, ListCount, ListPage } from './ListPage';

/** Everything that the user has photographed, in the closet or not. */
export default function MyShortsScreen({ route }: ScreenProps<MyShotsParams | undefined>) {
  const { title = strings.shotsScreen_title, filters = {}, frontendFilter, ...card } = route.params ?? {};
  const width = cardWidth(useWindowDimensions().width);
  const list = useGarments({ is_liked: filters.is_liked, item_origin: filters.item_origin || undefined });
  const items = frontendFilter ? list.items.filter(frontendFilter) : list.items;
  const hidden = list.items.length - items.length;
  return (
    <ListPage title={title}>
      <PagedList
        {...list}
        {...grid}
        items={items}
        rowGap={20}
        threshold={1.5}
        keyOf={({ image_id }) => image_id}
        renderItem={(shot) => <ShotItemCard item={shot} width={width} preventDeletingOnLeave {...card} />}
        header={
          <ListCount
            count={list.totalCount && list.totalCount - hidden}
            one={strings.shotsScreen_item}
            many={strings.shotsScreen_items}
          />
        }
      />
    </ListPage>
  );
}
