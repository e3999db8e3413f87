import { navigateByName } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useExperiments } from '@/state/experiments';
import { afterStart, latePart } from '@/ui/latePart';
import { ModalType, useModal } from '@/ui/ModalProvider';
import type { AddItemParams } from './addItem';

const AddingItemToClosetModal = afterStart(
  latePart(async () => (await import('./add/AddingItemToClosetModal')).AddingItemToClosetModal),
);

/** Returns the function that every button for adding a garment calls. It opens a sheet with the choices, or a page. */
export function useWardrobeAddItemWithVideoInstruction() {
  const { addingItemToCloset } = useExperiments();
  const { setupModal } = useModal();

  return (params: AddItemParams = {}) => {
    if (!addingItemToCloset.value) return navigateByName(ScreenNames.wardrobeAddItemV2, params);
    if (params.sourcePath === 'live_activity') navigateByName(ScreenNames.wardrobeMain);
    setupModal({ element: <AddingItemToClosetModal params={params} />, modalType: ModalType.addingItemToCloset });
  };
}
