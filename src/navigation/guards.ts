import { useAccountContext } from '@/api/AccountProvider';
import { fetchClothingItem } from '@/api/catalogAPI';
import { looksAPI } from '@/api/looksAPI';
import { showDialog } from '@/device/dialog';
import { strings } from '@/i18n/strings';
import { getCurrentRoute, navigationRef, rememberPlace, rememberWayBack, useTypedNavigation } from './navigate';
import { ScreenNames } from './screenNames';

/** For what needs the user's color type and style type. Users without them are offered the selfie instead. */
export function usePSCompleted() {
  const { archetype_id, color_type_id } = useAccountContext();
  const navigation = useTypedNavigation();
  const isPSCompleted = Boolean(archetype_id && color_type_id);

  /** Opens the selfie, which finds out the types and leads back here. */
  const takeSelfie = () =>
    navigation.navigate(ScreenNames.takePhotoInstructionNew, {
      onContinue: rememberWayBack(),
      fromScreen: getCurrentRoute(navigation)?.name,
    });
  function ifPSCompleted(action: () => void) {
    if (isPSCompleted) return action();
    showDialog(strings.alertHead, undefined, [
      { text: strings.cancel, style: 'cancel' },
      { text: strings.continue, onPress: takeSelfie },
    ]);
  }
  return { isPSCompleted, takeSelfie, ifPSCompleted };
}

/**
 * For screens that show the personal style. Users without one take the selfie first, and get to the screen afterwards.
 */
export function usePersonalStyle() {
  const { accuracy } = useAccountContext();
  const navigation = useTypedNavigation();

  function navigateToRouteIfPSPassed(onContinue: () => void) {
    if (accuracy.personal_style) return onContinue();
    navigation.navigate(ScreenNames.takePhotoInstructionNew, {
      onContinue,
      fromScreen: getCurrentRoute(navigation)?.name,
    });
  }
  return { navigateToRouteIfPSPassed };
}

export function useClothingItem() {
  const navigation = useTypedNavigation();

  /**
   * Opens a catalog item's page. Does nothing if there is no such item, or if the user has left the screen meanwhile.
   */
  async function openClothingItem(id: number) {
    const isStillHere = rememberPlace();
    const clothingItem = await fetchClothingItem({ id });
    if (!clothingItem?.clothing_item_id || !isStillHere()) return;
    navigation.navigate(ScreenNames.clothingCard, { clothingItem, fromScreen: getCurrentRoute(navigation)?.name });
  }
  return { openClothingItem };
}

/** Opens a look's page. Does nothing if there is no such look, or if the user has left the screen meanwhile. */
export async function openLook(lookId: number) {
  const isStillHere = rememberPlace();
  const look = await looksAPI.getLook({ lookId });
  if (look?.look_id && isStillHere()) navigationRef.navigate(ScreenNames.lookView, { look, title: look.title });
}
