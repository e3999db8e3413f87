import type { ProfileFilters } from '@/api/account';
import { useSaveProfile } from '@/api/useSaveProfile';
import { strings } from '@/i18n/strings';
import { updateWardrobeLooks } from '@/state/events';
import { useToastContext } from '@/ui/ToastProvider';
import { useTheme } from '@/ui/UserThemeProvider';

/**
 * Returns a function that saves filters of the profile and resolves to whether that worked. Afterwards a toast names
 * the filter, and new outfits are loaded; a failure shows an error.
 */
export function useSaveFilter() {
  const saveProfile = useSaveProfile();
  const { showToastWithText } = useToastContext();
  const { colors } = useTheme();
  return async function saveFilter(filters: Partial<ProfileFilters>, title: string): Promise<boolean> {
    if (!(await saveProfile({ filters }))) return false;
    updateWardrobeLooks();
    showToastWithText({
      text: `${strings.your} ${title}${strings.filtersSaved}`,
      textColor: colors.white,
      backgroundColor: colors.black,
      toastKey: `profile_filters_message_toast-${Math.random()}`,
    });
    return true;
  };
}
