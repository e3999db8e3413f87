import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { crashReports } from '@/device/crashReports';
import { keepAwake } from '@/device/keepAwake';
import { useIsInFront } from '@/general/activity';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { showError } from '@/state/events';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { KeptPhoto } from '../KeptPhoto';
import { FaceDetectionCamera } from '../parts/FaceDetectionCamera';
import { MagicServices } from '../parts/magicServices';
import type { StyleTypeAnalysisScreenParams } from '../screens';
import { useShutter } from '../useShutter';
import { MaskAndProgressBar } from './MaskAndProgressBar';
import { useProcessPhoto } from './useProcessPhoto';

/** Takes the selfie that determines color type and style type, and shows its analysis. */
export default function StyleTypeAnalysisScreen({ route }: ScreenProps<StyleTypeAnalysisScreenParams | undefined>) {
  const params = route.params ?? {};
  const { fromScreen, retryData } = params;
  const { serviceScript = [MagicServices.RenderLandmarks], serviceInterval = 3000 } = params;
  const styles = useStyles(pageStyles);
  const { scan, keptPhoto, processPhoto, endScan } = useProcessPhoto(params);
  const { cameraRef, takePhoto } = useShutter({
    onPhoto(photo) {
      KivAnalytics.sendEvent(AnalyticsEventsEnum.magicCameraClickTakeSelfie, { fromScreen });
      void processPhoto(photo);
    },
    onError(error) {
      showError(strings.somethingWentWrong);
      crashReports.message('Guided camera_takePicture error', { error: String(error) });
    },
  });
  const isInFront = useIsInFront();
  useEffect(keepAwake, []);

  const retry = useEffectEvent(processPhoto);
  useEffect(() => {
    if (retryData) void retry(retryData.photo);
  }, [retryData]);
  useEffect(() => KivAnalytics.sendEvent(AnalyticsEventsEnum.magic_camera_view, { fromScreen }), [fromScreen]);

  function hearPermission(isGiven: boolean) {
    if (isGiven) KivAnalytics.sendEvent(AnalyticsEventsEnum.magicAllowCameraAccessView, { fromScreen });
  }

  return (
    <View style={styles.page}>
      {scan ? (
        <MaskAndProgressBar
          scan={scan}
          closingMs={serviceScript.length * serviceInterval}
          isPaused={!isInFront}
          onEnd={endScan}
        />
      ) : (
        <FaceDetectionCamera mirrored cameraRef={cameraRef} takePhoto={takePhoto} setIsPermissionGiven={hearPermission}>
          {keptPhoto && <KeptPhoto photo={keptPhoto} onPress={() => processPhoto(keptPhoto)} />}
        </FaceDetectionCamera>
      )}
    </View>
  );
}

const pageStyles = ({ colors }: Theme) => StyleSheet.create({ page: { flex: 1, backgroundColor: colors.black2 } });
