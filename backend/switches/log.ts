import type { Context, MiddlewareHandler } from 'hono';
import type { Env } from '../resource';
import type { World } from '../world';
import { bodyOf, maskedBy } from './masked';

interface Entry {
  n: number;
  time: number;
  origin: string | null;
  user: string | null;
  method: string;
  path: string;
  /** Parameters by name. If one occurs several times, its values are joined by commas. */
  query: Record<string, string>;
  headers: unknown;
  body: unknown;
  /** Null until the reply is sent. */
  status: number | null;
  ms: number | null;
}

export interface Wanted {
  method?: string;
  path?: string;
  since?: string;
}

/** Logs every request, for tests. */
export function createLog(world: World) {
  let entries: Entry[] = [];
  let n = 0;
  const waiting = new Set<() => void>();

  const find = ({ method, path, since }: Wanted) =>
    entries.filter(
      (entry) =>
        (!method || entry.method === method) &&
        (!path || new RegExp(path).test(entry.path)) &&
        (!since || entry.n > Number(since)),
    );

  async function enter(c: Context<Env>) {
    const mask = maskedBy(world);
    const entry: Entry = {
      n: ++n,
      time: world.clock.now(),
      origin: c.req.header('Origin') ?? null,
      user: c.var.visitor?.profile.user_id ?? null,
      method: c.req.method,
      path: c.req.path,
      query: Object.fromEntries(Object.entries(c.req.queries()).map(([name, values]) => [name, values.join(',')])),
      headers: mask(c.req.header()),
      body: mask(await bodyOf(c).catch(() => 'unreadable')),
      status: null,
      ms: null,
    };
    entries.push(entry);
    waiting.forEach((check) => check());
    return entry;
  }

  const write: MiddlewareHandler<Env> = async (c, next) => {
    const began = Date.now();
    const entry = await enter(c);
    await next();
    entry.status = c.res.status;
    entry.ms = Date.now() - began;
  };

  /** Resolves to the requests that fit, as soon as there are `count` of them or the time is up. */
  const wait = (wanted: Wanted, count: number, timeoutMs: number) =>
    new Promise<Entry[]>((resolve) => {
      const done = () => {
        clearTimeout(timer);
        waiting.delete(check);
        resolve(find(wanted));
      };
      const check = () => find(wanted).length >= count && done();
      const timer = setTimeout(done, timeoutMs);
      waiting.add(check);
      check();
    });

  return { write, find, wait, clear: () => void (entries = []) };
}
