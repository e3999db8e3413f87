import { Hono } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { cors } from 'hono/cors';
import { fullAddresses } from './general/addresses';
import { caller } from './general/caller';
import { ApiError, errorCodes, notFound } from './general/errors';
import { normalPath } from './general/paths';
import type { Env, Resource } from './resource';
import { health } from './resources/health';
import { reports } from './resources/reports';
import type { World } from './world';

/** Everything the backend offers. A new resource is one more file and one more name here. */
const resources: Resource[] = [health, reports];

const maxBodySize = 32 * 1024 * 1024;

export function createServer(world: World) {
  const app = new Hono<Env>({ getPath: normalPath });

  app.use(
    cors({
      origin: (origin) => origin || '*',
      allowMethods: ['GET', 'POST', 'PATCH', 'PUT', 'DELETE', 'OPTIONS'],
      exposeHeaders: ['Location'],
      maxAge: 600,
    }),
  );
  app.use(bodyLimit({ maxSize: maxBodySize }));
  app.use(fullAddresses);
  app.use('/api/*', caller(world));
  app.use(async (c, next) => {
    await next();
    if (c.req.method !== 'GET') world.changed();
  });

  for (const addTo of resources) addTo(app, world);

  app.notFound(() => {
    throw notFound();
  });
  app.onError((error, c) => {
    if (error instanceof ApiError)
      return c.json({ error_code: error.code, error_message: error.message }, error.status);
    console.error(c.req.method, c.req.path, error);
    return c.json({ error_code: errorCodes.general, error_message: 'Something went wrong on our side' }, 500);
  });
  return app;
}
