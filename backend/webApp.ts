import { readFile } from 'node:fs/promises';
import { extname, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { App } from './resource';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.woff2': 'font/woff2',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
};
const worthPacking = ['.html', '.js', '.css', '.json', '.svg', '.ttf', '.otf'];

const brotli = (bytes: Buffer) => promisify(brotliCompress)(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } });
const packers: Record<string, (bytes: Buffer) => Promise<Buffer>> = { br: brotli, gzip: promisify(gzip) };

/** Files with a hash in their name never change. */
const hashed = /[.-][\da-f]{16,}\./;

/** Paths of the backend itself. */
const ours = /^\/(api|storage|static|site|shops|outside|__test)(\/|$)/;

/** Serves the built web app. An address that isn't a file opens the app, too. */
export function addWebApp(app: App, folder: string) {
  const root = resolve(folder);
  const packed = new Map<string, Promise<Buffer>>();

  const read = (path: string) => {
    const file = resolve(root, `.${path}`);
    return file.startsWith(root + sep) ? readFile(file).catch(() => undefined) : undefined;
  };

  app.get('*', async (c, next) => {
    if (ours.test(c.req.path)) return next();
    const wanted = decodeURIComponent(c.req.path);
    const found = await read(wanted);
    const name = found ? wanted : '/index.html';
    const bytes = found ?? (extname(wanted) ? undefined : await read(name));
    if (!bytes) return c.text('Not found', 404);

    const isFixed = hashed.test(name);
    const headers: Record<string, string> = {
      'Content-Type': types[extname(name)] ?? 'application/octet-stream',
      'Cache-Control': isFixed ? 'public, max-age=31536000, immutable' : 'no-cache',
    };
    const accepted = c.req.header('Accept-Encoding') ?? '';
    const packing =
      worthPacking.includes(extname(name)) && Object.keys(packers).find((kind) => accepted.includes(kind));
    if (!packing) return c.body(new Uint8Array(bytes), 200, headers);

    const key = `${packing} ${name}`;
    const body = (isFixed && packed.get(key)) || packers[packing](bytes);
    if (isFixed) packed.set(key, body);
    return c.body(new Uint8Array(await body), 200, {
      ...headers,
      'Content-Encoding': packing,
      Vary: 'Accept-Encoding',
    });
  });
}
