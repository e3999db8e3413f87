import { strings } from '@/i18n/strings';
import { hideError, showError } from '@/state/events';
import type { ProfilePatch } from './account';
import { type PatchOptions, useAccountContext } from './AccountProvider';
import { rememberUser } from './credentials';

/**
 * Returns a function that writes the user's choice into the profile. It tells whether that worked, and the user if it
 * didn't. When somebody else has signed in by then, it is none of their business either way.
 */
export function useSaveProfile() {
  const { profilePatchAsync } = useAccountContext();
  return async function saveProfile(patch: ProfilePatch, options?: PatchOptions): Promise<boolean> {
    const isSameUser = rememberUser();
    hideError();
    const { saved } = await profilePatchAsync(patch, options);
    if (!saved && isSameUser()) showError(strings.somethingWentWrong);
    return saved && isSameUser();
  };
}
