import { CameraView } from 'expo-camera';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { isAndroid } from './platform';

export type CameraHandle = {
  /** Takes a photo, as soon as the camera runs. Resolves to its address; to nothing if the user changed their mind. */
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

/** Five megapixels: Android takes its largest photos otherwise, which cost seconds and hundreds of megabytes to turn upright. */
const androidSize = isAndroid ? '2592x1944' : undefined;

/** Something that happens once and can be waited for, also afterwards. */
function moment() {
  let come = () => {};
  const hasCome = new Promise<void>((done) => {
    come = done;
  });
  return { come, hasCome };
}

/** The live camera: no sound, no flash. It loads the camera's code, so only screens that load on first use import it. */
export function Camera({ ref, facing = 'front', mirrored = false, style, onReady, onError }: Props) {
  const view = useRef<CameraView>(null);
  const [start] = useState(moment);
  const [end] = useState(moment);
  useEffect(() => end.come, [end]);
  useImperativeHandle(ref, () => ({
    // Android never answers who asks for a photo before the camera runs, or closes it meanwhile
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
