import { rememberUser } from '@/api/credentials';
import { convertImageToBase64 } from '@/device/photo';
import { plainText, storedState } from '@/state/storedState';

/** The user's last selfie as a data address; undefined until it is loaded, null without one. */
export const lastPhoto = storedState('user_last_photo', plainText);

/** Takes the photo's address. One that can't be read leaves the photo before. */
export async function keepLastPhoto(uri: string): Promise<void> {
  const isSameUser = rememberUser();
  const base64 = await convertImageToBase64(uri).catch(() => null);
  if (base64 && isSameUser()) await lastPhoto.change(() => `data:image/jpg;base64,${base64}`);
}
