import { useAccountContext } from '@/api/AccountProvider';
import { thisUser } from '@/api/credentials';
import { deleteProfile } from '@/api/profileAPI';
import { showDialog } from '@/device/dialog';
import { strings } from '@/i18n/strings';
import { showError } from '@/state/events';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { ListItem } from './ListItem';
import { signOut } from './signOut';

/** The buttons that sign out and delete the account. `setIsLoading` covers the screen meanwhile. */
export function AccountSettings({ setIsLoading }: { setIsLoading: (isLoading: boolean) => void }) {
  const isLoggedIn = useAccountContext().isLoggedIn();

  async function deleteAccount() {
    KivAnalytics.sendEvent(AnalyticsEventsEnum.profileDeleteAccount);
    setIsLoading(true);
    const user = thisUser();
    const isDeleted = (await deleteProfile(user)) !== null;
    setIsLoading(false);
    if (!user.isHere()) return; // the backend has ended the session, so the user is signed out already
    if (isDeleted) signOut();
    else showError(strings.somethingWentWrong);
  }

  function confirmDeletion() {
    const [title, question] = isLoggedIn
      ? [strings.deleteAccount, strings.deleteAccountDesc]
      : [strings.deletePersonalData, strings.deletePersonalDataDesc];
    showDialog(title, question, [
      { text: strings.cancelOption, style: 'cancel' },
      { text: strings.deleteOption, style: 'destructive', onPress: deleteAccount },
    ]);
  }

  return (
    <>
      {isLoggedIn && <ListItem icon="signOut" text={strings.signOut} onPress={signOut} />}
      <ListItem icon="bin" text={strings.deleteAccount} onPress={confirmDeletion} />
    </>
  );
}
