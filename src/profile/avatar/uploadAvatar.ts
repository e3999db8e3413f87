import type { Picture } from '@/api/account';
import { api, type User } from '@/api/api';
import { bodyOrNull } from '@/api/httpClient';
import { appendPhoto } from '@/device/photo';

/** Makes the photo the user's picture and answers it in all its sizes; null after a failure. */
export async function uploadAvatar(uri: string, user: User): Promise<Picture | null> {
  const form = new FormData();
  await appendPhoto(form, 'picture', uri);
  const picture = await bodyOrNull(api.post<Picture>('profiles/me/avatar', form, { user }));
  return Array.isArray(picture?.slices_info) ? picture : null;
}
