import { type Receipt, report } from './reports';

let user: string | undefined;

/** Reports what users do to the service that the product team works with. */
export const productAnalytics = {
  start(userId?: string) {
    user = userId;
    void report('productAnalytics', { kind: 'start', name: userId });
  },
  userId: () => user,
  setUserId(id: string) {
    user = id;
    void report('productAnalytics', { kind: 'user', name: id });
  },
  track: (name: string, params: object = {}): Promise<Receipt> =>
    report('productAnalytics', { kind: 'event', name, params }),
  identify: (name: string, value: unknown): Promise<Receipt> =>
    report('productAnalytics', { kind: 'identify', name, params: value }),
};
