import { useIsFocused } from '@react-navigation/native';
import { type Ref, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Camera, type CameraHandle } from '@/device/camera';
import { useIsInFront } from '@/general/activity';
import { useTimer } from '@/general/timers';
import { NoCamera } from './camera/NoCamera';
import { useCameraPermission } from './camera/useCameraPermission';
import './selfie/CameraNetworkErrorScreen'; // it reports a missing connection, so it has to be loaded before

type Props = CameraProps & {
  /** Called with whether the app may use the camera. Not called while the user is still deciding. */
  setIsPermissionGiven?: (isGiven: boolean) => void;
  /** The camera's picture shows only while this is true. */
  isPermissionGiven: boolean;
};

type CameraProps = {
  /** Takes the photo: `cameraRef.current?.takePhoto()`. */
  cameraRef: Ref<CameraHandle>;
  cameraType?: 'front' | 'back';
  /** The front camera's photos are mirrored, like its preview. */
  mirrored?: boolean;
  /** The camera's picture is there, and it can take photos. */
  onReady?: () => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * The live camera of all screens that have one. It asks for the permission itself. The camera's code is large: only
 * this file loads it, so that it is one separate file of the build, however many screens take photos.
 */
export function CustomCamera({ setIsPermissionGiven, isPermissionGiven, ...camera }: Props) {
  useCameraPermission(setIsPermissionGiven);
  const isOnTop = useIsFocused(); // otherwise the camera, and its light, would stay on under later screens
  return isPermissionGiven && isOnTop ? <LiveCamera {...camera} /> : null;
}

/** Milliseconds that the camera may take to start. Android reports no error if it can't be opened. */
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
        setState((now) => (now === 'missing' ? now : 'running')); // browsers also report a failed camera as ready
        onReady?.();
      }}
      onError={giveUp}
      style={[styles.camera, style]}
    />
  );
}

const styles = StyleSheet.create({ camera: { flex: 1 } });
