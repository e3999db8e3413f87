import { navigateByName } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useExperiments } from '@/state/experiments';
import { ModalType, useModal } from '@/ui/ModalProvider';
import type { AddItemParams } from './addItem';
import { AddingItemToClosetModal } from './add/AddingItemToClosetModal';

/** Gives the one way to add a garment, for all places that offer it: a sheet with the choices, or a page of its own. */
export function useWardrobeAddItemWithVideoInstruction() {
  const { addingItemToCloset } = useExperiments();
  const { setupModal } = useModal();

  return (params: AddItemParams = {}) => {
    if (!addingItemToCloset.value) return navigateByName(ScreenNames.wardrobeAddItemV2, params);
    if (params.sourcePath === 'live_activity') navigateByName(ScreenNames.wardrobeMain);
    setupModal({ element: <AddingItemToClosetModal params={params} />, modalType: ModalType.addingItemToCloset });
  };
}
