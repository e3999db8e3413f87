import type { Resource } from '../resource';

/** For whoever waits until the backend answers. */
export const health: Resource = (app) => {
  app.get('/api/health', (c) => c.json({ ok: true }));
};
