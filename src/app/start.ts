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

/** The app's one store. Its state is there once `started` has ended. */
export { store };

/** Ends when the screens may be drawn: the state is restored, the texts speak the user's language, the sign-in is under way. */
export const started = Promise.allSettled([ready, initLocalizataion()]).then(() => {
  try {
    ApiAuth.setStore(store);
    followOtherTab(store);
    onPushToken((token) => store.dispatch(setFCMToken(token)));
  } catch {
    // the app opens all the same
  }
});

let answers: Promise<unknown> | undefined;

/** Asks for all that decides on the first screen, while the larger part of the code is still to be read. */
export function askAhead() {
  preloadPicture(splashPicture); // first: it is wanted just when the others are slow
  attribution.prepare();
  const configuration = readExperiments();
  const asked = started.then(() => Promise.all([callAppStartEarly(), configuration]));
  answers = withTimeLimit(asked, patienceMs).catch(() => {});
}
const patienceMs = 300;

/** Ends with those answers, or when they keep the user waiting: then the splash picture is to be drawn. */
export const answered = () => answers;
