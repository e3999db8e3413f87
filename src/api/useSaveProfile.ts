import { strings } from '@/i18n/strings';
import { hideError, showError } from '@/state/events';
import { type PatchOptions, useAccountContext } from './AccountProvider';
import type { ProfilePatch } from './account';
import { rememberUser } from './credentials';

/**
 * Returns a function that saves the user's choice in the profile. It resolves to whether that has worked, and shows an
 * error if it hasn't. If the user has changed meanwhile, it resolves to false and shows nothing.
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
