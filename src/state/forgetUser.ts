import { forgetPhotos } from '@/device/photo';
import { clearStorage } from './keyValue';
import { forgetLogin } from './savedLogin';

/**
 * Deletes all that the device has stored about a user outside of the Redux store. Part of every sign-out. Never
 * rejects.
 */
export const forgetUser = async (): Promise<void> =>
  void (await Promise.allSettled([clearStorage(), forgetPhotos(), forgetLogin()]));
