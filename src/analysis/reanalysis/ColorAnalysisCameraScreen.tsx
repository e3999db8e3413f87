import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { crashReports } from '@/device/crashReports';
import { keepAwake } from '@/device/keepAwake';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { showError } from '@/state/events';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { KeptPhoto } from '../KeptPhoto';
import { FaceDetectionCamera } from '../parts/FaceDetectionCamera';
import type { ColorAnalysisCameraParams } from '../screens';
import { useShutter } from '../useShutter';
import { ColorScan } from './ColorScan';
import { useColortypeTask } from './useColortypeTask';

/** Takes another selfie of a user whose color type is known, and analyzes the colors again. */
export default function ColorAnalysisCameraScreen({ route }: ScreenProps<ColorAnalysisCameraParams | undefined>) {
  const params = route.params ?? {};
  const retryPhoto = params.retryPhoto?.uri;
  const styles = useStyles(pageStyles);
  const { top } = useSafeAreaInsets();
  const [isPermissionGiven, setIsPermissionGiven] = useState(false);
  const { scan, keptPhoto, startColortypeTask } = useColortypeTask(params);
  const { cameraRef, takePhoto } = useShutter({
    onPhoto: startColortypeTask,
    onError(error) {
      KivAnalytics.sendEvent(AnalyticsEventsEnum.elevateProfileSelfiePhotoErrors);
      crashReports.message('Color analysis camera old captureImage error', { error: String(error) });
      showError(strings.unexpectedErrorShort);
    },
  });
  useEffect(keepAwake, []);
  const retry = useEffectEvent(startColortypeTask);
  useEffect(() => {
    if (retryPhoto) void retry(retryPhoto);
  }, [retryPhoto]);

  return (
    <View style={styles.page}>
      {scan ? (
        <ColorScan {...scan} />
      ) : (
        <FaceDetectionCamera
          cameraRef={cameraRef}
          takePhoto={() => {
            KivAnalytics.sendEvent(AnalyticsEventsEnum.elevateProfileSelfieInstructionsTake);
            void takePhoto();
          }}
          setIsPermissionGiven={setIsPermissionGiven}
          hideGoBackButton
        >
          {keptPhoto && <KeptPhoto photo={keptPhoto} onPress={() => startColortypeTask(keptPhoto)} />}
        </FaceDetectionCamera>
      )}
      {(scan || isPermissionGiven) && (
        <NavBar
          dark={!scan}
          title={scan?.task?.ml_color_palette ? strings.colorAnalysisCamera_colorPaletteTitle : undefined}
          style={[styles.header, { top }]}
        />
      )}
    </View>
  );
}

const pageStyles = ({ colors }: Theme) =>
  StyleSheet.create({ page: { flex: 1, backgroundColor: colors.black }, header: { position: 'absolute' } });
