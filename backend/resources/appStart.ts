import type { Resource } from '../resource';

/** The app's first word at every start, often before there is an account. */
export const appStart: Resource = (app) => {
  app.post('/api/app_start', (c) => c.json({ result: { personal_looks: { last_look_time_created: 0 } } }));
};
