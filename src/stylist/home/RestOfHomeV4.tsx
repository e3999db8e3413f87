import { useAdoptionSuggestionsBanners } from '@/chat/useAdoptionSuggestionsBanners';
import { strings } from '@/i18n/strings';
import { useExperiments } from '@/state/experiments';
import { CatalogHorizontalList } from '../CatalogHorizontalList';
import { AdviceOnItemBanner } from './AdviceOnItemBanner';
import { ChatSuggestionHorizontalList } from './ChatSuggestionHorizontalList';
import { OutfitsOfStyle } from './OutfitsOfStyle';
import type { RestOfHomeProps } from './RestOfHome';
import { TrendyLooks } from './TrendyLooks';

/** What the newest home screen shows below the style formula. */
export function RestOfHomeV4({ onOutfitsLayout }: RestOfHomeProps) {
  const { matchesOnMainForOldUsers, trends } = useExperiments();
  const { outfitsBanner } = useAdoptionSuggestionsBanners();
  return (
    <>
      <OutfitsOfStyle title={strings.myOutfitsHeader} withStyleFormula onLayout={onOutfitsLayout} />
      <ChatSuggestionHorizontalList title={strings.chatWithAIStylist} />
      <CatalogHorizontalList
        title={strings.shopYourStyle}
        withCategories
        header={matchesOnMainForOldUsers.value && <AdviceOnItemBanner />}
      />
      {outfitsBanner}
      {trends.value && <TrendyLooks />}
    </>
  );
}
