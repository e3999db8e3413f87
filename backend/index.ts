import { serve } from '@hono/node-server';
import { createServer } from './server';
import { createWorld } from './world';

const world = createWorld(process.env.DATA_DIR ?? 'backend/.data');
const app = createServer(world, {
  webRoot: process.env.WEB_ROOT ?? 'dist-web',
  testSwitches: process.env.TEST_SWITCHES === '1',
});
const port = Number(process.env.PORT ?? 8600);
const server = serve({ fetch: app.fetch, port }, () => console.log(`Backend: http://localhost:${port}/api/`));

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.once(signal, () => {
    world.flush();
    server.close();
    process.exit();
  });
}
