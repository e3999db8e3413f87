import { credentials, setCredentials } from '@/api/credentials';
import { onOtherTab } from '@/device/otherTabs';
import { restartApp } from '@/device/restart';
import { afterwards } from '@/general/timers';
import type { Store } from './store';
import { ownerOf, stateKey, stopKeeping } from './store/persistence';

/** Milliseconds in which the other tab has made its next account: this one then finds it. */
const restartMs = 2000;

/**
 * For browsers: another tab has signed the user out, or somebody else in. Here, too, nobody is left then, and nothing of
 * them is written back until the page begins anew.
 */
export const followOtherTab = (store: Store) =>
  onOtherTab(stateKey, (record) => {
    if (!credentials.userId || credentials.userId === ownerOf(record)) return;
    stopKeeping();
    setCredentials({});
    store.dispatch({ type: 'USER_LOGOUT' });
    afterwards(restartApp, restartMs);
  });
