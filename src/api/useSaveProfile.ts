import { strings } from '@/i18n/strings';
import { showError } from '@/state/events';
import type { ProfilePatch } from './account';
import { useAccountContext } from './AccountProvider';
import { latest } from './latest';

/**
 * Gives the operation that writes the user's choice into the profile. It tells whether that worked, and the user if it
 * didn't. When somebody else has signed in by then, it is none of their business either way.
 */
export function useSaveProfile() {
  const { profilePatchAsync } = useAccountContext();
  return async function saveProfile(patch: ProfilePatch): Promise<boolean> {
    const user = latest();
    const { isCurrent } = user.start();
    const { saved } = await profilePatchAsync(patch);
    const isSameUser = isCurrent();
    user.drop();
    if (!saved && isSameUser) showError(strings.somethingWentWrong);
    return saved && isSameUser;
  };
}
