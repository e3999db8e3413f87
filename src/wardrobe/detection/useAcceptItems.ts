import type { UserClothingItem } from '@/api/records';
import { useTypedNavigation } from '@/navigation/navigate';
import { useExperiments } from '@/state/experiments';
import { useAIStylistV2Context } from '@/stylist/useAIStylistV2Context';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { sendFlowEvent, useAddItemFlow } from '../addItemFlow';
import type { DetectionScreenParams } from '../screens';

/** Passes on the garments that the user chose, and reports the steps to analytics. */
export function useAcceptItems({ feature, newFlow, sourcePath, uploadData, onButtonPress }: DetectionScreenParams) {
  const navigation = useTypedNavigation();
  const stylist = useAIStylistV2Context();
  const { addingItemToCloset } = useExperiments();
  const flow = useAddItemFlow().flow ?? newFlow;
  const report = feature === 'AI Stylist' ? stylist.sendFlowEvent : sendFlowEvent;

  /** A single garment needs no choice, but when it goes into the closet, the user sees a preview first. */
  const hasPreview =
    addingItemToCloset.value &&
    !['onboarding', 'webWidgetOnlineShops'].includes(sourcePath ?? '') &&
    uploadData[0]?.creation_flow === 'wardrobe';

  /** `way`: where the user began. Only the preview reports it. */
  const reportFound = (items_available: number, way = {}) =>
    report(AnalyticsEventsEnum.addItemPreviewView, { ...way, feature, items_available });
  const reportPreview = () => reportFound(1, { from: sourcePath, flow });

  async function accept(items: UserClothingItem[], isSelected: (item: UserClothingItem) => boolean) {
    const selected = items.filter(isSelected);
    const unselected = items.filter((item) => !isSelected(item));
    const amountOfItems = selected.length;
    report(AnalyticsEventsEnum.addItemPreviewDone, { feature, items_available: items.length, amountOfItems, flow });
    const end = onButtonPress({ selected, unselected }, navigation);
    report(AnalyticsEventsEnum.addItemToWardrobe, { amountOfItems, from: sourcePath, flow });
    await end;
  }
  return { accept, hasPreview, reportFound, reportPreview };
}
