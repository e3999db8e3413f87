import { readJson } from '../general/body';
import type { Resource } from '../resource';

/** What the app only reports. Nobody but tests reads it. */
export const reports: Resource = (app, world) => {
  for (const kind of ['feedback', 'arbitrary_data']) {
    app.post(`/api/${kind}`, async (c) => {
      world.report(kind, await readJson(c), c.var.visitor);
      return c.json({});
    });
  }

  app.post('/api/statistics/s3_upload', async (c) => {
    const report = await readJson(c);
    const isKnown = world.state.records.some(
      ({ kind, content }) =>
        kind === 'statistics' && (content as typeof report).idempotency_key === report.idempotency_key,
    );
    if (!isKnown) world.report('statistics', report, c.var.visitor);
    return c.json({});
  });
};
