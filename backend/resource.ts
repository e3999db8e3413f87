import type { HttpBindings } from '@hono/node-server';
import type { Hono } from 'hono';
import type { User } from './users';
import type { World } from './world';

export type Env = {
  /** The connection; none when a test asks the app without a port. */
  Bindings: HttpBindings | undefined;
  Variables: {
    /** Whose token came along. There in every call that needs one (see general/caller.ts). */
    user: User;
    /** The same in calls that anybody may make. */
    visitor?: User;
  };
};

export type App = Hono<Env>;

/**
 * One resource of the backend: puts its routes into the app, with full paths such as "/api/feedback".
 * An address in a reply may begin with "/storage/", "/static/" …: the server completes it.
 */
export type Resource = (app: App, world: World) => void;
