import { rememberUser } from '@/api/credentials';
import { convertImageToBase64 } from '@/device/photo';
import { plainText, storedState } from '@/state/storedState';

/** The user's last selfie as a data URL. Undefined until it is loaded, null if there is none. */
export const lastPhoto = storedState('user_last_photo', plainText);

/** Stores the photo with this address as the last selfie. If it can't be read, the one before stays. */
export async function keepLastPhoto(uri: string): Promise<void> {
  const isSameUser = rememberUser();
  const base64 = await convertImageToBase64(uri).catch(() => null);
  if (base64 && isSameUser()) await lastPhoto.change(() => `data:image/jpg;base64,${base64}`);
}
