import { setTimeout as sleep } from 'node:timers/promises';
import type { MiddlewareHandler } from 'hono';
import { findByEmail } from '../accounts';
import { readJson } from '../general/body';
import { notFound } from '../general/errors';
import type { App, Env } from '../resource';
import { signIn } from '../resources/authorize/signIn';
import { accountOf } from '../resources/profiles/account';
import { mergeProfile } from '../resources/profiles/change';
import { isPart, type User } from '../users';
import type { World } from '../world';
import { createLog } from './log';
import { createRules, type Rule } from './rules';

const loopback = /^(::1|(::ffff:)?127\..+)$/;

/** Refuses requests from other machines. Tests that call the server without a connection may pass. */
const nearby: MiddlewareHandler<Env> = (c, next) => {
  const incoming = c.env?.incoming;
  if (incoming && !loopback.test(incoming.socket.remoteAddress ?? '')) throw notFound();
  return next();
};

/** Changes a user for a test: the profile, its accuracy, and what resources store, by the name of the part. */
function changeUser(user: User, { accuracy, ...changes }: Partial<Record<string, object>>) {
  if (accuracy) user.accuracy = { ...user.accuracy, ...accuracy };
  const [parts, profile] = [true, false].map((wanted) =>
    Object.fromEntries(Object.entries(changes).filter(([key]) => isPart(key) === wanted)),
  );
  Object.assign(user.parts, parts);
  mergeProfile(user.profile, profile);
}

/** What tests use to stage faults, move the clock and read what the app did. The routes begin with "/__test/". */
export function addSwitches(app: App, world: World) {
  const log = createLog(world);
  const rules = createRules(world);
  const { clock } = world;

  const userWith = (idOrEmail: unknown) => {
    const user = world.state.users[String(idOrEmail)] ?? findByEmail(world, String(idOrEmail));
    if (!user) throw notFound(`There is no user ${idOrEmail}`);
    return user;
  };

  app.use('/__test/*', nearby);

  app.post('/__test/rules', async (c) => {
    rules.add((await readJson<Rule[]>(c)) as Rule[]);
    return c.json({});
  });
  app.delete('/__test/rules', (c) => {
    rules.clear();
    return c.json({});
  });
  app.post('/__test/next', async (c) => {
    const { kind = '', answers = [] } = await readJson<{ kind: string; answers: unknown[] }>(c);
    (world.queues[kind] ??= []).push(...answers);
    return c.json({});
  });

  app.get('/__test/log', (c) => c.json(log.find(c.req.query())));
  app.delete('/__test/log', (c) => {
    log.clear();
    return c.json({});
  });
  app.get('/__test/wait', async (c) => {
    const { count = '1', timeout = '10000', ...wanted } = c.req.query();
    const found = await log.wait(wanted, Number(count), Number(timeout));
    return c.json(found, found.length >= Number(count) ? 200 : 408);
  });
  app.get('/__test/events', (c) => c.json(world.events));
  app.get('/__test/records', (c) => c.json(world.state.records));
  app.get('/__test/outbox', (c) => {
    const email = c.req.query('email');
    return c.json(world.state.outbox.filter((mail) => !email || mail.email === email));
  });

  app.put('/__test/config', async (c) => {
    for (const [key, value] of Object.entries(await readJson<Record<string, string | null>>(c)))
      if (value) world.remoteConfig[key] = value;
      else delete world.remoteConfig[key];
    return c.json(world.remoteConfig);
  });
  app.patch('/__test/users/:user', async (c) => {
    const user = userWith(c.req.param('user'));
    changeUser(user, await readJson(c));
    return c.json(accountOf(user));
  });
  app.post('/__test/login', async (c) => c.json(signIn(userWith((await readJson(c)).email))));
  app.post('/__test/expire', async (c) => {
    userWith((await readJson(c)).user).accessTokens = [];
    return c.json({});
  });

  app.post('/__test/clock', async (c) => {
    const { advance = 0, now } = await readJson<{ advance: number; now: number }>(c);
    clock.advance(now === undefined ? advance : now - clock.now());
    return c.json({ now: clock.now() });
  });
  app.post('/__test/speed', async (c) => {
    clock.setWaits((await readJson<{ factor: number }>(c)).factor ?? 1);
    return c.json({});
  });
  let running = 0;
  app.post('/__test/reset', async (c) => {
    const { seed = 'default' } = await readJson<{ seed: 'default' | 'empty' }>(c);
    do {
      clock.reset();
      await sleep(5);
    } while (running); // a request that still runs would use up what the next test stages
    world.reset(seed);
    rules.clear();
    log.clear();
    return c.json({});
  });

  // from here on, only for the app's own requests
  app.use(log.write, rules.apply);
  app.use('/api/*', async (_, next) => {
    running++;
    await next().finally(() => running--);
  });
}
