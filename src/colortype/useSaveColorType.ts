import type { ProfilePatch } from '@/api/account';
import { useAccountContext } from '@/api/AccountProvider';
import { latest } from '@/api/latest';
import { strings } from '@/i18n/strings';
import { showError } from '@/state/events';

/**
 * Gives the operation that writes a color type into the profile. It tells whether that worked, and the user if it didn't.
 * When somebody else has signed in by then, it is none of their business either way.
 */
export function useSaveColorType() {
  const { profilePatchAsync } = useAccountContext();
  return async function saveColorType(
    patch: Pick<ProfilePatch, 'color_type_id' | 'favorite_ct_task_id'>,
  ): Promise<boolean> {
    const user = latest();
    const { isCurrent } = user.start();
    const { saved } = await profilePatchAsync(patch);
    const isSameUser = isCurrent();
    user.drop();
    if (!saved && isSameUser) showError(strings.somethingWentWrong);
    return saved && isSameUser;
  };
}
