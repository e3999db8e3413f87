import { pickPhotos } from '@/device/photoPicker';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { showError } from '@/state/events';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { useModal } from '@/ui/ModalProvider';
import { sendFlowEvent } from './addItemFlow';
import { texts } from './parts/texts';

type Options = {
  /** How many photos can be chosen. By default one. */
  selectionLimit?: number;
  /** The flow that events name. */
  flowType?: string;
  /** Where the user began and for what, for events. By default the current page and the flow. */
  from?: string;
  feature?: string;
  /** Reports the events. By default as events of the wardrobe. */
  sendFlowEvent?: typeof sendFlowEvent;
};

type Heard = {
  /** Called with one photo. `fromCamera` is always false here. */
  onImageSelected: (photo: string, fromCamera: boolean) => void;
  /** Called with several photos. */
  onImagesSelected?: (photos: string[]) => void;
  onCancel?: () => void;
};

/**
 * Returns a function that lets the user choose photos of garments from their library. Users who cancel stay on the
 * page.
 */
export function useSelectFromGallery({
  selectionLimit = 1,
  flowType,
  feature = flowType ?? 'default',
  ...options
}: Options) {
  const navigation = useTypedNavigation();
  const { setModalVisible } = useModal();
  const report = options.sendFlowEvent ?? sendFlowEvent;

  return async function selectFromGallery({ onImageSelected, onImagesSelected, onCancel }: Heard) {
    const from = getCurrentRoute(navigation)?.name;
    report(AnalyticsEventsEnum.wardrobeAddItemGalleryView, { from: options.from ?? from, flow: flowType });
    try {
      const photos = await pickPhotos(selectionLimit);
      if (!photos) return onCancel?.();
      const [first, ...others] = photos.map(({ uri }) => uri).filter(Boolean);
      if (!first || (others.length > 0 && !onImagesSelected)) showError(texts.tryAnotherPhoto);
      else {
        if (others.length > 0) onImagesSelected?.([first, ...others]);
        else onImageSelected(first, false);
        setModalVisible(false);
      }
      const amountOfItems = photos.length;
      report(AnalyticsEventsEnum.addItemGalleryDone, { from, feature, amountOfItems });
    } catch {
      showError(texts.pickerFailed);
    }
  };
}
