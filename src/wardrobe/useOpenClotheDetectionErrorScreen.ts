import { StackActions } from '@react-navigation/native';
import { navigateByName, navigationRef } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import type { DetectionErrorParams } from './screens';

type Options = DetectionErrorParams & {
  /** How many screens go first: camera, second look and search unless given. */
  pops?: number;
};

/** Gives the operation that says why no garments came of the photos, in place of the screens that led there. */
export const useOpenClotheDetectionErrorScreen = () => openErrorScreen;

export function openErrorScreen({ pops = 3, ...params }: Options) {
  if (pops > 0 && navigationRef.isReady()) navigationRef.dispatch(StackActions.pop(pops));
  navigateByName(ScreenNames.clothesDetectionErrorScreen, params);
}
