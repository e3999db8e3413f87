import { pickPhotos } from '@/device/photoPicker';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { showError } from '@/state/events';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { useModal } from '@/ui/ModalProvider';
import { sendFlowEvent } from './addItemFlow';
import { texts } from './parts/texts';

type Options = {
  /** How many photos can be chosen: one unless given. */
  selectionLimit?: number;
  /** The flow that the events name. */
  flowType?: string;
  /** Where the user began and for what, for the events: the page and the flow unless given. */
  from?: string;
  feature?: string;
  /** Reports the events; those of the wardrobe unless given. */
  sendFlowEvent?: typeof sendFlowEvent;
};

type Heard = {
  /** One photo. It never comes from the camera here. */
  onImageSelected: (photo: string, fromCamera: boolean) => void;
  /** Several photos. */
  onImagesSelected?: (photos: string[]) => void;
  onCancel?: () => void;
};

/** Gives the operation that lets the user choose photos of garments from their library. Who changes their mind stays. */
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
