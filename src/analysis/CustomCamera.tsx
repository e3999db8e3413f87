import type { Ref } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { CameraHandle } from '@/device/camera';
import { lazyScreen } from '@/navigation/lazyScreen';
import { useCameraPermission } from './camera/useCameraPermission';

type Props = {
  /** Takes the photo: `cameraRef.current?.takePhoto()`. It is there as soon as the camera view is. */
  cameraRef: Ref<CameraHandle>;
  /** Hears whether the camera may be used; nothing while the user is still deciding. */
  setIsPermissionGiven?: (isGiven: boolean) => void;
  /** The live picture shows only while this is true. */
  isPermissionGiven: boolean;
  cameraType?: 'front' | 'back';
  style?: StyleProp<ViewStyle>;
};

/**
 * The live camera of every screen that has one. It asks for the permission by itself. The camera's code is large: this is
 * the only place that loads it, so that it stays a file of its own however many screens take photos.
 */
export function CustomCamera({ cameraRef, setIsPermissionGiven, isPermissionGiven, cameraType, style }: Props) {
  useCameraPermission(setIsPermissionGiven);
  return isPermissionGiven ? <Camera ref={cameraRef} facing={cameraType} style={[styles.camera, style]} /> : null;
}

const loadCamera = async () => ({ default: (await import('@/device/camera')).Camera });
const Camera = lazyScreen(loadCamera);

/** For the page before a camera: then it opens at once. */
export const preloadCamera = () => void loadCamera().catch(() => {}); // the camera itself tries again

const styles = StyleSheet.create({ camera: { flex: 1 } });
