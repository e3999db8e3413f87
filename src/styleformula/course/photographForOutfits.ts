import { replaceByName } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { CameraFlowType } from '@/stylist/flows';

/** Replaces the screen in front with the camera. The garment in the photo gets outfits. */
export const photographForOutfits = () =>
  replaceByName(ScreenNames.cameraWithGallery, {
    flowType: CameraFlowType.styleCourse,
    onTakeImage: (photo) => replaceByName(ScreenNames.kivLoaderScreen, { photo }),
  });
