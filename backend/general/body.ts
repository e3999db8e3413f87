import type { Context } from 'hono';
import { badRequest } from './errors';

function parse<T extends object>(text: string): Partial<T> {
  if (!text.trim()) return {};
  try {
    const value: unknown = JSON.parse(text);
    if (value && typeof value === 'object') return value as Partial<T>;
  } catch {
    // answered below
  }
  throw badRequest('The body is not a JSON record');
}

/** The JSON of a request, whatever its Content-Type says; {} without a body. */
export const readJson = async <T extends object = Record<string, unknown>>(c: Context) => parse<T>(await c.req.text());

/**
 * The fields of a multipart form: texts, and files as bytes. Some callers leave the boundary out of the header, so it is
 * taken from where the body begins.
 */
export async function readForm(c: Context): Promise<Record<string, string | Buffer>> {
  const bytes = Buffer.from(await c.req.arrayBuffer());
  const boundary = /^--([^\r\n]+)\r?\n/.exec(bytes.subarray(0, 200).toString('latin1'))?.[1];
  const headers = { 'Content-Type': `multipart/form-data; boundary=${boundary}` };
  const form = await new Response(bytes, { headers }).formData().catch(() => {
    throw badRequest('The body is not a multipart form');
  });
  const fields: Record<string, string | Buffer> = {};
  for (const [name, value] of form as unknown as Iterable<[string, string | Blob]>)
    fields[name] = typeof value === 'string' ? value : Buffer.from(await value.arrayBuffer());
  return fields;
}

/** What comes as JSON, or as a form with the JSON in its part "payload" and a photo in "image". */
export async function readPayload<T extends object>(c: Context): Promise<{ payload: Partial<T>; image?: Buffer }> {
  const text = await c.req.text();
  if (!text.startsWith('--')) return { payload: parse<T>(text) };
  const { payload, image } = await readForm(c);
  return { payload: parse<T>(`${payload ?? ''}`), image: Buffer.isBuffer(image) ? image : undefined };
}
