import { CreationFlow } from '@/api/userClothingItemsAPI';
import { strings } from '@/i18n/strings';
import { navigateByName, navigationRef, rememberWayBack, replaceByName } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { type AddItemParams, ClothesDetectionErrors, SelectType } from '../addItem';
import type { DetectionScreenParams } from '../screens';
import { useOpenClotheDetectionErrorScreen } from '../useOpenClotheDetectionErrorScreen';
import { closetPhotos } from './closetPhotos';
import { useLikeItems } from './useLikeItems';

/** The most photos that are searched for garments at once. */
export const maxPhotos = 10;

type GarmentSearch = {
  way?: string;
  /** Returns to the screen where the user began. By default, to the current one. */
  goBack?: () => void;
  takeAgain?: () => void;
  isOriginal?: boolean;
  /** True by default: only the camera can take a photo again. */
  hideRetakeButton?: boolean;
  /** The photos have public addresses, so they aren't uploaded. */
  uploadDirectly?: boolean;
  /** Called once the garments are in the closet. */
  onAdded?: () => void;
};

/**
 * Returns a function that finds the garments on photos and keeps those that the user picks. Photos that couldn't be sent
 * can be sent again.
 */
export function useFindGarments(params: AddItemParams) {
  const { sourcePath = '' } = params;
  const openErrorScreen = useOpenClotheDetectionErrorScreen();
  const likeItems = useLikeItems(params);

  return function findGarments(photos: string[], search: GarmentSearch = {}) {
    const { way, goBack = rememberWayBack(), takeAgain, uploadDirectly, hideRetakeButton = true, onAdded } = search;
    const isOriginal = search.isOriginal ?? !uploadDirectly;
    const sent = photos.slice(0, maxPhotos);
    if (!uploadDirectly) closetPhotos.keep(sent);
    const uploadData = sent.map((photo_url, index) => {
      return { photo_url, isOriginal, app_screen: 'wardrobe_v2', creation_flow: CreationFlow.wardrobe, index };
    });
    const screen: DetectionScreenParams = {
      uploadData,
      title: strings.addItemsWithCards_toAdd,
      buttonText: strings.addItemsWithCards_multiItemsButton,
      selectType: SelectType.select,
      feature: 'Wardrobe',
      sourcePath,
      newFlow: way,
      hideRetakeButton,
      uploadDirectly,
      async onButtonPress(choice) {
        closetPhotos.dropAnalyzed(); // the choice itself outlasts a restart
        if (await likeItems({ ...choice, likeItemsFlow: way, goBack })) onAdded?.();
      },
      onOpenErrorScreen(errorType, eventParams) {
        const isEmpty = errorType === ClothesDetectionErrors.noItemFound;
        const onTryAgain = () => {
          // the camera has closed by now, so the photo can't be taken again from there
          const again = { ...screen, hideRetakeButton: true };
          if (!isEmpty) return replaceByName(ScreenNames.userClothingItemsDetection, again);
          navigationRef.goBack();
          takeAgain?.();
        };
        goBack();
        openErrorScreen({ errorType, eventParams, pops: 0, onTryAgain });
      },
    };
    navigateByName(ScreenNames.userClothingItemsDetection, screen);
  };
}
