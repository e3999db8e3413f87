import {
  getCurrentRoute,
  navigateByName,
  navigationRef,
  rememberWayBack,
  useTypedNavigation,
} from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useExperiments } from '@/state/experiments';
import { createStorage } from '@/state/keyValue';
import { AsyncStorageKeys } from '@/state/storageKeys';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { AddItemFlow, type AddItemParams } from '../addItem';
import { sendFlowEvent, setFlow } from '../addItemFlow';
import { garmentPhoto } from '../garmentPhoto';
import { useSelectFromGallery } from '../useSelectFromGallery';
import { maxPhotos, useFindGarments } from './useFindGarments';

const passedInstructions = createStorage(AsyncStorageKeys.cameraInstructionsPassed);

/** Adds garments from photos: opens the camera or the user's photos, finds the garments, and lets the user choose. */
export function useTakePhoto(params: AddItemParams) {
  const { sourcePath = '', flow } = params;
  const navigation = useTypedNavigation();
  const { addingItemToCloset, wardrobeVideoInstruction } = useExperiments();
  const findGarments = useFindGarments(params);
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

  /** Opens the camera or the user's photos. `way` is an `AddItemFlow`, by default the current one. */
  const onTakePhoto = (way = flow ?? AddItemFlow.camera, onBackButtonPress?: () => void) => {
    const goBack = rememberWayBack();
    const takeAgain = () => onTakePhoto(way);
    const onTakeImages = (photos: string[]) => findGarments(photos, { way, goBack, takeAgain });
    const onTakeImage = (image: string, fromCamera: boolean) => {
      function search(photo: string, isOriginal: boolean) {
        findGarments([photo], { way, goBack, takeAgain, isOriginal, hideRetakeButton: !fromCamera });
        garmentPhoto.drop([image]); // from now on it waits with those for the closet
      }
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

  return { onTakePhoto };
}
