import { makingAccount } from '@/api/apiAuth';
import { credentials, setCredentials } from '@/api/credentials';
import { oneTabAtATime, onOtherTab } from '@/device/otherTabs';
import { restartApp } from '@/device/restart';
import { ownerOf, stateKey, stopKeeping } from '@/state/persistence';
import type { Store } from '@/state/store';

/**
 * For browsers: follows a sign-out, or the sign-in of another user, in another tab. The user is signed out here, too,
 * and nothing of theirs is stored any more. The page reloads as soon as there is a next account, which the other tab
 * is creating.
 */
export const followOtherTab = (store: Store) =>
  onOtherTab((key, record) => {
    if (key !== stateKey || !record) return;
    const owner = ownerOf(record);
    if (owner === credentials.userId) return;
    stopKeeping();
    if (credentials.userId) {
      setCredentials({});
      store.dispatch({ type: 'USER_LOGOUT' });
    }
    if (owner) restartApp();
    else void oneTabAtATime(makingAccount, restartApp);
  });
