import { makingAccount } from '@/api/apiAuth';
import { credentials, setCredentials } from '@/api/credentials';
import { oneTabAtATime, onOtherTab } from '@/device/otherTabs';
import { restartApp } from '@/device/restart';
import { ownerOf, stateKey, stopKeeping } from '@/state/persistence';
import type { Store } from '@/state/store';

/**
 * For browsers: another tab has signed the user out, or somebody else in. Here, too, nobody is left then, and nothing of
 * them is written back. The page begins anew as soon as it finds the next account, which the other tab is making.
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
