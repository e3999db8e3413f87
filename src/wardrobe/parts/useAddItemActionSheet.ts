import { showDialog } from '@/device/dialog';
import { strings } from '@/i18n/strings';
import { navigateByName } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { CatalogType } from '@/state/enums';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import type { AddItemParams } from '../addItem';
import { useTakePhoto } from './useTakePhoto';

/**
 * Returns a function that asks whether the new garment is in a shop or at home. Only older pages of the closet ask
 * this.
 */
export function useAddItemActionSheet(params: AddItemParams, onCancel?: () => void) {
  const { onTakePhoto } = useTakePhoto(params);

  function openCatalog() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.wardrobeAddItemCatalogView);
    const title = strings.addItemsActionSheet_dezovUr;
    navigateByName(ScreenNames.newCatalogFlatList, { catalogType: CatalogType.addToWardrobe, title });
  }
  return () => {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.wardrobeAddItemPhotoStart);
    showDialog(strings.addItemsActionSheet_title, undefined, [
      { text: strings.addItemsActionSheet_catalog, onPress: openCatalog },
      { text: strings.addItemsActionSheet_camera, onPress: () => onTakePhoto() },
      { text: strings.addItemsActionSheet_cancel, style: 'cancel', onPress: onCancel },
    ]);
  };
}
