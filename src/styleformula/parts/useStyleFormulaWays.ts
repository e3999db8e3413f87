import { useAccountContext } from '@/api/AccountProvider';
import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';

/** Gives the operations that open what the style formula consists of. A type that isn't known yet begins with a selfie. */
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
