import { photographGarment } from '@/stylist/photographGarment';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { navigateByName } from '../navigate';
import { ScreenNames } from '../screenNames';
import type { LinkContext } from './linkOpeners';

/** Photographs a garment for the stylist's judgement, and asks what it is. */
export function takeStylistPhoto({ ifPSCompleted, MLCategoryGroups }: LinkContext) {
  const chooseCategory = (imageUri: string) =>
    navigateByName(ScreenNames.wardrobeChooseCategory, {
      data: MLCategoryGroups,
      onChange: (ml_category_group_id) => navigateByName(ScreenNames.analyzePhoto, { imageUri, ml_category_group_id }),
    });

  KivAnalytics.sendEvent(AnalyticsEventsEnum.AIStylistAddItemStart);
  ifPSCompleted(() => photographGarment({ onPhoto: chooseCategory }));
}
