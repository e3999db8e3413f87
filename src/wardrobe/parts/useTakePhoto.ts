import { CreationFlow } from '@/api/userClothingItemsAPI';
import { strings } from '@/i18n/strings';
import {
  getCurrentRoute,
  navigateByName,
  navigationRef,
  rememberWayBack,
  replaceByName,
  useTypedNavigation,
} from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useExperiments } from '@/state/experiments';
import { createStorage } from '@/state/keyValue';
import { AsyncStorageKeys } from '@/state/storageKeys';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { AddItemFlow, type AddItemParams, ClothesDetectionErrors, SelectType } from '../addItem';
import { sendFlowEvent, setFlow } from '../addItemFlow';
import type { DetectionScreenParams } from '../screens';
import { useLikeItems } from './useLikeItems';
import { useOpenClotheDetectionErrorScreen } from '../useOpenClotheDetectionErrorScreen';
import { useSelectFromGallery } from '../useSelectFromGallery';

const maxPhotos = 10;
const passedInstructions = createStorage(AsyncStorageKeys.cameraInstructionsPassed);

/** Adds garments from photos: opens the camera or the user's photos, finds the garments, and lets the user choose. */
export function useTakePhoto(params: AddItemParams) {
  const { sourcePath = '', flow } = params;
  const navigation = useTypedNavigation();
  const { addingItemToCloset, wardrobeVideoInstruction } = useExperiments();
  const openErrorScreen = useOpenClotheDetectionErrorScreen();
  const likeItems = useLikeItems(params);
  const here = () => getCurrentRoute(navigation)?.name;
  const selectFromGallery = useSelectFromGallery({ selectionLimit: maxPhotos, flowType: flow ?? sourcePath });

  async function showInstructionsOnce() {
    if ((await passedInstructions.getItem().catch(() => null)) === 'true') return;
    void passedInstructions.setItem('true');
    navigateByName(ScreenNames.photoForWidget, {
      onContinue: () => navigationRef.goBack(),
      sourcePath: here(),
      goBackToMainCloset: addingItemToCloset.value,
    });
  }

  type Search = {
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
   * Finds the garments on the photos and keeps those that the user picks. Photos that couldn't be sent can be sent
   * again.
   */
  function findGarments(photos: string[], search: Search = {}) {
    const { way, goBack = rememberWayBack(), takeAgain, uploadDirectly, hideRetakeButton = true, onAdded } = search;
    const isOriginal = search.isOriginal ?? !uploadDirectly;
    const uploadData = photos.slice(0, maxPhotos).map((photo_url, index) => {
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
  }

  /** Opens the camera or the user's photos. `way` is an `AddItemFlow`, by default the current one. */
  const onTakePhoto = (way = flow ?? AddItemFlow.camera, onBackButtonPress?: () => void) => {
    const goBack = rememberWayBack();
    const takeAgain = () => onTakePhoto(way);
    const onTakeImages = (photos: string[]) => findGarments(photos, { way, goBack, takeAgain });
    const onTakeImage = (image: string, fromCamera: boolean) => {
      const search = (photo: string, isOriginal: boolean) =>
        findGarments([photo], { way, goBack, takeAgain, isOriginal, hideRetakeButton: !fromCamera });
      if (addingItemToCloset.value) return search(image, true);
      navigateByName(ScreenNames.fitImageForDezovUr, {
        image,
        fromScreen: here(),
        fromCamera,
        anotherServicesByPass: (photo) => search(photo, false),
      });
    };

    setFlow(way);
    sendFlowEvent(AnalyticsEventsEnum.wardrobeAddItemPhoto, { from: sourcePath });
    if (way === AddItemFlow.chooseFromPhotoLibrary) {
      void selectFromGallery({ onImageSelected: onTakeImage, onImagesSelected: onTakeImages });
      return;
    }
    navigateByName(ScreenNames.cameraWithGallery, {
      onBackButtonPress,
      flowType: flow ?? sourcePath,
      selectionLimit: maxPhotos,
      onTakeImages,
      onTakeImage,
    });
    if (!wardrobeVideoInstruction.value && flow !== AddItemFlow.textSearch) void showInstructionsOnce();
  };

  return { onTakePhoto, findGarments, likeItems, openErrorScreen };
}
