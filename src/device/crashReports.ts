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
  /** Goes out at once, with all that waits: the app may not live on. */
  exception(error: unknown, extra?: object) {
    void report('crashReports', { kind: 'message', name: String(error), params: extra });
    void sendReports();
  },
};

/** Phones and browsers tell in their own ways of an error that nobody caught. */
function hearUncaught() {
  // there is `ErrorUtils` in a browser, too, but it hears of each file that is only about to be fetched
  if (typeof addEventListener === 'function') {
    addEventListener('error', ({ error, message }) => crashReports.exception(error ?? message));
    addEventListener('unhandledrejection', ({ reason }) => crashReports.exception(reason));
    return;
  }
  const handle = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    crashReports.exception(error, { isFatal });
    handle(error, isFatal);
  });
}
