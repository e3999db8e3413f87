import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { getCurrentRoute, navigateByName, navigationRef, replaceByName } from '../navigate';
import { ScreenNames } from '../screenNames';
import type { LinkContext } from './linkOpeners';

/**
 * Photographs a garment for the stylist's judgement: instruction, camera, framing, category, analysis. Each screen calls
 * the next step when the user goes on.
 */
export function takeStylistPhoto({ ifPSCompleted, MLCategoryGroups }: LinkContext) {
  const openCamera = () => replaceByName(ScreenNames.cameraWithGallery, { onTakeImage });

  const onTakeImage = (image: string, fromCamera: boolean) =>
    navigateByName(ScreenNames.fitImageForDezovUr, {
      image,
      fromScreen: getCurrentRoute(navigationRef)?.name,
      fromCamera,
      anotherServicesByPass: chooseCategory,
    });

  const chooseCategory = (imageUri: string) =>
    navigateByName(ScreenNames.wardrobeChooseCategory, {
      data: MLCategoryGroups,
      onChange: (ml_category_group_id: number) =>
        navigateByName(ScreenNames.analyzePhoto, { imageUri, ml_category_group_id }),
    });

  KivAnalytics.sendEvent(AnalyticsEventsEnum.AIStylistAddItemStart);
  ifPSCompleted(() => navigateByName(ScreenNames.photoForWidget, { onContinue: openCamera }));
}
