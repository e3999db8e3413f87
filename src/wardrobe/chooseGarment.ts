import type { UserClothingItem } from '@/api/records';
import type { DetectionUpload } from '@/api/userClothingItemsAPI';
import { strings } from '@/i18n/strings';
import { navigateByName, replaceByName, type useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { ClothesDetectionErrors, SelectType } from './addItem';
import type { DetectionScreenParams } from './screens';
import { openErrorScreen } from './useOpenClotheDetectionErrorScreen';

type Search = Omit<DetectionUpload, 'index'> &
  Pick<DetectionScreenParams, 'sourcePath'> & {
    /** Called with the chosen garment, the ids of the others, and the navigation of the page, which stays open. */
    onChosen: (
      garment: UserClothingItem,
      others: number[],
      screen: ReturnType<typeof useTypedNavigation>,
    ) => void | Promise<void>;
    /** Called when the photo shows no garment and the user wants to take another one. */
    takeAgain: () => void;
  };

/**
 * Finds the garments on a photo and lets the user choose one. After a lost connection the same photo can be sent
 * again.
 */
export function chooseGarment({ sourcePath, onChosen, takeAgain, ...upload }: Search) {
  const params: DetectionScreenParams = {
    sourcePath,
    uploadData: [{ ...upload, index: 0 }],
    title: strings.selectItemToProceed,
    buttonText: strings.continueUppercase,
    selectType: SelectType.radio,
    feature: 'AI Stylist',
    onButtonPress: ({ selected: [garment], unselected }, screen) =>
      onChosen(
        garment,
        unselected.map(({ image_id }) => image_id),
        screen,
      ),
    onOpenErrorScreen(errorType, eventParams) {
      const isLine = errorType === ClothesDetectionErrors.connectionError;
      const searchAgain = () => replaceByName(ScreenNames.userClothingItemsDetection, params);
      openErrorScreen({ errorType, eventParams, pops: 1, onTryAgain: isLine ? searchAgain : takeAgain });
    },
  };
  navigateByName(ScreenNames.userClothingItemsDetection, params);
}
