import { ChangeStyleTypeModal } from '@/styleformula/ChangeStyleTypeModal';
import { NavBarEdit } from '@/ui/controls/NavBarEdit';
import { ModalType, useModal } from '@/ui/ModalProvider';

/** The pencil in the header of the pages about the style type. It offers ways to change the type. */
export function EditStyleType() {
  const { setupModal } = useModal();
  const offerWays = () => setupModal({ element: <ChangeStyleTypeModal />, modalType: ModalType.changeStyleType });
  return <NavBarEdit onPress={offerWays} />;
}
