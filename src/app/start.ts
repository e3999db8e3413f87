import { ApiAuth } from '@/api/apiAuth';
import { onPushToken } from '@/device/push';
import { initLocalizataion } from '@/i18n/language';
import { setFCMToken } from '@/state/actions';
import { initStore } from '@/state/store';

const { store, ready } = initStore();

/** The app's one store. Its state is there once `started` has ended. */
export { store };

/** Ends when the screens may be drawn: the state is restored, the texts speak the user's language, the sign-in is under way. */
export const started = Promise.allSettled([ready, initLocalizataion()]).then(() => {
  try {
    ApiAuth.setStore(store);
    onPushToken((token) => store.dispatch(setFCMToken(token)));
  } catch {
    // the app opens all the same
  }
});
