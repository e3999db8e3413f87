import { thisUser } from '@/api/credentials';
import { beginLooksWithShot } from '@/api/looksAPI';
import type { UserClothingItem } from '@/api/records';
import { CreationFlow, setShotLikes, userClothingItemsAPI } from '@/api/userClothingItemsAPI';
import { usePSCompleted } from '@/navigation/guards';
import { getCurrentRoute, rememberWayBack, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { updateClothesMatch } from '@/state/events';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { chooseGarment } from '@/wardrobe/chooseGarment';
import { openErrorScreen } from '@/wardrobe/useOpenClotheDetectionErrorScreen';
import { CameraFlowType } from './flows';
import { photographGarment } from './photographGarment';
import { useAIStylistV2Context } from './useAIStylistV2Context';

/**
 * Returns a function that starts the check of a garment in a store: the user photographs it, picks it on the photo and
 * sees whether it suits them. From the result and from every step before it, the back button leads to where the user
 * began. `styleCourse`: the check is a step of the style course, and the result replaces the course's page.
 */
export function useInStoreShoppingPress({ styleCourse }: { styleCourse?: boolean } = {}) {
  const navigation = useTypedNavigation();
  const { sendFlowAndSectionEvent } = useAIStylistV2Context();
  const { ifPSCompleted } = usePSCompleted();
  const show = styleCourse ? navigation.replace : navigation.push;

  return function start() {
    const fromScreen = getCurrentRoute(navigation)?.name;
    const closeAll = rememberWayBack();
    ifPSCompleted(takePhoto);

    function takePhoto() {
      closeAll();
      photographGarment({ sourcePath: fromScreen, camera: { flowType: CameraFlowType.aiStylist }, onPhoto: search });
    }
    function search(photo_url: string) {
      sendFlowAndSectionEvent(AnalyticsEventsEnum.AIStylistCategoryView);
      chooseGarment({
        photo_url,
        app_screen: 'ai_stylist',
        creation_flow: CreationFlow.matchCheck,
        takeAgain: takePhoto,
        async onChosen(garment, others, screen) {
          const shot = await keepOnly(garment, others).catch(() => null);
          updateClothesMatch();
          if (!screen.isFocused()) return screen.pop(3); // the user has opened another screen, which stays
          closeAll();
          if (shot) show(ScreenNames.matchResult, { shot, fromScreen, styleCourse });
          else openErrorScreen({ pops: 0, onTryAgain: takePhoto, eventParams: {} });
        },
      });
    }
  };
}

/** Deletes the other garments, orders outfits with the chosen one, and resolves to it as the backend judges it. */
async function keepOnly({ image_id }: UserClothingItem, others: number[]) {
  const user = thisUser();
  if (others.length > 0) await setShotLikes({ selected: [], unselected: others }, user);
  const shot = await userClothingItemsAPI.getUserShotByClothingItemId({ clothing_item_id: image_id });
  if (shot) await beginLooksWithShot(shot.image_id, user);
  return shot;
}
