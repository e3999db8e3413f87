import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { checkHasDaysPassed } from '@/general/time';
import { useTypedNavigation } from '@/navigation/navigate';
import { useExperiments } from '@/state/experiments';
import { AsyncStorageKeys } from '@/state/storageKeys';
import { ModalType, useModal } from '@/ui/ModalProvider';

const delayMs = 500;
const matchesMoved = {
  load: () => import('./MatchesMovedModal'),
  storageKey: AsyncStorageKeys.matchesMovedModalShown,
  description: { modalType: ModalType.matchesMovedModal, modalHeight: 600 },
};

/**
 * The prompts that the home screen shows when the user comes to it: the news of the season, and that the check of a
 * garment has moved. Each counts as shown only once the user has seen it.
 */
export function useHomePrompts() {
  const { updateSeasonModal, matchesMovedModal, newMainScreenV4 } = useExperiments();
  const { time_created, user_id } = useAccountContext();
  const { promptOnce, setUpdateSeasonModalVisible } = useModal();
  const { isFocused: isStillHere } = useTypedNavigation();
  const isFocused = useIsFocused();
  const isKnown = Boolean(user_id);

  const tell = useEffectEvent(() => {
    if (updateSeasonModal.value && checkHasDaysPassed(time_created, 2)) setUpdateSeasonModalVisible(delayMs);
    if (!matchesMovedModal.value || newMainScreenV4.value) return; // the newest home screen never had the check
    promptOnce({ ...matchesMoved, isNeeded: isStillHere }, delayMs);
  });
  useEffect(() => {
    if (isFocused && isKnown) tell();
  }, [isFocused, isKnown]);
}
