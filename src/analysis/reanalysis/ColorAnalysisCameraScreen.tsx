import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { CameraHandle } from '@/device/camera';
import { crashReports } from '@/device/crashReports';
import { keepAwake } from '@/device/keepAwake';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/registry';
import { showError } from '@/state/events';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Unrecorded } from '@/telemetry/Unrecorded';
import { NavBar } from '@/ui/NavBar';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { ColortypePallete } from '../ColortypePallete';
import { FaceDetectionCamera } from '../FaceDetectionCamera';
import { ProgressBottomButtonNew } from '../ProgressBottomButtonNew';
import type { ColorAnalysisCameraParams } from '../screens';
import { Landmarks } from './Landmarks';
import { useColortypeTask } from './useColortypeTask';

/** Takes another selfie of a user whose color type is known, and has the colors analyzed anew. */
export default function ColorAnalysisCameraScreen({ route }: ScreenProps<ColorAnalysisCameraParams | undefined>) {
  const params = route.params ?? {};
  const styles = useStyles(pageStyles);
  const { top } = useSafeAreaInsets();
  const [isPermissionGiven, setIsPermissionGiven] = useState(false);
  const { scan, startColortypeTask } = useColortypeTask(params);
  const { cameraRef, takePhoto } = useTakePhoto(startColortypeTask);
  useEffect(keepAwake, []);
  const retry = useEffectEvent(startColortypeTask);
  const retryPhoto = params.retryPhoto?.uri;
  useEffect(() => {
    if (retryPhoto) void retry(retryPhoto);
  }, [retryPhoto]);

  const colors = scan?.task?.ml_color_palette;
  return (
    <View style={styles.page}>
      {scan ? (
        <>
          <Unrecorded style={styles.photo}>
            <Image source={{ uri: scan.photo.uri }} style={styles.picture} />
            {scan.showsLandmarks && <Landmarks landmarks={scan.task?.face_landmarks} photo={scan.photo} />}
          </Unrecorded>
          <ProgressBottomButtonNew
            text={strings.colorAnalysisCamera_analyzing}
            progress={scan.progress}
            duration={scan.duration}
            bottomBar
          />
          {colors && <ColortypePallete pallete={colors} style={[styles.strip, { paddingTop: top + 44 }]} />}
        </>
      ) : (
        <FaceDetectionCamera
          cameraRef={cameraRef}
          takePhoto={takePhoto}
          setIsPermissionGiven={setIsPermissionGiven}
          hideGoBackButton
        />
      )}
      {(scan || isPermissionGiven) && (
        <NavBar
          dark={!scan}
          title={colors ? strings.colorAnalysisCamera_colorPaletteTitle : undefined}
          style={[styles.header, { top }]}
        />
      )}
    </View>
  );
}

/** Takes a photo and passes its address on. */
function useTakePhoto(passOn: (photo: string) => void) {
  const cameraRef = useRef<CameraHandle>(null);
  async function takePhoto() {
    if (!cameraRef.current) return;
    KivAnalytics.sendEvent(AnalyticsEventsEnum.elevateProfileSelfieInstructionsTake);
    try {
      passOn(await cameraRef.current.takePhoto());
    } catch (error) {
      KivAnalytics.sendEvent(AnalyticsEventsEnum.elevateProfileSelfiePhotoErrors);
      crashReports.message('Color analysis camera old captureImage error', { error: String(error) });
      showError(strings.unexpectedErrorShort);
    }
  }
  return { cameraRef, takePhoto };
}

const pageStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.black },
    photo: { flex: 1, overflow: 'hidden', transform: [{ scaleX: -1 }] }, // as the user saw it in the camera
    picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', resizeMode: 'cover' },
    header: { position: 'absolute' },
    strip: { position: 'absolute', top: 0, left: 0, right: 0, paddingBottom: 10 },
  });
