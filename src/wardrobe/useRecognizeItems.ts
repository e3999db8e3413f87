import type { User } from '@/api/api';
import { thisUser } from '@/api/credentials';
import { beginLooksWithShot } from '@/api/looksAPI';
import type { Shot } from '@/api/records';
import { reportFailure } from '@/api/reportFailure';
import { CreationFlow, setShotLikes, userClothingItemsAPI } from '@/api/userClothingItemsAPI';
import { resizePhoto } from '@/device/resizePhoto';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, navigationRef, rememberPlace } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { hideError, showError, updateClothesMatch } from '@/state/events';
import { useAIStylistV2Context } from '@/stylist/useAIStylistV2Context';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { chooseGarment } from './chooseGarment';

interface Check {
  /** A photo on the phone, or the address of a product's picture. */
  imageUrl: string;
  /** The chat shows the result itself. Otherwise it opens on a page of its own. */
  fromChat?: boolean;
  shopTitle?: string;
  /** The web shop's id of the picture, and the function that shows the result on that picture. */
  imageId?: string;
  webViewShowResults?: (imageId: string, shot: Shot) => Promise<void>;
  onShotReady?: (shot: Shot) => void;
}

/**
 * Returns a function that checks one garment on a picture: the user picks it, it is judged, and outfits are made with
 * it.
 */
export function useRecognizeItems() {
  const { sendFlowAndSectionEvent } = useAIStylistV2Context();

  return async ({ imageUrl, fromChat = false, shopTitle = '', ...check }: Check) => {
    const isStillHere = rememberPlace();
    const photo_url = await resizePhoto(imageUrl).catch(() => null);
    if (!isStillHere()) return;
    if (!photo_url) return showError(strings.addItemsWithCards_resizeError);
    if (fromChat) sendFlowAndSectionEvent(AnalyticsEventsEnum.AIStylistCategoryView);
    else sendFlowAndSectionEvent(AnalyticsEventsEnum.AIStylistMatchDone, { shopping_type: 'online', store: shopTitle });

    chooseGarment({
      photo_url,
      app_screen: fromChat ? 'ai_stylist' : 'webview',
      creation_flow: fromChat ? CreationFlow.chat : CreationFlow.matchCheck,
      sourcePath: ScreenNames.webWidgetOnlineShops,
      takeAgain: () => navigationRef.goBack(),
      async onChosen({ image_id }, others, screen) {
        const user = thisUser();
        hideError();
        const shot = await userClothingItemsAPI.getUserShotByClothingItemId({
          clothing_item_id: image_id,
          with_style_formula: true,
        });
        if (shot) await beginLooksWithShot(shot.image_id, user);
        if (!screen.isFocused()) return; // users who have gone back don't want the result
        if (!shot) return showError(strings.badConnection2);
        void dropItems(others, user); // not earlier: after a failure the user may choose one of them
        check.onShotReady?.(shot);
        updateClothesMatch();
        if (fromChat) return screen.pop(2); // closes the camera, too
        if (check.imageId) void check.webViewShowResults?.(check.imageId, shot).catch(() => {});
        screen.replace(ScreenNames.matchResult, { shot, fromScreen: getCurrentRoute(screen)?.name });
      },
    });
  };
}

/** Deletes the garments that the user didn't pick. */
const dropItems = (unselected: number[], user: User) =>
  setShotLikes({ selected: [], unselected }, user).catch((error: unknown) =>
    reportFailure('Error liking shots (AI Stylist)', error, { unselected }),
  );
