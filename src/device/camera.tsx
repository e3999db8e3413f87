import { CameraView } from 'expo-camera';
import { type Ref, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type CameraHandle = {
  /** Takes a photo and answers its address. `mirrored`: as the user saw it in the preview of the front camera. */
  takePhoto(options?: { mirrored?: boolean }): Promise<string>;
};
type Props = {
  ref?: Ref<CameraHandle>;
  facing?: 'front' | 'back';
  style?: StyleProp<ViewStyle>;
  onReady?: () => void;
  onError?: (message: string) => void;
};

/** The browser's camera says it is ready some 50 ms too early. */
async function takeOnceReady(camera: CameraView, isImageMirror: boolean, tries = 40): Promise<string> {
  try {
    return (await camera.takePictureAsync({ imageType: 'jpg', quality: 0.95, isImageMirror, shutterSound: false })).uri;
  } catch (error) {
    if ((error as { code?: string }).code !== 'ERR_CAMERA_NOT_READY' || tries === 0) throw error;
    await new Promise((resume) => setTimeout(resume, 50));
    return takeOnceReady(camera, isImageMirror, tries - 1);
  }
}

/** The live camera: no sound, no flash. It loads the camera's code, so only screens that load on first use import it. */
export function Camera({ ref, facing = 'front', style, onReady, onError }: Props) {
  const view = useRef<CameraView>(null);
  useImperativeHandle(ref, () => ({
    async takePhoto({ mirrored = false } = {}) {
      if (!view.current) throw new Error('The camera is closed');
      return takeOnceReady(view.current, mirrored);
    },
  }));
  return (
    <CameraView
      ref={view}
      facing={facing}
      flash="off"
      mute
      animateShutter={false}
      style={style}
      onCameraReady={onReady}
      onMountError={({ message }) => onError?.(message)}
    />
  );
}
