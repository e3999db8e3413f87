import type { Picture } from '../account';
import type { QueryConfig } from '../storeQueries';
import { offeredHandbooks } from './offeredHandbooks';
import { query } from './query';
import { routes } from './routes';

type Value = string | number;
type Names<Route> = Route extends `${string}<${infer Name}>${infer Rest}` ? Name | Names<Rest> : never;
/** The arguments of a route's function: the values for the names in the route, if there are any, then the body. */
type Arguments<Route> = [Names<Route>] extends [never]
  ? [body?: object | string]
  : [values: Record<Names<Route>, Value>, body?: object | string];
type RouteQueries = { [Name in keyof typeof routes]: (...given: Arguments<(typeof routes)[Name]>) => QueryConfig };

const routeQueries = Object.fromEntries(
  Object.entries(routes).map(([name, route]) => [name, (...given: unknown[]) => queryOf(route, given)]),
) as RouteQueries;

function queryOf(route: string, given: unknown[]) {
  const [method, path] = route.split(' ') as ['GET', string];
  const values = path.includes('<') ? (given.shift() as Record<string, Value>) : {};
  const filled = path.replace(/<(\w+)>/g, (_, name) => encodeURIComponent(values[name]));
  return query(method, filled, { body: given[0] as object | undefined, force: true });
}

/** Requests that the backend offers but the app never makes. They aren't part of the app's code. */
export const offeredQueries = {
  ...routeQueries,
  ...offeredHandbooks,
  getAvatar: (id: string) =>
    query<Picture>('GET', `profiles/${id}/avatar`, { force: true, entities: (avatar) => ({ avatar }) }),
};
