import { type Ref, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Camera, type CameraHandle } from '@/device/camera';
import { NoCamera } from './camera/NoCamera';
import { useCameraPermission } from './camera/useCameraPermission';
import './selfie/CameraNetworkErrorScreen'; // it tells of a dead line, and couldn't be fetched then

type Props = {
  /** Takes the photo: `cameraRef.current?.takePhoto()`. */
  cameraRef: Ref<CameraHandle>;
  /** Hears whether the camera may be used; nothing while the user is still deciding. */
  setIsPermissionGiven?: (isGiven: boolean) => void;
  /** The live picture shows only while this is true. */
  isPermissionGiven: boolean;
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
export function CustomCamera({
  cameraRef,
  setIsPermissionGiven,
  isPermissionGiven,
  cameraType,
  mirrored,
  onReady,
  style,
}: Props) {
  useCameraPermission(setIsPermissionGiven);
  const [isMissing, setIsMissing] = useState(false);
  if (!isPermissionGiven) return null;
  if (isMissing) return <NoCamera ref={cameraRef} onReady={onReady} />;
  return (
    <Camera
      ref={cameraRef}
      facing={cameraType}
      mirrored={mirrored}
      onReady={onReady}
      onError={() => setIsMissing(true)}
      style={[styles.camera, style]}
    />
  );
}

const styles = StyleSheet.create({ camera: { flex: 1 } });
