import { useRef } from 'react';
import type { CameraHandle } from '@/device/camera';

type Options = {
  /** Called with the photo's address. */
  onPhoto: (photo: string) => void;
  onError: (error: unknown) => void;
};

/** The shutter of a camera. Presses are ignored while it is taking a photo. */
export function useShutter({ onPhoto, onError }: Options) {
  const cameraRef = useRef<CameraHandle>(null);
  const isTaking = useRef(false);

  async function takePhoto() {
    if (isTaking.current) return;
    isTaking.current = true;
    await take()
      .catch(onError)
      .finally(() => (isTaking.current = false));
  }
  async function take() {
    if (!cameraRef.current) throw new Error('There is no camera');
    const photo = await cameraRef.current.takePhoto();
    if (photo) onPhoto(photo);
  }
  return { cameraRef, takePhoto };
}
