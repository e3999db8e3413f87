import { withTimeLimit } from '@/general/retries';
import { report, sendReports } from './reports';

let listening = false;

/** What went wrong on the user's phone. Pass names, codes and counts as `extra`, never records of the store. */
export const crashReports = {
  start(options: { traceSampleRate: number; maxBreadcrumbs: number }) {
    void report('crashReports', { kind: 'start', params: options });
    if (!listening) hearUncaught();
    listening = true;
  },
  setUser: (id: string | undefined) => void report('crashReports', { kind: 'user', name: id }),
  message: (text: string, extra?: object) =>
    void report('crashReports', { kind: 'message', name: text, params: extra }),
  /** Goes out at once, with all that waits: the app may not live on. Ends when it has been sent. */
  exception(error: unknown, extra?: object): Promise<void> {
    void report('crashReports', { kind: 'message', name: String(error), params: extra });
    return sendReports();
  },
};

/** The phones' JavaScript. Its own reports of rejected promises are on in development alone. */
type Hermes = {
  enablePromiseRejectionTracker?: (options: {
    allRejections: boolean;
    onUnhandled: (id: number, error: unknown) => void;
  }) => void;
};
const patienceMs = 1000;

/** Phones and browsers tell in their own ways of an error that nobody caught. */
function hearUncaught() {
  // there is `ErrorUtils` in a browser, too, but it hears of each file that is only about to be fetched
  if (typeof addEventListener === 'function') {
    addEventListener('error', ({ error, message }) => crashReports.exception(error ?? message));
    addEventListener('unhandledrejection', ({ reason }) => crashReports.exception(reason));
    return;
  }
  const handle = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler(async (error, isFatal) => {
    await withTimeLimit(crashReports.exception(error, { isFatal }), patienceMs).catch(() => {});
    handle(error, isFatal); // ends the app when it is fatal
  });
  const onUnhandled = (_id: number, error: unknown) => void crashReports.exception(error);
  if (!__DEV__)
    (HermesInternal as Hermes | null)?.enablePromiseRejectionTracker?.({ allRejections: true, onUnhandled });
}
