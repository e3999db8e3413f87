import { CameraView } from 'expo-camera';
import { type Ref, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type CameraHandle = {
  /** Takes a photo and answers its address; nothing if the user changed their mind. */
  takePhoto(): Promise<string | undefined>;
};
type Props = {
  ref?: Ref<CameraHandle>;
  facing?: 'front' | 'back';
  /** The front camera's photos are as the user saw them in its preview. */
  mirrored?: boolean;
  style?: StyleProp<ViewStyle>;
  onReady?: () => void;
  /** There is no camera, or another app uses it. */
  onError?: () => void;
};

/** The browser's camera says it is ready some 50 ms too early. It mirrors by `isImageMirror`, phones' by the view's `mirror`. */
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
export function Camera({ ref, facing = 'front', mirrored = false, style, onReady, onError }: Props) {
  const view = useRef<CameraView>(null);
  useImperativeHandle(ref, () => ({
    async takePhoto() {
      if (!view.current) throw new Error('The camera is closed');
      return takeOnceReady(view.current, mirrored);
    },
  }));
  return (
    <CameraView
      ref={view}
      facing={facing}
      mirror={mirrored}
      flash="off"
      mute
      animateShutter={false}
      style={style}
      onCameraReady={onReady}
      onMountError={onError}
    />
  );
}
