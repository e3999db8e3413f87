import { mkdtempSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { catalogItems } from '../content/catalog';
import { keepPhoto, loadSharp, newAddress } from '../photos';
import { startBackend } from '../testClient';
import { drawingOf } from './drawings';
import { drawnFiles } from './drawnFiles';
import { garmentName, outfitName } from './names';
import { outfitPicture } from './outfitPicture';
import { garmentPicture } from './pictures';
import { staticPicture } from './staticPictures';

const sources = join(__dirname, '../../src');
const files = readdirSync(sources, { recursive: true, encoding: 'utf8' }).filter((file) => /\.tsx?$/.test(file));

test('every picture and film that the app names in the static media storage is there', async () => {
  const { call } = startBackend();
  const names = files.flatMap((file) =>
    Array.from(readFileSync(join(sources, file), 'utf8').matchAll(/hardcoded\/[\w /]+(\.\w+)+/g), ([name]) => name),
  );
  expect(names.length).toBeGreaterThan(10);
  for (const name of names) {
    if (/\.mp4$/i.test(name))
      expect([name, (await call(`GET /static/${encodeURI(name)}`)).status]).toEqual([name, 200]);
    else expect([name, staticPicture(name)?.().slice(0, 4)]).toEqual([name, '<svg']);
  }
});

test('players get the part of a film that they ask for', async () => {
  const { app } = startBackend();
  const part = await app.request('/static/hardcoded/frontend/selfie_video/step%201.mp4', {
    headers: { Range: 'bytes=100-199' },
  });
  expect([part.status, (await part.arrayBuffer()).byteLength]).toEqual([206, 100]);
});

test('a whole page of garments can be asked for at once', async () => {
  const { call } = startBackend();
  const addresses = catalogItems.slice(0, 24).map((item) => garmentPicture(item).slices_info[3].url);
  const replies = await Promise.all([...addresses, ...addresses].map((address) => call(`GET ${address}`)));
  expect(new Set(replies.map(({ status }) => status))).toEqual(new Set([200]));
});

test('a picture is drawn once, also when two servers begin it at the same time, and the next finds it there', async () => {
  const folder = join(mkdtempSync(join(tmpdir(), 'drawn-')), 'new');
  const svg = drawingOf(garmentName(catalogItems[0]))!;
  const [one, other] = [drawnFiles(folder), drawnFiles(folder)];
  const [picture, same, equal] = await Promise.all([one, one, other].map((draw) => draw(svg, 300, 'jpeg')));
  expect(same).toBe(picture);
  expect(equal).toEqual(picture);

  const files = readdirSync(folder);
  expect(files).toHaveLength(1);
  writeFileSync(join(folder, files[0]), 'kept');
  expect(String(await drawnFiles(folder)(svg, 300, 'jpeg'))).toBe('kept');
});

test('an outfit shows its own things, and another picture once one is replaced', () => {
  const [one, two, three] = catalogItems;
  const before = outfitName(42, [one, two]);
  expect(before).toMatch(/looks\/42\.jpeg$/);
  expect(outfitName(42, [one, three])).not.toBe(before);
  expect(drawingOf(before)).toContain('<svg');
  expect(drawingOf(before.replace(/\/[^+]+\+/, '/spaceship.big.black+'))).toBeUndefined();
});

test('a thing that the user took a photo of lies in the outfit as that photo', async () => {
  const { app, world } = startBackend();
  const sharp = await loadSharp();
  const address = newAddress('wardrobe_v2', 'png');
  const pink = { width: 60, height: 80, channels: 3 as const, background: '#ff00ff' };
  await keepPhoto(world, address, await sharp({ create: pink }).png().toBuffer());

  const { preview, coordinates } = outfitPicture(7, [catalogItems[0], { photo: address, kind: 'trousers' }]);
  const reply = await app.request(preview.slices_info[3].url);
  const { data, info } = await sharp(await reply.arrayBuffer())
    .raw()
    .toBuffer({ resolveWithObject: true });
  const [left, top, right, bottom] = coordinates[1];
  const middle =
    Math.round(((top + bottom) / 2) * info.height) * info.width + Math.round(((left + right) / 2) * info.width);
  const [red, green, blue] = data.subarray(middle * info.channels);
  expect([red > 240, green < 20, blue > 240]).toEqual([true, true, true]);
});
