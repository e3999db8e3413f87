import type { MiddlewareHandler } from 'hono';
import type { Env } from '../resource';
import type { World } from '../world';
import { ApiError, errorCodes } from './errors';

/** Calls that anybody may make, signed in or not. */
const open =
  /^\/api\/(health|authorize|(v\d+\/)?handbooks|app_start|arbitrary_data|statistics|feedback|country_info)(\/|$)/;

/** Finds out who calls. Without a valid token only the open calls are answered. */
export const caller =
  (world: World): MiddlewareHandler<Env> =>
  async (c, next) => {
    const { users, tokens } = world.state;
    const user = users[tokens[c.req.header('X-Pell-Auth-Token') ?? '']];
    if (user) {
      c.set('user', user);
      c.set('visitor', user);
    } else if (!open.test(c.req.path)) {
      throw new ApiError(401, errorCodes.wrongCredentials, 'Sign in again');
    }
    await next();
  };
