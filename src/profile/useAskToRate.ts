import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { useAppState } from '@/general/activity';
import { useTypedNavigation } from '@/navigation/navigate';
import { useExperiments } from '@/state/experiments';
import { AsyncStorageKeys } from '@/state/storageKeys';
import { ModalType, useModal } from '@/ui/ModalProvider';

const delayMs = 500;
const load = () => import('./rating/AskToRateModalContent');

/**
 * Asks for a rating of the app, once per phone. It waits until the user has a reason to like the app, is on this screen
 * and has no other sheet open; otherwise it tries again the next time they come to the screen.
 */
export function useAskToRate(hasReason: boolean) {
  const { promptOnce } = useModal();
  const { isFocused: isStillHere } = useTypedNavigation();
  const isFocused = useIsFocused();
  const isCentered = useExperiments().newAskRateModal.value;

  function ask() {
    if (!hasReason || !isFocused) return;
    promptOnce(
      {
        load,
        storageKey: AsyncStorageKeys.askToRateShown,
        description: {
          modalType: ModalType.askToRate,
          modalHeight: 600,
          disableLayoutControl: isCentered,
          styles: isCentered && { justifyContent: 'center' },
        },
        isNeeded: () => isStillHere() && AppState.currentState !== 'background',
      },
      delayMs,
    );
  }
  const askNow = useEffectEvent(ask);
  useEffect(() => askNow(), [hasReason, isFocused]);
  useAppState((state) => state === 'active' && ask());
}
