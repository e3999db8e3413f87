import { createHmac } from 'node:crypto';
import type { Context } from 'hono';
import { readJson } from '../general/body';
import type { Env, Resource } from '../resource';

/** The id of an installed app. It sends none of its own, so its device and its network address stand for it. */
const installOf = (c: Context<Env>, secret: string) =>
  createHmac('sha256', secret)
    .update(`${c.req.header('User-Agent')} ${c.env?.incoming?.socket.remoteAddress}`)
    .digest('hex')
    .slice(0, 32);

const eventsKept = 10_000;

/** Analytics, crash reports, session recording and install attribution. Reports, one or a list, are kept for tests. */
export const telemetry: Resource = (app, world) => {
  app.post('/outside/events', async (c) => {
    const time = world.clock.now(); // for reports without a time
    for (const report of [await readJson(c)].flat()) world.events.push({ time, ...report });
    if (world.events.length > eventsKept) world.events.splice(0, eventsKept / 10);
    return c.json({ code: 200 });
  });

  app.get('/outside/attribution', (c) =>
    c.json({
      conversion: { data: { is_first_launch: false } },
      deep_link: world.next('deep_link') ?? { deepLinkStatus: 'NOT_FOUND' },
      id: installOf(c, world.state.secret),
    }),
  );

  /** The push service exchanges an iPhone's token for one of its own. */
  app.post('/outside/push_token', async (c) => c.json({ token: `push-${(await readJson(c)).apple_token}` }));

  /** The feedback chat's bot. */
  app.post('/outside/chat_bot/sendMessage', async (c) => {
    world.report('chat_bot', await readJson(c));
    return c.json({ ok: true });
  });
};
