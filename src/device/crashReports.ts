import { report } from './outside';

let listening = false;

/** What went wrong on the user's phone. Pass names, codes and counts as `extra`, never records of the store. */
export const crashReports = {
  start(options: { traceSampleRate: number; maxBreadcrumbs: number }) {
    void report('crashReports', { kind: 'start', params: options });
    if (listening || typeof addEventListener !== 'function') return;
    listening = true;
    addEventListener('error', ({ error }) => crashReports.exception(error));
    addEventListener('unhandledrejection', ({ reason }) => crashReports.exception(reason));
  },
  setUser: (id: string | undefined) => void report('crashReports', { kind: 'user', name: id }),
  message: (text: string, extra?: object) =>
    void report('crashReports', { kind: 'message', name: text, params: extra }),
  exception: (error: unknown, extra?: object) =>
    void report('crashReports', { kind: 'message', name: String(error), params: extra }),
};
