import { deleteRecord, deleteRecords, readRecord, recordNames, writeRecord } from './records.web';

export type Photo = { uri: string; width: number; height: number };
/** In pixels of the photo. The box may reach outside of it. */
export type Box = { x: number; y: number; width: number; height: number };

export const photoBlob = async (uri: string): Promise<Blob> => (await fetch(uri)).blob();

/** Adds the photo to a form, as a JPEG. */
export async function appendPhoto(form: FormData, name: string, uri: string): Promise<void> {
  form.append(name, await photoBlob(uri), 'file');
}

/** The photo's bytes as Base64 text. */
export async function convertImageToBase64(uri: string): Promise<string> {
  const photo = await photoBlob(uri);
  return new Promise((done, fail) => {
    const reader = new FileReader();
    reader.onload = () => done(String(reader.result).split(',')[1]);
    reader.onerror = () => fail(reader.error);
    reader.readAsDataURL(photo);
  });
}

export async function photoSize(uri: string): Promise<{ width: number; height: number }> {
  const bitmap = await createImageBitmap(await photoBlob(uri));
  const { width, height } = bitmap;
  bitmap.close();
  return { width, height };
}

/** `max` is in pixels, and holds for both sides unless `maxHeight` is given. `quality` goes from 0 to 1. */
export type Fit = { max: number; maxHeight?: number; quality: number; crop?: Box };

/**
 * Makes a JPEG that fits into max x max pixels and is never larger than the photo. Parts of the crop that lie outside
 * of the photo are white.
 */
export async function fitPhoto(uri: string, options: Fit): Promise<Photo> {
  const bitmap = await createImageBitmap(await photoBlob(uri));
  const box = options.crop ?? { x: 0, y: 0, width: bitmap.width, height: bitmap.height };
  const scale = Math.min(1, options.max / box.width, (options.maxHeight ?? options.max) / box.height);
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(box.width * scale);
  canvas.height = Math.round(box.height * scale);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('This browser draws no pictures');
  context.fillStyle = '#fff';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.imageSmoothingQuality = 'high';
  context.drawImage(bitmap, -box.x * scale, -box.y * scale, bitmap.width * scale, bitmap.height * scale);
  bitmap.close();
  const jpeg = await new Promise<Blob>((done, fail) =>
    canvas.toBlob((blob) => (blob ? done(blob) : fail(new Error('Not a picture'))), 'image/jpeg', options.quality),
  );
  return { uri: URL.createObjectURL(jpeg), width: canvas.width, height: canvas.height };
}

const prefix = 'photo:';

/** Keeps a copy of the photo under a name, also over reloads of the page. Resolves to the copy's address. */
export async function keepPhoto(name: string, uri: string): Promise<string> {
  const photo = await photoBlob(uri);
  await writeRecord(prefix + name, photo);
  return URL.createObjectURL(photo);
}

/** Resolves to the address of a kept photo. Don't store it: the browser gives the photo a new one after each reload. */
export async function keptPhoto(name: string): Promise<string | null> {
  const photo = await readRecord<Blob>(prefix + name);
  return photo ? URL.createObjectURL(photo) : null;
}

/** Resolves to the kept photos whose names begin with `start`, sorted by name. */
export async function openPhotos(start: string): Promise<{ name: string; uri: string }[]> {
  const names = (await recordNames(prefix + start)).map((name) => name.slice(prefix.length));
  const photos = await Promise.all(names.map(async (name) => ({ name, uri: await keptPhoto(name) })));
  return photos.filter((photo): photo is { name: string; uri: string } => photo.uri !== null);
}

/** Deletes the kept photos of these names. */
export async function dropPhotos(names: readonly string[]): Promise<void> {
  for (const name of names) await deleteRecord(prefix + name);
}

/** Deletes all kept photos. */
export const forgetPhotos = async (): Promise<void> => void (await deleteRecords(prefix));
