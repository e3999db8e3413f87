import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { getTaskFromServer } from '@/api/tasksAPI';
import { useCosmetics } from '@/catalog/useCosmetics';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { OneSignalSendTag, OneSignalTags } from '@/telemetry/pushTags';
import { useModal } from '@/ui/ModalProvider';
import { useWardrobeAddItemWithVideoInstruction } from '@/wardrobe/useWardrobeAddItemWithVideoInstruction';
import { useClothingItem, usePersonalStyle, usePSCompleted } from '../guards';
import type { LinkContext } from './linkOpeners';
import { linksForAll, linksForAnalyzed } from './linkTable';

/** Returns a function that opens what an app link's path asks for. Unknown paths do nothing. */
export function useParseUrlData() {
  const { archetype_id, color_type_id, favorite_ct_task_id, selectedColorTypeTask } = useAccountContext();
  const { partners, MLCategoryGroups } = useHandbooksContext();
  const { handleAllCosmeticsOpen } = useCosmetics(true);
  const { setModalVisible } = useModal();

  async function getEyeColor() {
    // a link that starts the app comes before the analysis has loaded
    const loading = selectedColorTypeTask ?? (favorite_ct_task_id ? getTaskFromServer(favorite_ct_task_id) : null);
    const task = await Promise.resolve(loading).catch(() => null);
    return task?.ml_color_palette?.eyes?.base?.[0];
  }

  const context: LinkContext = {
    getEyeColor,
    partners,
    MLCategoryGroups,
    openMakeup: handleAllCosmeticsOpen,
    addItem: useWardrobeAddItemWithVideoInstruction(),
    ...usePersonalStyle(),
    ...usePSCompleted(),
    ...useClothingItem(),
  };
  const isAnalyzed = typeof archetype_id === 'number' && typeof color_type_id === 'number';
  const links = isAnalyzed ? [...linksForAll, ...linksForAnalyzed] : linksForAll;

  return function parseUrlData(path: string) {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.deeplinkOpen, { direct_to: path });
    OneSignalSendTag(OneSignalTags.deeplinkOpen, path);
    const [, open] = links.find(([matches]) => matches(path)) ?? [];
    if (!open) return;
    // a sheet would cover the screen that opens; closed first, as the link may open a sheet itself
    setModalVisible(false);
    open(path, context);
  };
}
