import type { Picture } from '@/api/account';
import { api, type User } from '@/api/api';
import { bodyOrNull } from '@/api/httpClient';
import { appendPhoto } from '@/device/photo';

let lastUpload: Promise<unknown> = Promise.resolve();

/**
 * Makes the photo the user's picture. Resolves to the picture in all its sizes, or to null after a failure. Photos are
 * sent one after the other, so that the one chosen last stays.
 */
export function uploadAvatar(uri: string, user: User): Promise<Picture | null> {
  const upload = lastUpload.then(() => send(uri, user)).catch(() => null);
  lastUpload = upload;
  return upload;
}

async function send(uri: string, user: User) {
  const form = new FormData();
  await appendPhoto(form, 'picture', uri);
  const picture = await bodyOrNull(api.post<Picture>('profiles/me/avatar', form, { user }));
  return Array.isArray(picture?.slices_info) ? picture : null;
}
