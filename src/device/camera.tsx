import { CameraView } from 'expo-camera';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { isAndroid } from './platform';

export type CameraHandle = {
  /**
   * Takes a photo as soon as the camera runs. Resolves to its address, or to undefined if the user closes the camera
   * first.
   */
  takePhoto(): Promise<string | undefined>;
};
type Props = {
  ref?: Ref<CameraHandle>;
  facing?: 'front' | 'back';
  /** Saves the front camera's photos as the user saw them in the preview. */
  mirrored?: boolean;
  style?: StyleProp<ViewStyle>;
  onReady?: () => void;
  /** Called when there is no camera, or when another app uses it. */
  onError?: () => void;
};

/**
 * Tries again while the camera isn't ready: the browser's camera reports that it is some 50 ms too early. Browsers
 * mirror the photo by `isImageMirror`, phones by the view's `mirror`.
 */
async function takeOnceReady(camera: CameraView, isImageMirror: boolean, tries = 40): Promise<string> {
  try {
    return (await camera.takePictureAsync({ imageType: 'jpg', quality: 0.95, isImageMirror, shutterSound: false })).uri;
  } catch (error) {
    if ((error as { code?: string }).code !== 'ERR_CAMERA_NOT_READY' || tries === 0) throw error;
    await new Promise((resume) => setTimeout(resume, 50));
    return takeOnceReady(camera, isImageMirror, tries - 1);
  }
}

/**
 * Five megapixels. Otherwise Android takes the largest photos it can, and turning those upright costs seconds and
 * hundreds of megabytes.
 */
const androidSize = isAndroid ? '2592x1944' : undefined;

/** A promise and the function that resolves it. */
function moment() {
  let come = () => {};
  const hasCome = new Promise<void>((done) => {
    come = done;
  });
  return { come, hasCome };
}

/**
 * The live camera, without sound or flash. This file loads the camera's code, so only screens that load on first use
 * may import it.
 */
export function Camera({ ref, facing = 'front', mirrored = false, style, onReady, onError }: Props) {
  const view = useRef<CameraView>(null);
  const [start] = useState(moment);
  const [end] = useState(moment);
  useEffect(() => end.come, [end]);
  useImperativeHandle(ref, () => ({
    // on Android, a request for a photo never resolves if the camera isn't running yet, or is closed meanwhile
    takePhoto: () =>
      Promise.race([
        start.hasCome.then(() => takeOnceReady(view.current!, mirrored)),
        end.hasCome.then(() => undefined),
      ]),
  }));
  return (
    <CameraView
      ref={view}
      facing={facing}
      mirror={mirrored}
      pictureSize={androidSize}
      flash="off"
      mute
      animateShutter={false}
      style={style}
      onCameraReady={() => {
        start.come();
        onReady?.();
      }}
      onMountError={onError}
    />
  );
}
