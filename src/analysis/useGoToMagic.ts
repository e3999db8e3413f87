import { getCurrentRoute, useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { MagicServices } from './parts/magicServices';

/**
 * Gives the operation that opens the selfie camera after instructions of the caller's own. `onContinue` takes over once
 * the analysis is done; without it the user returns to the first screen.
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
