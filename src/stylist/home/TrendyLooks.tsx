import { SmallClothingCard } from '@/catalog/SmallClothingCard';
import { useFetchCatalogData } from '@/catalog/useFetchCatalogData';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { CatalogType } from '@/state/enums';
import { CarouselWrapper } from '@/ui/controls/CarouselWrapper';
import { PagedList } from '@/ui/PagedList';
import { PreloadCatalog } from '@/ui/skeletons';

const inTrend = { is_in_trend: true };
const gap = 12;

/** Items of shops that are in trend. */
export function TrendyLooks() {
  const { navigate } = useTypedNavigation();
  const { items, state, loadMore } = useFetchCatalogData(CatalogType.trendyLooks, inTrend);
  const width = strings.inTrend.length > 10 ? 186 : 156; // the badge has to fit
  const title = strings.topTrendsForYou;
  if (state !== 'loading' && items.length === 0) return null;
  return (
    <CarouselWrapper
      headerText={title}
      onActionButtonPress={() =>
        navigate(ScreenNames.newCatalogFlatList, {
          title,
          filtersForExactCatalogType: inTrend,
          catalogType: CatalogType.trendyLooks,
        })
      }
    >
      <PagedList
        horizontal
        items={items}
        state={state}
        loadMore={loadMore}
        keyOf={({ clothing_item_id, title }) => clothing_item_id || title}
        renderItem={(item) => (
          <SmallClothingCard clothingItem={item} catalogType={CatalogType.basicHorizontal} width={width} isTrendyItem />
        )}
        gap={gap}
        inset={16}
        snapToInterval={width + gap}
        decelerationRate={0}
        loading={<PreloadCatalog width={140} />}
      />
    </CarouselWrapper>
  );
}
