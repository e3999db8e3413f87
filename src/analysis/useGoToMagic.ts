import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { MagicServices } from './parts/magicServices';

/**
 * Returns a function that opens the selfie camera, for callers that have shown instructions of their own. `onContinue`
 * is called once the analysis is done; without it, the user returns to the first screen.
 */
export function useGoToMagic({ onContinue }: { onContinue?: () => void }) {
  const navigation = useTypedNavigation();
  return function goToMagic() {
    navigation.navigate(ScreenNames.styleTypeAnalysisScreen, {
      fromScreen: getCurrentRoute(navigation)?.name,
      isNewInstruction: true,
      serviceScript: [MagicServices.RenderLandmarks],
      serviceInterval: 6000,
      onContinue: () => (onContinue ? onContinue() : navigation.popToTop()),
    });
  };
}
