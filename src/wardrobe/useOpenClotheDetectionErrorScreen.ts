import { StackActions } from '@react-navigation/native';
import { navigateByName, navigationRef } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import type { DetectionErrorParams } from './screens';

type Options = DetectionErrorParams & {
  /** How many screens to close first. By default three: camera, preview and search. */
  pops?: number;
};

/** Returns a function that closes the screens of the search and says why no garments were found on the photos. */
export const useOpenClotheDetectionErrorScreen = () => openErrorScreen;

export function openErrorScreen({ pops = 3, ...params }: Options) {
  if (pops > 0 && navigationRef.isReady()) navigationRef.dispatch(StackActions.pop(pops));
  navigateByName(ScreenNames.clothesDetectionErrorScreen, params);
}
