import { serve } from '@hono/node-server';
import { createServer } from './server';
import { createWorld } from './world';

const port = Number(process.env.PORT ?? 8600);
const address = `http://localhost:${port}`;
/** Prints a message of the server; a path in it becomes a link. */
const tell = (text: string) => console.log(text.replace(' /', ` ${address}/`));

const world = createWorld(process.env.DATA_DIR ?? 'backend/.data', tell);
const webRoot = process.env.WEB_ROOT ?? 'dist-web';
const app = createServer(world, {
  webRoot,
  testSwitches: process.env.TEST_SWITCHES === '1',
});
const server = serve({ fetch: app.fetch, port }, () =>
  tell(webRoot ? 'Orvelle runs on /' : 'The backend runs on /api/'),
);
server.on('error', (error: NodeJS.ErrnoException) => {
  console.error(error.code === 'EADDRINUSE' ? `Port ${port} is taken. Choose another: PORT=8700 npm start` : error);
  process.exit(1);
});

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.once(signal, () => {
    world.flush();
    server.close();
    process.exit();
  });
}
