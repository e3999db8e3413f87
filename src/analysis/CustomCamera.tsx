import { useIsFocused } from '@react-navigation/native';
import { type Ref, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Camera, type CameraHandle } from '@/device/camera';
import { useIsInFront } from '@/general/activity';
import { useTimer } from '@/general/timers';
import { NoCamera } from './camera/NoCamera';
import { useCameraPermission } from './camera/useCameraPermission';
import './selfie/CameraNetworkErrorScreen'; // it tells of a dead line, and couldn't be fetched then

type Props = CameraProps & {
  /** Hears whether the camera may be used; nothing while the user is still deciding. */
  setIsPermissionGiven?: (isGiven: boolean) => void;
  /** The live picture shows only while this is true. */
  isPermissionGiven: boolean;
};

type CameraProps = {
  /** Takes the photo: `cameraRef.current?.takePhoto()`. */
  cameraRef: Ref<CameraHandle>;
  cameraType?: 'front' | 'back';
  /** The front camera's photos are as the user saw them in its preview. */
  mirrored?: boolean;
  /** The live picture is there: from now on the camera takes photos. */
  onReady?: () => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * The live camera of every screen that has one. It asks for the permission by itself. The camera's code is large: this is
 * the only place that loads it, so that it stays a file of its own however many screens take photos.
 */
export function CustomCamera({ setIsPermissionGiven, isPermissionGiven, ...camera }: Props) {
  useCameraPermission(setIsPermissionGiven);
  const isOnTop = useIsFocused(); // the camera would run on under later pages, its light, too
  return isPermissionGiven && isOnTop ? <LiveCamera {...camera} /> : null;
}

/** Milliseconds for the camera to start. Android says nothing of one that can't be opened. */
const patienceMs = 6000;

function LiveCamera({ cameraRef, cameraType, mirrored, onReady, style }: CameraProps) {
  const [state, setState] = useState<'starting' | 'running' | 'missing'>('starting');
  const giveUp = () => setState('missing');
  const isInFront = useIsInFront();
  useTimer(giveUp, state === 'starting' && isInFront ? patienceMs : null);
  if (state === 'missing') return <NoCamera ref={cameraRef} onReady={onReady} />;
  return (
    <Camera
      ref={cameraRef}
      facing={cameraType}
      mirrored={mirrored}
      onReady={() => {
        setState((now) => (now === 'missing' ? now : 'running')); // browsers report one that failed as ready, too
        onReady?.();
      }}
      onError={giveUp}
      style={[styles.camera, style]}
    />
  );
}

const styles = StyleSheet.create({ camera: { flex: 1 } });
