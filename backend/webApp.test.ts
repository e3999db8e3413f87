import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { brotliDecompressSync } from 'node:zlib';
import { createServer } from './server';
import { startBackend } from './testClient';

const folder = mkdtempSync(join(tmpdir(), 'web-'));
const script = '/_expo/static/js/web/index-0123456789abcdef0123456789abcdef.js';
mkdirSync(join(folder, 'dist/_expo/static/js/web'), { recursive: true });
writeFileSync(join(folder, 'secret.txt'), 'secret');
writeFileSync(join(folder, 'dist/index.html'), '<title>App</title>');
writeFileSync(join(folder, 'dist', script), 'start()');

const app = createServer(startBackend().world, { webRoot: join(folder, 'dist') });
const get = (path: string) => app.request(path, { headers: { 'Accept-Encoding': 'gzip, br' } });

test('a file with a hash in its name is kept for good, the page itself never', async () => {
  const file = await get(script);
  expect(file.headers.get('Cache-Control')).toContain('immutable');
  expect(brotliDecompressSync(await file.arrayBuffer()).toString()).toBe('start()');
  for (const path of ['/', '/index.html', '/some/page?x=1']) {
    const page = await get(path);
    expect([page.status, page.headers.get('Cache-Control')]).toEqual([200, 'no-cache']);
  }
});

test.each(['/missing.js', '/..%2fsecret.txt', '/%2e%2e/secret.txt', '/site/missing'])(
  '%s is not found',
  async (path) => {
    expect((await get(path)).status).toBe(404);
  },
);

test('a broken address is a bad request', async () => expect((await get('/%E0%A4%A')).status).toBe(400));
