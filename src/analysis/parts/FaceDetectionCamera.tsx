import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { CameraHandle } from '@/device/camera';
import { deviceInfo } from '@/device/deviceInfo';
import { useTimer } from '@/general/timers';
import { strings } from '@/i18n/strings';
import { Unrecorded } from '@/telemetry/Unrecorded';
import { Icon } from '@/ui/icons/Icon';
import { LargeButton } from '@/ui/LargeButton';
import { labels } from '@/ui/labels';
import { PhoneTilt } from '@/ui/PhoneTilt';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useAnnouncement } from '@/ui/useAnnouncement';
import { useGoBack } from '@/ui/useGoBack';
import { useStyles } from '@/ui/useStyles';
import { CustomCamera } from '../CustomCamera';
import { FaceMask } from '../camera/FaceMask';
import { NoPermissionPlaceholder } from '../NoPermissionPlaceholder';

type Props = {
  cameraRef: Ref<CameraHandle>;
  /** Called when the button is pressed. Take the photo with `cameraRef`. */
  takePhoto: () => void;
  setIsPermissionGiven?: (isGiven: boolean) => void;
  /** The photo is mirrored, like the camera's preview. */
  mirrored?: boolean;
  /** For screens that have a header of their own. */
  hideGoBackButton?: boolean;
  /** Shown above the button. */
  children?: ReactNode;
};

/** Milliseconds to wait for the phone's answer about the permission, before the page says that there is none. */
const patienceMs = 400;

/**
 * The selfie camera: a frame for the face, an indicator of the phone's tilt, and a button that is disabled until the
 * phone is upright.
 */
export function FaceDetectionCamera({
  cameraRef,
  takePhoto,
  setIsPermissionGiven,
  mirrored,
  hideGoBackButton,
  children,
}: Props) {
  const styles = useStyles(cameraStyles);
  const { bottom } = useSafeAreaInsets();
  const goBack = useGoBack();
  const [isGiven, setIsGiven] = useState<boolean>();
  const [isReady, setIsReady] = useState(false);
  const [isUpright, setIsUpright] = useState<boolean>();
  const canTake = isReady && isUpright;
  const hint = isUpright === false && strings.keepPhoneStraight;
  useAnnouncement(isGiven && hint);
  useTimer(() => setIsGiven((answer) => answer ?? false), patienceMs);

  function hearPermission(answer: boolean) {
    setIsPermissionGiven?.(answer);
    setIsGiven(answer);
  }

  return (
    <View style={styles.page}>
      <Unrecorded style={StyleSheet.absoluteFill}>
        <CustomCamera
          cameraRef={cameraRef}
          mirrored={mirrored}
          isPermissionGiven={Boolean(isGiven)}
          setIsPermissionGiven={hearPermission}
          onReady={() => setIsReady(true)}
        />
      </Unrecorded>
      <FaceMask />
      <PhoneTilt onGood={() => setIsUpright(true)} onBad={() => setIsUpright(false)} style={styles.tilt} />
      {isGiven && (
        <View style={[styles.controls, { marginBottom: bottom }]}>
          <View aria-live="polite">
            <Text style={styles.hint}>{hint}</Text>
          </View>
          {children}
          <LargeButton
            onPress={takePhoto}
            disabled={!canTake}
            disabledButtonColor={styles.button.backgroundColor}
            style={[styles.button, !canTake && styles.waiting]}
          >
            <Icon name="camera" size={20} color={styles.label.color} strokeWidth={2} />
            <Text style={styles.label}>{strings.cameraButton}</Text>
          </LargeButton>
        </View>
      )}
      {isGiven === false && <NoPermissionPlaceholder style={styles.placeholder} />}
      {!hideGoBackButton && isGiven !== false && (
        <JitterTouchableOpacity aria-label={labels.back} hitSlop={8} onPress={goBack} style={styles.back}>
          <Icon name="back" color={styles.label.color} />
        </JitterTouchableOpacity>
      )}
    </View>
  );
}

const cameraStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.black },
    tilt: { position: 'absolute', top: '30%', left: spacing.medium },
    controls: {
      position: 'absolute',
      left: spacing.medium,
      right: spacing.medium,
      bottom: spacing.medium,
      rowGap: spacing.extraSmall,
    },
    hint: { ...text.header4.normal, fontWeight: 'bold', color: colors.white, textAlign: 'center' },
    button: { backgroundColor: colors.Red, borderWidth: 0 },
    waiting: { opacity: 0.6 },
    label: { ...text.header4.normal, fontWeight: 'bold', color: colors.white, marginLeft: 10 },
    placeholder: { position: 'absolute' },
    back: {
      position: 'absolute',
      left: 16,
      top: deviceInfo.hasNotch ? 51 : 31,
      width: 40,
      height: 40,
      alignItems: 'center',
      justifyContent: 'center',
    },
  });
