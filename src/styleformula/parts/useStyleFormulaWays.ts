import { useAccountContext } from '@/api/AccountProvider';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';

/**
 * Returns functions that open the parts of the style formula. If the user's types aren't known yet, a selfie comes
 * first.
 */
export function useStyleFormulaWays() {
  const { archetype_id, color_type_id } = useAccountContext();
  const navigation = useTypedNavigation();
  const { navigate } = navigation;
  const fromHere = () => getCurrentRoute(navigation)?.name ?? '';

  function openType(screen: 'colortypeResult' | 'archetypeResult') {
    if (archetype_id && color_type_id) return navigate(screen);
    navigate(ScreenNames.takePhotoInstructionNew, { onContinue: () => navigate(screen), fromScreen: fromHere() });
  }

  return {
    openColorType: () => openType(ScreenNames.colortypeResult),
    openStyleType: () => openType(ScreenNames.archetypeResult),
    openBodyType: () => navigate(ScreenNames.figureAndFit, { isElevateMode: false, fromScreen: fromHere() }),
  };
}
