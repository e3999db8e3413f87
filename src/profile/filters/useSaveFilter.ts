import type { ProfileFilters } from '@/api/account';
import { useSaveProfile } from '@/api/useSaveProfile';
import { strings } from '@/i18n/strings';
import { updateWardrobeLooks } from '@/state/events';
import { useToastContext } from '@/ui/ToastProvider';
import { useTheme } from '@/ui/UserThemeProvider';

/**
 * Gives the operation that saves filters of the profile. Once they are saved, a toast names them and outfits follow; a
 * failure is told, too. It answers whether it worked.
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
