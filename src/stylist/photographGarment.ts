import { getCurrentRoute, navigateByName, navigationRef, replaceByName } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import type { CameraWithGalleryParams, PhotoForWidgetParams } from './screens';

type Photographing = Omit<PhotoForWidgetParams, 'onContinue'> & {
  camera?: Partial<CameraWithGalleryParams>;
  /** Hears the address of the photo, made smaller, once the user likes it. */
  onPhoto: (photo: string) => void;
};

/** Has the user photograph a garment: the instruction, the camera or their photos, and a second look. */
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
