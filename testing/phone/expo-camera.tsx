import { Component } from 'react';

const answer = async () => ({ granted: true, canAskAgain: true });
export const Camera = { getCameraPermissionsAsync: answer, requestCameraPermissionsAsync: answer };

const open = new Set<CameraView>();

/** The cameras on screen run from now on. They say so, and take photos. */
export function startCameras() {
  for (const camera of open) {
    camera.isRunning = true;
    camera.props.onCameraReady?.();
  }
}

/** Needs a while to start. A photo asked for earlier never comes on Android, and no error does. */
export class CameraView extends Component<{ onCameraReady?: () => void }> {
  isRunning = false;
  componentDidMount() {
    open.add(this);
  }
  componentWillUnmount() {
    open.delete(this);
  }
  takePictureAsync = () =>
    this.isRunning
      ? Promise.resolve({ uri: 'file:///photo.jpg', width: 3000, height: 4000 })
      : new Promise<never>(() => {});
  render() {
    return null;
  }
}
