import type { Resource } from '../resource';

/** Says that the backend runs, for scripts that wait for its start. */
export const health: Resource = (app) => {
  app.get('/api/health', (c) => c.json({ ok: true }));
};
