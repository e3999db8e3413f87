import { report } from './reports';

/** Reports screens, events and errors to the app's own analytics service. */
export const appAnalytics = {
  event: (name: string, params: object) => report('appAnalytics', { kind: 'event', name, params }),
  screen: (screen: { screen_class: string; screen_name: string }) =>
    report('appAnalytics', { kind: 'screen', params: screen }),
  userProperty: (name: string, value: string) => report('appAnalytics', { kind: 'identify', name, params: value }),
  setUserId: (id: string | undefined) => report('appAnalytics', { kind: 'user', name: id }),
  log: (text: string) => report('appAnalytics', { kind: 'message', name: 'log', params: text }),
  recordError: (error: unknown) => report('appAnalytics', { kind: 'message', name: 'error', params: String(error) }),
};
