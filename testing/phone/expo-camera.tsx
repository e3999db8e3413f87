import { Component } from 'react';

/** What a test may set and read. */
export const cameras = { isAllowed: true, open: new Set<CameraView>() };

const answer = async () => ({ granted: cameras.isAllowed, canAskAgain: false });
export const Camera = { getCameraPermissionsAsync: answer, requestCameraPermissionsAsync: answer };

/** The cameras on screen run from now on. They say so, and take photos. */
export function startCameras() {
  for (const camera of cameras.open) {
    camera.isRunning = true;
    camera.props.onCameraReady?.();
  }
}

/** As on Android: a photo that is asked for before the camera runs, or while it closes, never comes, and no error does. */
export class CameraView extends Component<{ onCameraReady?: () => void }> {
  isRunning = false;
  componentDidMount() {
    cameras.open.add(this);
  }
  componentWillUnmount() {
    cameras.open.delete(this);
    this.isRunning = false;
  }
  async takePictureAsync() {
    const wasRunning = this.isRunning;
    await null;
    if (!wasRunning || !this.isRunning) await new Promise(() => {});
    return { uri: 'file:///photo.jpg', width: 3000, height: 4000 };
  }
  render() {
    return null;
  }
}
