import { thisUser } from '@/api/credentials';
import { addShot, patchShot } from '@/api/userClothingItemsAPI';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { showError, updateWardrobeLooks } from '@/state/events';
import { useWardrobeV2 } from '@/state/experiments';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { KivAmplitudeAnalyticsEventsEnum } from '@/telemetry/milestones';
import { ToastContent } from '@/ui/ToastContent';
import { useToastContext } from '@/ui/ToastProvider';
import { findShotOf, setShots, tellOfNewGarments } from '@/wardrobe/shots';
import type { PressedCard } from './usePressedCard';

/** Returns a function that puts an item of a shop into the user's closet. After a failure it only shows an error. */
export function useAddToCloset() {
  const { value: isSecondWardrobe } = useWardrobeV2();
  const { showToastWithComponent } = useToastContext();
  const navigation = useTypedNavigation();

  return async function add({ clothingItem, inWardrobe, setInWardrobe }: PressedCard) {
    const { clothing_item_id } = clothingItem;
    const own = findShotOf(clothing_item_id);
    const shotId = own?.image_id ?? clothingItem.shot_id;
    const isKept = own?.item.is_liked ?? inWardrobe; // a card loses its state when it is scrolled away
    const kept = { is_liked: true, app_screen: isSecondWardrobe ? 'wardrobe_v2' : undefined };
    const user = thisUser();
    const shot = shotId
      ? await patchShot(shotId, kept, user)
      : (await addShot({ clothing_item_id, ...kept }, user).catch(() => null))?.body;
    if (!user.isHere()) return;
    if (!shot) return showError(strings.unexpectedError);

    setShots([{ ...shot, clothing_item: clothingItem }]);
    setInWardrobe(shot.item.is_liked);
    KivAnalytics.sendEvent(AnalyticsEventsEnum.wardrobeAddItemCatalogSelected);
    updateWardrobeLooks();
    tellOfNewGarments();

    const isNew = !(shotId && isKept);
    const { slices_info, ml_category_group_id: item_type } = shot.item;
    if (isNew) {
      const from = getCurrentRoute(navigation)?.name;
      KivAnalytics.sendEvent(KivAmplitudeAnalyticsEventsEnum.add_item_to_wardrobe, { from, item_type });
    }
    const message = isNew ? strings.addedToWardrobe : strings.alreadyInWardrobe;
    showToastWithComponent({
      component: <ToastContent imageSource={slices_info[0]?.url} message={message} />,
      time: 1000,
      toastKey: `wardrobe_message_toast-${Math.random()}`,
    });
  };
}
