import { useAccountContext } from '@/api/AccountProvider';
import { useExperiments } from '@/state/experiments';
import { useHint } from '@/state/hint';
import { AsyncStorageKeys } from '@/state/storageKeys';
import { ModalType, ModalWrapper, useModal } from '@/ui/ModalProvider';
import { WardrobeChallengeSetupModal } from './WardrobeChallengeSetupModal';

/**
 * The invitation to the closet challenge, to be rendered over the screen. It shows until the user has set up a
 * challenge or closed the invitation for good. `isHeldBack`: something else is shown first.
 */
export function useWardrobeChallengeSetupModal(isHeldBack: boolean) {
  const { user_id, settings } = useAccountContext();
  const { wardrobeChallenge } = useExperiments();
  const { isDue, isClosed: challengeSkipped, close } = useHint(AsyncStorageKeys.challengeModalSkipped);
  const { modalVisible } = useModal(); // a sheet that the user has opened comes first
  const isInvited = wardrobeChallenge.value && Boolean(user_id) && !settings.wardrobe_challenge && isDue;
  const challengeModal = (
    <ModalWrapper
      visible={isInvited && !isHeldBack && !modalVisible}
      setVisible={() => {}}
      disableLayoutControl
      modal={{ modalType: ModalType.wardrobeChallengeSetupModal }}
    >
      <WardrobeChallengeSetupModal closeModal={close} />
    </ModalWrapper>
  );
  return { challengeModal, challengeSkipped };
}
