import { createHash, createHmac } from 'node:crypto';
import type { Context } from 'hono';
import { parse, readForm } from '../general/body';
import { loadSharp, typeOf } from '../photos';
import type { World } from '../world';

/** Names of fields and headers by which a reader of the log could sign in as somebody else. */
const secret =
  /password|^(access_?|ephemeral_?|id_?|identity_?|refresh_?|x-pell-auth-)?token$|^authorization|^server_?auth_?code$|^(login|restore|confirmation)_code$/i;

/** Returns a function that masks secrets. The same secret always gets the same mask, so that tests can compare. */
export const maskedBy = ({ state }: World) => {
  const mark = (value: string) =>
    `masked-${createHmac('sha256', state.secret).update(value).digest('hex').slice(0, 8)}`;
  const mask = (value: unknown): unknown => {
    if (Array.isArray(value)) return value.map(mask);
    if (typeof value !== 'object' || value === null) return value;
    return Object.fromEntries(
      Object.entries(value).map(([key, inner]) => [
        key,
        secret.test(key) && typeof inner === 'string' ? mark(inner) : mask(inner),
      ]),
    );
  };
  return mask;
};

async function describe(bytes: Buffer) {
  const type = typeOf(bytes);
  const sharp = type && (await loadSharp());
  const { width, height } = sharp
    ? await sharp(bytes)
        .metadata()
        .catch(() => ({ width: 0, height: 0 }))
    : {};
  return { bytes: bytes.length, type, width, height, sha1: createHash('sha1').update(bytes).digest('hex') };
}

const parsed = (text: string): unknown => {
  try {
    return parse(text);
  } catch {
    return text;
  }
};

/** A request's body as the log shows it: JSON as it is, files by size and type. */
export async function bodyOf(c: Context): Promise<unknown> {
  const bytes = Buffer.from(await c.req.arrayBuffer());
  if (!bytes.length) return null;
  if (c.req.path.startsWith('/storage/')) return describe(bytes);
  if (!bytes.subarray(0, 2).equals(Buffer.from('--'))) return parsed(bytes.toString());
  const fields = Object.entries(await readForm(c)).map(async ([name, value]) => [
    name,
    typeof value === 'string' ? parsed(value) : await describe(value),
  ]);
  return Object.fromEntries(await Promise.all(fields));
}
