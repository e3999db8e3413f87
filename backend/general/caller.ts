import type { MiddlewareHandler } from 'hono';
import type { Env } from '../resource';
import type { User } from '../users';
import type { World } from '../world';
import { ApiError, errorCodes } from './errors';

/** Calls that anybody may make, signed in or not. */
const open =
  /^\/api\/(health|authorize|(v\d+\/)?handbooks|app_start|arbitrary_data|statistics|feedback|country_info)(\/|$)/;

function whoCalls({ state }: World, request: Request): User | undefined {
  const token = request.headers.get('X-Pell-Auth-Token');
  return token ? Object.values(state.users).find((user) => user.accessTokens.includes(token)) : undefined;
}

/** Finds the user by the token in the request. */
export const identify =
  (world: World): MiddlewareHandler<Env> =>
  (c, next) => {
    const user = whoCalls(world, c.req.raw);
    if (user) {
      c.set('user', user);
      c.set('visitor', user);
    }
    return next();
  };

/** Refuses requests without a valid token, except for calls that anybody may make. */
export const needToken: MiddlewareHandler<Env> = (c, next) => {
  if (c.var.visitor || open.test(c.req.path)) return next();
  throw new ApiError(401, errorCodes.wrongCredentials, 'Sign in again');
};

/**
 * The path by which a request finds its route. Callers send doubled and trailing slashes, and name themselves in
 * "profiles/…" by "me" or by their own id: routes always see "/api/profiles/me".
 */
export const pathOf = (world: World) => (request: Request) => {
  const path = new URL(request.url).pathname.replace(/\/{2,}/g, '/').replace(/(?<=.)\/$/, '');
  return path.replace(/(?<=^\/api\/(?:v\d+\/)?profiles\/)[^/]+/, (name) =>
    name === whoCalls(world, request)?.profile.user_id ? 'me' : name,
  );
};
