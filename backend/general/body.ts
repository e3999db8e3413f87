import type { Context } from 'hono';
import { badRequest } from './errors';

type Fields = Record<string, unknown>;
const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Whether a value has the type of the example in all its parts. Deletes null fields: they count as not sent. */
function isLike(value: unknown, example: unknown): boolean {
  if (example === null) return value === null || typeof value === 'string';
  if (Array.isArray(example)) return Array.isArray(value) && value.every((one) => isLike(one, example[0] ?? one));
  if (!isRecord(example)) return typeof value === typeof example;
  if (!isRecord(value)) return false;
  for (const name in example) if (value[name] === null && example[name] !== null) delete value[name];
  return Object.keys(example).every((name) => value[name] === undefined || isLike(value[name], example[name]));
}

/** Whether JSON is nested deeper than any real request. Recursive code would run out of stack on it. */
const isDeep = (value: unknown, left = 40): boolean =>
  typeof value === 'object' && value !== null && (!left || Object.values(value).some((own) => isDeep(own, left - 1)));

/** Parses a JSON record or list; refuses any other text. */
export function parse<T extends object>(text: string, example?: T): Partial<T> {
  if (!text.trim()) return {};
  let value: unknown;
  try {
    // a field of this name would replace the prototype of a record that it is copied into
    value = JSON.parse(text, (name, own) => (name === '__proto__' ? undefined : own) as unknown);
  } catch {
    // refused below
  }
  if (typeof value !== 'object' || value === null || isDeep(value)) throw badRequest('The body is not a JSON record');
  if (example && !isLike(value, example))
    throw badRequest('Something in the body is of another type than it should be');
  return value;
}

/**
 * The JSON of a request, whatever its Content-Type says; {} without a body. The example names the fields that the call
 * takes, each with a value of its type: `readJson(c, { ids: [0], name: '' })`. null in the example stands for a text
 * that may be cleared with null.
 */
export const readJson = async <T extends object = Fields>(c: Context, example?: T) =>
  parse(await c.req.text(), example);

const boundaryOf = (bytes: Buffer) => /^--([^\r\n]+)\r?\n/.exec(bytes.subarray(0, 200).toString('latin1'))?.[1];

/**
 * The fields of a multipart form: texts, and files as bytes. Some callers leave the boundary out of the header, so it
 * is read from the start of the body.
 */
export async function readForm(c: Context): Promise<Record<string, string | Buffer>> {
  const bytes = Buffer.from(await c.req.arrayBuffer());
  const headers = { 'Content-Type': `multipart/form-data; boundary=${boundaryOf(bytes)}` };
  const form = await new Response(bytes, { headers }).formData().catch(() => {
    throw badRequest('The body is not a multipart form');
  });
  const fields: Record<string, string | Buffer> = {};
  for (const [name, value] of form as unknown as Iterable<[string, string | Blob]>)
    fields[name] = typeof value === 'string' ? value : Buffer.from(await value.arrayBuffer());
  return fields;
}

/** Reads a JSON body, or a form with the JSON in its part "payload" and a photo in "image". */
export async function readPayload<T extends object>(c: Context, example?: T) {
  // as bytes: reading a photo as text would spoil it
  const bytes = Buffer.from(await c.req.arrayBuffer());
  if (!boundaryOf(bytes)) return { payload: parse(bytes.toString(), example) };
  const { payload = '', image } = await readForm(c);
  return { payload: parse(payload.toString(), example), image: Buffer.isBuffer(image) ? image : undefined };
}
