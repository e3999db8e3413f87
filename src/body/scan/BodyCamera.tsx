import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomCamera } from '@/analysis/CustomCamera';
import { NoPermissionPlaceholder } from '@/analysis/NoPermissionPlaceholder';
import { useShutter } from '@/analysis/useShutter';
import { keepAwake } from '@/device/keepAwake';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import type { ScreenProps } from '@/navigation/registry';
import { showError } from '@/state/events';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { Unrecorded } from '@/telemetry/Unrecorded';
import { CloseButton } from '@/ui/buttons';
import { PhoneTilt } from '@/ui/PhoneTilt';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import type { BodyParams } from '../screens';
import { CameraFrames } from './CameraFrames';
import { TakeShotButtonAdviceTimer } from './TakeShotButtonAdviceTimer';
import { useSelfTimer } from './useSelfTimer';

/** Takes the photos for the body scan: at once with a friend, after a countdown when alone. */
export default function BodyCamera({ route }: ScreenProps<BodyParams['bodyCamera']>) {
  const { frontPhotoPath, ...mode } = route.params;
  const isFrontPhoto = !frontPhotoPath;
  const { navigate } = useTypedNavigation();
  const { top } = useSafeAreaInsets();
  const [isPermissionGiven, setIsPermissionGiven] = useState<boolean>();
  const [isReady, setIsReady] = useState(false);
  const [isUpright, setIsUpright] = useState<boolean>();
  const { cameraRef, takePhoto } = useShutter({
    onPhoto: (photo) =>
      navigate(
        'bodyPhotoReviewResult',
        isFrontPhoto ? { ...mode, frontPhoto: photo } : { ...mode, frontPhoto: frontPhotoPath, sidePhoto: photo },
      ),
    onError: () => showError(strings.somethingWentWrong),
  });
  const timer = useSelfTimer(takePhoto);
  const styles = useStyles(cameraStyles, top);

  useEffect(keepAwake, []);
  useEffect(() => {
    if (isFrontPhoto)
      KivAnalytics.sendEvent(AnalyticsEventsEnum.body_scan_camera_view, { is_by_myself_mode: mode.isSelfie });
  }, [isFrontPhoto, mode.isSelfie]);

  return (
    <View style={styles.page}>
      <Unrecorded style={StyleSheet.absoluteFill}>
        <CustomCamera
          cameraRef={cameraRef}
          cameraType={mode.isSelfie ? 'front' : 'back'}
          isPermissionGiven={Boolean(isPermissionGiven)}
          setIsPermissionGiven={setIsPermissionGiven}
          onReady={() => setIsReady(true)}
        />
      </Unrecorded>
      <CameraFrames step={isFrontPhoto ? 1 : 2} />
      <PhoneTilt onGood={() => setIsUpright(true)} onBad={() => setIsUpright(false)} style={styles.tilt} />
      <View style={styles.bar}>
        <Text role="heading" style={styles.title}>
          {isFrontPhoto ? strings.frontPhoto : strings.sidePhoto}
        </Text>
        <CloseButton hitSlop />
      </View>
      <TakeShotButtonAdviceTimer
        isReady={isReady}
        isUpright={isUpright}
        secondsLeft={timer.left}
        onPress={mode.isSelfie ? timer.press : takePhoto}
      />
      {isPermissionGiven === false && <NoPermissionPlaceholder style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const cameraStyles = ({ colors, text, spacing }: Theme, top: number) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.black },
    bar: {
      position: 'absolute',
      top: top + spacing.small,
      left: spacing.medium,
      right: spacing.medium,
      flexDirection: 'row',
      justifyContent: 'space-between',
    },
    title: { ...text.header3.normal, color: colors.white },
    tilt: { position: 'absolute', top: top + 70, left: 20 },
  });
