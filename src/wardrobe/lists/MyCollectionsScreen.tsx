import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { usePagedList } from '@/api/usePagedList';
import { getStyleCollections } from '@/api/userClothingItemsAPI';
import { strings } from '@/i18n/strings';
import { Heart } from '@/looks/Heart';
import type { ScreenProps } from '@/navigation/registry';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { PagedList } from '@/ui/PagedList';
import type { MyCollectionsParams } from '../screens';
import { CollectionItemCard } from './CollectionItemCard';
import { cardWidth, grid, ListCount, ListPage } from './ListPage';

const load = (offset: number, signal: AbortSignal) => getStyleCollections({ limit: 20, offset, signal });

/** "How to style": each garment of the closet with those that go with it. */
export default function MyCollectionsScreen({ route }: ScreenProps<MyCollectionsParams | undefined>) {
  const fromScreen = route.params?.fromScreen;
  const width = cardWidth(useWindowDimensions().width);
  const list = usePagedList(load);
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.myCollectionsView, { fromScreen }), [fromScreen]);
  useReloadWhenBack(list.reload);
  return (
    <ListPage title={strings.howToStyle} action={<Heart />}>
      <PagedList
        {...list}
        {...grid}
        rowGap={20}
        threshold={0.7}
        keyOf={({ item }) => item.image_id}
        renderItem={(collection) => <CollectionItemCard item={collection} width={width} />}
        header={<ListCount count={list.totalCount} one={strings.item} many={strings.items} />}
      />
    </ListPage>
  );
}

/** Reloads when the user comes back: garments may have changed on the screens above. */
function useReloadWhenBack(reload: () => unknown) {
  const isFocused = useIsFocused();
  const wasAway = useRef(false);
  const comeBack = useEffectEvent(() => void reload());
  useEffect(() => {
    if (isFocused && wasAway.current) comeBack();
    wasAway.current = !isFocused;
  }, [isFocused]);
}
