import { serve } from '@hono/node-server';
import { createServer } from './server';
import { createWorld } from './world';

const port = Number(process.env.PORT ?? 8600);
const address = `http://localhost:${port}`;
/** Paths in what the server says become links. */
const tell = (text: string) => console.log(text.replace(' /', ` ${address}/`));

const world = createWorld(process.env.DATA_DIR ?? 'backend/.data', tell);
const app = createServer(world, {
  webRoot: process.env.WEB_ROOT ?? 'dist-web',
  testSwitches: process.env.TEST_SWITCHES === '1',
});
const server = serve({ fetch: app.fetch, port }, () => tell('Backend: /api/'));

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.once(signal, () => {
    world.flush();
    server.close();
    process.exit();
  });
}
