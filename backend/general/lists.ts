import type { Context } from 'hono';

/** A list in the query, written `a[]=1&a[]=2`, `a=1&a=2` or `a=1,2`. Empty = no filter. */
export const queryList = (c: Context, name: string) =>
  [...(c.req.queries(`${name}[]`) ?? []), ...(c.req.queries(name) ?? [])]
    .flatMap((text) => text.split(','))
    .filter(Boolean);

export const queryNumbers = (c: Context, name: string) => queryList(c, name).map(Number);

/** One page of a list, as `limit` and `offset` ask for it. */
export function pageOf<T>(c: Context, all: T[], defaultLimit = all.length) {
  const number = (name: string, otherwise: number) => {
    const value = Number(c.req.query(name) || otherwise);
    return Number.isInteger(value) && value >= 0 ? value : otherwise;
  };
  const [offset, limit] = [number('offset', 0), number('limit', defaultLimit)];
  return { items: all.slice(offset, offset + limit), total_count: all.length, offset, limit };
}
