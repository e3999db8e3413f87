import { forgetPhotos } from '@/device/photo';
import { clearStorage } from './keyValue';
import { forgetLogin } from './savedLogin';

/** Deletes all that the device keeps of a user beside the store: part of every sign-out. Never fails. */
export const forgetUser = async (): Promise<void> =>
  void (await Promise.allSettled([clearStorage(), forgetPhotos(), forgetLogin()]));
