import type { MiddlewareHandler } from 'hono';

const own = '/(?:storage|static|site|shops|outside)/';

/** Records keep our own addresses without the host, since a phone, a browser and a test each call us by another. */
export const withoutHost = (address: string) => address.replace(new RegExp(`^https?://[^/]+(?=${own})`), '');

/** Completes the addresses in a JSON reply with the host by which we were called. */
export const fullAddresses: MiddlewareHandler = async (c, next) => {
  await next();
  if (!c.res.headers.get('Content-Type')?.startsWith('application/json')) return;
  const text = await c.res.text();
  const { origin } = new URL(c.req.url);
  c.res = new Response(text.replace(new RegExp(`"(?=${own})`, 'g'), `"${origin}`), c.res);
};
