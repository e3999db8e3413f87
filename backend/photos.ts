import { createHmac, randomBytes } from 'node:crypto';
import { mkdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import type { Metadata } from 'sharp';
import { withoutHost } from './general/addresses';
import type { Pic, Slice } from './records';
import type { World } from './world';

/**
 * Photos that the app uploads. Anybody who knows the address of a photo may read it; writing needs the signature that
 * was given out with the address.
 */

const addressForm = /^\/storage\/uploads\/(\w+\/[\da-f]{32}\.\w+)$/;

export const newAddress = (folder: string, extension: string) =>
  `/storage/uploads/${folder}/${randomBytes(16).toString('hex')}.${extension}`;

export const signatureOf = ({ state }: World, address: string) =>
  createHmac('sha256', state.secret).update(address).digest('hex');

/** The file of a photo; undefined for an address elsewhere. */
function fileOf({ dataDir }: World, address: string) {
  const name = addressForm.exec(withoutHost(address))?.[1];
  return name && join(dataDir, 'uploads', name);
}

const firstBytes: [type: string, form: RegExp][] = [
  ['image/jpeg', /^\xff\xd8\xff/],
  ['image/png', /^\x89PNG/],
  ['image/webp', /^RIFF....WEBP/s],
  ['image/heic', /^....ftyp(heic|heix|hevc|mif1|msf1)/s],
];

/** The type by the first bytes, whatever the file's name says; undefined if it isn't a photo. */
export const typeOf = (bytes: Buffer) =>
  firstBytes.find(([, form]) => form.test(bytes.subarray(0, 16).toString('latin1')))?.[0];

export async function keepPhoto(world: World, address: string, bytes: Buffer) {
  const file = fileOf(world, address);
  if (!file) throw new Error(`Not an address for photos: ${address}`);
  await mkdir(dirname(file), { recursive: true });
  await writeFile(`${file}.new`, bytes);
  await rename(`${file}.new`, file);
}

export async function readPhoto(world: World, address: string): Promise<Buffer | undefined> {
  const file = fileOf(world, address);
  return file ? readFile(file).catch(() => undefined) : undefined;
}

export async function removePhoto(world: World, address: string) {
  const file = fileOf(world, address);
  if (file) await rm(file, { force: true });
}

/** The image library takes a moment to load, so it is only loaded for work on pixels. */
export const loadSharp = async () => (await import('sharp')).default;

const widths = { middle: 600, large: 900, small: 300 };

/** An uploaded photo in its four sizes. If it is gone or can't be read, width and height are 0. */
export async function photoPicture(world: World, address: string): Promise<Pic> {
  const url = withoutHost(address);
  const bytes = await readPhoto(world, url);
  const sharp = await loadSharp();
  const read: Partial<Metadata> = bytes
    ? await sharp(bytes)
        .metadata()
        .catch(() => ({}))
    : {};
  const { width = 0, height = 0 } = read.autoOrient ?? {};

  const slice = (title: string, most: number): Slice => {
    const shown = Math.min(most, width);
    const address = shown < width ? `${url}?width=${shown}` : url;
    return { url: address, width: shown, height: Math.round((height * shown) / (width || 1)), title };
  };
  return {
    slices_info: [slice('origin', width), ...Object.entries(widths).map(([title, most]) => slice(title, most))],
  };
}
