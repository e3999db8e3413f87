import { useRef } from 'react';
import type { CameraHandle } from '@/device/camera';

type Options = {
  /** The photo shows what the user saw, as in a mirror. */
  mirrored?: boolean;
  /** Hears the photo's address. */
  onPhoto: (photo: string) => void;
  onError: (error: unknown) => void;
};

/** The shutter of a camera. Presses while it is taking a photo don't count. */
export function useShutter({ mirrored, onPhoto, onError }: Options) {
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
    onPhoto(await cameraRef.current.takePhoto({ mirrored }));
  }
  return { cameraRef, takePhoto };
}
