import { generateLookByShot } from '@/api/looksAPI';
import type { Shot } from '@/api/records';
import { CreationFlow, setShotLikes, userClothingItemsAPI } from '@/api/userClothingItemsAPI';
import { crashReports } from '@/device/crashReports';
import { resizePhoto } from '@/device/resizePhoto';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, navigateByName, replaceByName, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { showError, updateClothesMatch } from '@/state/events';
import { useAIStylistV2Context } from '@/stylist/useAIStylistV2Context';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { ClothesDetectionErrors, SelectType } from './addItem';
import type { DetectedChoice, DetectionScreenParams } from './screens';
import { useOpenClotheDetectionErrorScreen } from './useOpenClotheDetectionErrorScreen';

interface Check {
  /** A photo on the phone, or the address of a product's picture. */
  imageUrl: string;
  /** The chat takes the result itself; else it shows on a page of its own. */
  fromChat?: boolean;
  shopTitle?: string;
  /** The web shop's own name for the picture, and who marks it there with the result. */
  imageId?: string;
  webViewShowResults?: (imageId: string, shot: Shot) => Promise<void>;
  onShotReady?: (shot: Shot) => void;
}

/** Gives the check of one garment on a picture: the user picks it, it is judged, and outfits are made with it. */
export function useRecognizeItems() {
  const { sendFlowAndSectionEvent } = useAIStylistV2Context();
  const openErrorScreen = useOpenClotheDetectionErrorScreen();
  const navigation = useTypedNavigation();

  return async ({ imageUrl, fromChat = false, shopTitle = '', ...check }: Check) => {
    const photo_url = await resizePhoto(imageUrl).catch(() => null);
    if (!photo_url) return showError(strings.addItemsWithCards_resizeError);
    if (fromChat) sendFlowAndSectionEvent(AnalyticsEventsEnum.AIStylistCategoryView);
    else sendFlowAndSectionEvent(AnalyticsEventsEnum.AIStylistMatchDone, { shopping_type: 'online', store: shopTitle });

    const params: DetectionScreenParams = {
      sourcePath: ScreenNames.webWidgetOnlineShops,
      uploadData: [
        {
          photo_url,
          app_screen: fromChat ? 'ai_stylist' : 'webview',
          creation_flow: fromChat ? CreationFlow.chat : CreationFlow.matchCheck,
          index: 0,
        },
      ],
      title: strings.selectItemToProceed,
      buttonText: strings.continueUppercase,
      selectType: SelectType.radio,
      feature: 'AI Stylist',
      onButtonPress: finish,
      onOpenErrorScreen(errorType, eventParams) {
        const onTryAgain = () => {
          if (errorType !== ClothesDetectionErrors.connectionError) return navigation.goBack();
          replaceByName(ScreenNames.userClothingItemsDetection, params);
        };
        openErrorScreen({ errorType, eventParams, pops: 1, onTryAgain });
      },
    };
    navigateByName(ScreenNames.userClothingItemsDetection, params);

    async function finish({ selected: [chosen], unselected }: DetectedChoice, screen: typeof navigation) {
      void dropItems(unselected.map(({ image_id }) => image_id));
      const shot = await userClothingItemsAPI.getUserShotByClothingItemId({
        clothing_item_id: chosen.image_id,
        with_style_formula: true,
      });
      if (!shot) return showError(strings.badConnection2);
      await generateLookByShot(shot.image_id);
      check.onShotReady?.(shot);
      updateClothesMatch();
      if (fromChat) return screen.pop(2); // the camera, too
      if (check.imageId) void check.webViewShowResults?.(check.imageId, shot).catch(() => {});
      screen.replace(ScreenNames.matchResult, { shot, fromScreen: getCurrentRoute(screen)?.name });
    }
  };
}

/** The garments that the user passed over leave no trace. */
const dropItems = (unselected: number[]) =>
  setShotLikes({ selected: [], unselected }).catch((error: unknown) =>
    crashReports.message('Error liking shots (AI Stylist)', { error: String(error), unselected }),
  );
