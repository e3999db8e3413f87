import { getCurrentRoute, navigateByName, navigationRef, replaceByName } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import type { CameraWithGalleryParams, PhotoForWidgetParams } from './screens';

type Photographing = Omit<PhotoForWidgetParams, 'onContinue'> & {
  camera?: Partial<CameraWithGalleryParams>;
  /** Called with the address of the resized photo, once the user has accepted it. */
  onPhoto: (photo: string) => void;
};

/**
 * Lets the user photograph a garment: opens the instruction, then the camera or the user's photos, then shows the
 * photo once more.
 */
export function photographGarment({ camera, onPhoto, ...instruction }: Photographing) {
  const onTakeImage = (image: string, fromCamera: boolean) =>
    navigateByName(ScreenNames.fitImageForDezovUr, {
      image,
      fromScreen: instruction.sourcePath ?? getCurrentRoute(navigationRef)?.name,
      fromCamera,
      anotherServicesByPass: onPhoto,
    });
  const onContinue = () => replaceByName(ScreenNames.cameraWithGallery, { ...camera, onTakeImage });
  navigateByName(ScreenNames.photoForWidget, { ...instruction, onContinue });
}
