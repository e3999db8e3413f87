import type { Picture } from '@/api/account';
import type { User } from '@/api/api';
import { send } from '@/api/outbox';
import { keepPhoto } from '@/device/photo';

const name = 'newAvatar';

/**
 * Makes the photo the user's picture. Resolves to the picture in all its sizes, or to null after a failure. If the app
 * is closed meanwhile, the photo is sent at the next start.
 */
export async function uploadAvatar(uri: string, user: User): Promise<Picture | null> {
  const photo = await keepPhoto(name, uri).then(
    () => name,
    () => uri, // the phone is full: the photo can be sent as long as the app runs
  );
  const picture = await send<Picture>({ method: 'POST', path: 'profiles/me/avatar', photo }, { user, once: true });
  return Array.isArray(picture?.slices_info) ? picture : null;
}
