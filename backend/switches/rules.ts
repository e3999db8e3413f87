import type { MiddlewareHandler } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { Env } from '../resource';
import type { World } from '../world';

/** A fault that a test stages for requests to come. */
export interface Rule {
  method?: string;
  /** A pattern for the path, which begins with "/api/", "/storage/" or "/outside/". */
  path?: string;
  user?: string;
  /** How many requests pass before it begins. */
  skip?: number;
  /** How many requests it affects; 0 = all. */
  times?: number;
  then: {
    /** Milliseconds to wait first. */
    delay?: number;
    /** Sends the real reply. */
    pass?: boolean;
    /** Never replies. */
    hang?: boolean;
    /** Closes the connection. */
    drop?: boolean;
    status?: ContentfulStatusCode;
    body?: unknown;
    headers?: Record<string, string>;
  };
}

export function createRules({ clock }: World) {
  let rules: (Rule & { met: number })[] = [];

  function find(method: string, path: string, user?: string) {
    for (const rule of rules) {
      const { skip = 0, times = 1 } = rule;
      const fits =
        (!rule.method || rule.method === method) &&
        (!rule.path || new RegExp(rule.path).test(path)) &&
        (!rule.user || rule.user === user);
      if (!fits) continue;
      rule.met++;
      if (rule.met > skip && (times === 0 || rule.met <= skip + times)) return rule;
    }
    return undefined;
  }

  const apply: MiddlewareHandler<Env> = async (c, next) => {
    const then = find(c.req.method, c.req.path, c.var.visitor?.profile.user_id)?.then;
    if (!then) return next();
    const { delay = 0, status = 200, body = {}, headers = {} } = then;
    if (delay) await clock.until(clock.now() + delay);
    if (then.drop) c.env?.incoming?.socket.destroy();
    if (then.drop || then.hang) return new Promise<never>(() => {});
    if (then.pass || !('status' in then || 'body' in then)) return next();
    return typeof body === 'string' ? c.text(body, status, headers) : c.json(body as object, status, headers);
  };

  return {
    apply,
    add: (added: Rule[]) => void rules.push(...added.map((rule) => ({ ...rule, met: 0 }))),
    clear: () => void (rules = []),
  };
}
