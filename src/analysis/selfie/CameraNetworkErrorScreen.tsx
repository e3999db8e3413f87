import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { FailurePage } from '@/ui/FailurePage';
import { LargeButton } from '@/ui/LargeButton';
import type { AnalysisParams } from '../screens';

/** Replaces a selfie camera whose photo couldn't be sent. `onRetry` decides how to try again. */
export default function CameraNetworkErrorScreen({ route }: ScreenProps<AnalysisParams['cameraNetworkError']>) {
  return (
    <FailurePage title={strings.cameraNetworkError_title} text={strings.cameraNetworkError_text}>
      <LargeButton
        text={strings.cameraNetworkError_button}
        textWeight="600"
        withReloadWhite
        iconBeforeTitle
        onPress={route.params.onRetry}
      />
    </FailurePage>
  );
}
