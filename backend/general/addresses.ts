import type { MiddlewareHandler } from 'hono';

const own = '/(?:storage|static|site|shops|outside)/';

/**
 * Removes the host from addresses on this server. They are stored without it, since a phone, a browser and a test each
 * reach the server under another host.
 */
export const withoutHost = (address: string) => address.replace(new RegExp(`^https?://[^/]+(?=${own})`), '');

/** Adds the host again to the addresses in a JSON reply: the one that the caller has used. */
export const fullAddresses: MiddlewareHandler = async (c, next) => {
  await next();
  if (!c.res.headers.get('Content-Type')?.startsWith('application/json')) return;
  const text = await c.res.text();
  const { origin } = new URL(c.req.url);
  c.res = new Response(text.replace(new RegExp(`"(?=${own})`, 'g'), `"${origin}`), c.res);
};
