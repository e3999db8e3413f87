import { ApiAuth } from '@/api/apiAuth';
import { callAppStartEarly } from '@/api/appStart';
import { attribution } from '@/device/attribution';
import { preloadPicture } from '@/device/preloadPicture';
import { onPushToken } from '@/device/push';
import { withTimeLimit } from '@/general/retries';
import { initLocalizataion } from '@/i18n/language';
import { splashPicture } from '@/navigation/splashPicture';
import { setFCMToken } from '@/state/actions';
import { readExperiments } from '@/state/experiments';
import { initStore } from '@/state/store';
import { followOtherTab } from './followOtherTab';

const { store, ready } = initStore();

/** The app's one store. Its state is there once `started` has resolved. */
export { store };

/** Resolves when the state is restored and the sign-in has begun. */
export const started = ready.then(() => {
  try {
    ApiAuth.setStore(store);
    followOtherTab(store);
    onPushToken((token) => store.dispatch(setFCMToken(token)));
  } catch {
    // the app opens even so
  }
});

initLocalizataion().catch(() => {}); // the app opens even so, in English

let answers: Promise<unknown> | undefined;

/**
 * Requests everything that decides on the first screen, while the larger part of the code is still to be read. Resolves
 * when the requests are on their way.
 */
export async function askAhead() {
  preloadPicture(splashPicture); // first, because it is needed exactly when the others are slow
  attribution.prepare();
  const configuration = readExperiments();
  const asked = started.then(() => Promise.all([callAppStartEarly(), configuration]));
  answers = withTimeLimit(asked, patienceMs).catch(() => {});
  await started;
}
const patienceMs = 300;

/** Resolves when the answers are there, but after 300 ms at the latest: then the splash picture has to show. */
export const answered = () => answers;
