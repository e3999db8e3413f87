import { replaceByName } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { CameraFlowType } from '@/stylist/flows';

/** Opens the camera in the place of the screen in front. The garment on the photo gets outfits. */
export const photographForOutfits = () =>
  replaceByName(ScreenNames.cameraWithGallery, {
    flowType: CameraFlowType.styleCourse,
    onTakeImage: (photo) => replaceByName(ScreenNames.kivLoaderScreen, { photo }),
  });
