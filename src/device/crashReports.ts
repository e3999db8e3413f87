import { withTimeLimit } from '@/general/retries';
import { report, sendReports } from './reports';

let listening = false;

/** Reports what went wrong on the user's phone. As `extra`, pass names, codes and counts, never data from the store. */
export const crashReports = {
  start(options: { traceSampleRate: number; maxBreadcrumbs: number }) {
    void report('crashReports', { kind: 'start', params: options });
    if (!listening) hearUncaught();
    listening = true;
  },
  setUser: (id: string | undefined) => void report('crashReports', { kind: 'user', name: id }),
  message: (text: string, extra?: object) =>
    void report('crashReports', { kind: 'message', name: text, params: extra }),
  /**
   * Sends the error at once, with all reports that are waiting, as the app may be about to end. Resolves when they are
   * sent.
   */
  exception(error: unknown, extra?: object): Promise<void> {
    void report('crashReports', { kind: 'message', name: String(error), params: extra });
    return sendReports();
  },
};

/** Hermes, the phones' JavaScript engine. It reports rejected promises by itself only in development. */
type Hermes = {
  enablePromiseRejectionTracker?: (options: {
    allRejections: boolean;
    onUnhandled: (id: number, error: unknown) => void;
  }) => void;
};
const patienceMs = 1000;

/** Reports errors that nobody caught. Phones and browsers announce them in different ways. */
function hearUncaught() {
  // browsers have `ErrorUtils`, too, but there it also gets an error for each file that is only about to be fetched
  if (typeof addEventListener === 'function') {
    addEventListener('error', ({ error, message }) => crashReports.exception(error ?? message));
    addEventListener('unhandledrejection', ({ reason }) => crashReports.exception(reason));
    return;
  }
  const handle = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler(async (error, isFatal) => {
    await withTimeLimit(crashReports.exception(error, { isFatal }), patienceMs).catch(() => {});
    handle(error, isFatal); // ends the app if the error is fatal
  });
  const onUnhandled = (_id: number, error: unknown) => void crashReports.exception(error);
  if (!__DEV__)
    (HermesInternal as Hermes | null)?.enablePromiseRejectionTracker?.({ allRejections: true, onUnhandled });
}
