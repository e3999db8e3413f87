import { expect, test } from './harness';

/** In letters. A blank page has 330,000 of them. */
const limit = 1_100_000;

test('the app starts without the code of later screens', async ({ request, backend: { url } }) => {
  const page = await (await request.get(url)).text();
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(async ([, file]) =>
    (await request.get(url + file)).text(),
  );
  const size = (await Promise.all(scripts)).join('').length;
  expect(size, 'The start has grown: docs/start.md tells how to keep it quick').toBeLessThan(limit);
});
