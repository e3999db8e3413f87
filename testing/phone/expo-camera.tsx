import { Component } from 'react';

/** For tests to set and read. */
export const cameras = { isAllowed: true, open: new Set<CameraView>() };

const answer = async () => ({ granted: cameras.isAllowed, canAskAgain: false });
export const Camera = { getCameraPermissionsAsync: answer, requestCameraPermissionsAsync: answer };

/** From now on the cameras on screen are running: they call `onCameraReady` and can take photos. */
export function startCameras() {
  for (const camera of cameras.open) {
    camera.isRunning = true;
    camera.props.onCameraReady?.();
  }
}

/** As on Android: a photo asked for before the camera runs, or while it closes, never arrives, without an error. */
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
