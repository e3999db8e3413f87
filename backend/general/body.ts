import type { Context } from 'hono';
import { badRequest } from './errors';

/** The JSON of a request, whatever its Content-Type says; {} without a body. */
export async function readJson<T extends object = Record<string, unknown>>(c: Context): Promise<Partial<T>> {
  const text = await c.req.text();
  if (!text.trim()) return {};
  try {
    const value: unknown = JSON.parse(text);
    if (value && typeof value === 'object') return value as Partial<T>;
  } catch {
    // answered below
  }
  throw badRequest('The body is not a JSON record');
}

/** A multipart form. Some callers leave the boundary out of the header: the body begins with it. */
export async function readForm(c: Context) {
  const bytes = Buffer.from(await c.req.arrayBuffer());
  const boundary = /^--([^\r\n]+)\r?\n/.exec(bytes.subarray(0, 200).toString('latin1'))?.[1];
  if (!boundary) throw badRequest('The body is not a multipart form');
  const headers = { 'Content-Type': `multipart/form-data; boundary=${boundary}` };
  return new Response(bytes, { headers }).formData().catch(() => {
    throw badRequest('The form is broken');
  });
}
