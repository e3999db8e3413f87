import type { HttpBindings } from '@hono/node-server';
import type { Hono } from 'hono';
import type { User } from './users';
import type { World } from './world';

export type Env = {
  /** The connection. Undefined when a test calls the server without a port. */
  Bindings: HttpBindings | undefined;
  Variables: {
    /** The user by the token in the request. Always there in calls that need a token (see general/caller.ts). */
    user: User;
    /** The same user in calls that anybody may make: undefined without a token. */
    visitor?: User;
  };
};

export type App = Hono<Env>;

/**
 * One resource of the backend. It adds its routes to the server, with full paths such as "/api/feedback". Addresses in
 * replies may begin with "/storage/", "/static/" …: the server adds the host.
 */
export type Resource = (app: App, world: World) => void;
