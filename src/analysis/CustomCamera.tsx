import { type Ref, useEffect } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { CameraHandle } from '@/device/camera';
import { strings } from '@/i18n/strings';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { ScreenKey } from '@/navigation/screenNames';
import { preloadScreen } from '@/navigation/stackScreens';
import { showError } from '@/state/events';
import { useCameraPermission } from './camera/useCameraPermission';

type Props = {
  /** Takes the photo: `cameraRef.current?.takePhoto()`. */
  cameraRef: Ref<CameraHandle>;
  /** Hears whether the camera may be used; nothing while the user is still deciding. */
  setIsPermissionGiven?: (isGiven: boolean) => void;
  /** The live picture shows only while this is true. */
  isPermissionGiven: boolean;
  cameraType?: 'front' | 'back';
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
  onReady,
  style,
}: Props) {
  useCameraPermission(setIsPermissionGiven);
  useEffect(preloadCode, []);
  if (!isPermissionGiven) return null;
  return (
    <Camera
      ref={cameraRef}
      facing={cameraType}
      onReady={onReady}
      onError={() => showError(strings.somethingWentWrong)}
      style={[styles.camera, style]}
    />
  );
}

const Camera = lazyScreen(async () => ({ default: (await import('@/device/camera')).Camera }));

const preloadCode = () => void Camera.preload().catch(() => {}); // the camera itself tries again

/** For the pages before a camera: its screen then opens at once. */
export function preloadCamera(screen: ScreenKey) {
  void preloadScreen(screen);
  preloadCode();
}

const styles = StyleSheet.create({ camera: { flex: 1 } });
