import type { ProfilePatch } from '@/api/account';
import { useAccountContext } from '@/api/AccountProvider';
import { strings } from '@/i18n/strings';
import { showError } from '@/state/events';

/** Gives the operation that writes a color type into the profile. It tells whether that worked, and the user if it didn't. */
export function useSaveColorType() {
  const { profilePatchAsync } = useAccountContext();
  return async function saveColorType(
    patch: Pick<ProfilePatch, 'color_type_id' | 'favorite_ct_task_id'>,
  ): Promise<boolean> {
    const { saved } = await profilePatchAsync(patch);
    if (!saved) showError(strings.somethingWentWrong);
    return saved;
  };
}
