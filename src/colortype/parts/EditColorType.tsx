import { ChangeColorTypeModal } from '@/styleformula/ChangeColorTypeModal';
import { NavBarEdit } from '@/ui/controls/NavBarEdit';
import { ModalType, useModal } from '@/ui/ModalProvider';

/** The pencil in the header of the pages about the color type. It offers ways to change the type. */
export function EditColorType() {
  const { setupModal } = useModal();
  const offerWays = () => setupModal({ element: <ChangeColorTypeModal />, modalType: ModalType.changeColorType });
  return <NavBarEdit onPress={offerWays} />;
}
