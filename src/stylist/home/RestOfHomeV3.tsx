import { useAdoptionSuggestionsBanners } from '@/chat/useAdoptionSuggestionsBanners';
import { strings } from '@/i18n/strings';
import { useExperiments } from '@/state/experiments';
import { AdviceOnItemBlock } from '../AdviceOnItemBlock';
import { ChatSuggestionHorizontalList } from './ChatSuggestionHorizontalList';
import { OutfitsOfStyle } from './OutfitsOfStyle';
import type { RestOfHomeProps } from './RestOfHome';
import { TrendyLooks } from './TrendyLooks';

/** What the home screen shows below the outfits of the day. */
export function RestOfHomeV3({ onOutfitsLayout }: RestOfHomeProps) {
  const { trends } = useExperiments();
  const { banner } = useAdoptionSuggestionsBanners();
  return (
    <>
      {banner}
      <AdviceOnItemBlock />
      <ChatSuggestionHorizontalList title={strings.chatWithAIStylist} />
      <OutfitsOfStyle title={strings.allMyOutfits} onLayout={onOutfitsLayout} />
      {trends.value && <TrendyLooks />}
    </>
  );
}
