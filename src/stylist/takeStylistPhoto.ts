import type { MLCategoryGroup } from '@/api/handbooks';
import { navigateByName } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { photographGarment } from './photographGarment';

type Context = {
  ifPSCompleted: (action: () => void) => void;
  MLCategoryGroups: MLCategoryGroup[];
};

/** Lets the user photograph a garment and say what it is. The stylist then judges it. */
export function takeStylistPhoto({ ifPSCompleted, MLCategoryGroups }: Context) {
  const chooseCategory = (imageUri: string) =>
    navigateByName(ScreenNames.wardrobeChooseCategory, {
      data: MLCategoryGroups,
      onChange: (ml_category_group_id) => navigateByName(ScreenNames.analyzePhoto, { imageUri, ml_category_group_id }),
    });

  KivAnalytics.sendEvent(AnalyticsEventsEnum.AIStylistAddItemStart);
  ifPSCompleted(() => photographGarment({ onPhoto: chooseCategory }));
}
