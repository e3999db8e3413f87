import { Directory, File, Paths } from 'expo-file-system';
import { Image } from 'expo-image';
import { ImageManipulator, type ImageManipulatorContext, type ImageRef, SaveFormat } from 'expo-image-manipulator';
import { randomUuid } from './uuid';

export type Photo = { uri: string; width: number; height: number };
/** In pixels of the photo. The box may reach outside of it. */
export type Box = { x: number; y: number; width: number; height: number };

/** Some shops write these characters in their pictures' addresses as they are. */
const refusedByAndroid = /[|{}^[\]\\`<>" ]/g;
const isRemote = (uri: string) => /^https?:/.test(uri);

/**
 * Runs `work` with the address of a photo that lies on the phone. Android's image manipulator may end the app when it
 * opens a web address itself: it answers twice if that fails and the connection comes back.
 */
async function withLocalCopy<Result>(uri: string, work: (local: string) => Promise<Result>): Promise<Result> {
  if (!isRemote(uri)) return work(uri);
  const copy = new File(Paths.cache, `${randomUuid()}.jpg`);
  try {
    await File.downloadFileAsync(uri.replace(refusedByAndroid, encodeURIComponent), copy);
    return await work(copy.uri);
  } finally {
    if (copy.exists) copy.delete();
  }
}

/**
 * Opens the photo, turned upright, only while `work` runs: an open photo takes 50 MB, and phones free the memory too
 * late. React Native's own `Image.getSize` can't read the addresses of an iPhone's library.
 */
const withPhoto = <Result>(
  uri: string,
  work: (photo: ImageRef, edit: ImageManipulatorContext) => Result | Promise<Result>,
): Promise<Result> =>
  withLocalCopy(uri, async (local) => {
    const edit = ImageManipulator.manipulate(local);
    try {
      const photo = await edit.renderAsync();
      try {
        return await work(photo, edit);
      } finally {
        photo.release();
      }
    } finally {
      edit.release();
    }
  });

/** A native picture can't be spread or copied, as it has no properties of its own: name the ones that you need. */
const sizeOf = ({ width, height }: ImageRef) => ({ width, height });

export const photoSize = (uri: string): Promise<{ width: number; height: number }> => withPhoto(uri, sizeOf);

/** `max` is in pixels, and holds for both sides unless `maxHeight` is given. `quality` goes from 0 to 1. */
export type Fit = { max: number; maxHeight?: number; quality: number; crop?: Box };

/** Makes a JPEG that fits into max x max pixels and is never larger than the photo. */
export const fitPhoto = (uri: string, options: Fit): Promise<Photo> =>
  withPhoto(uri, async (photo, edit) => {
    const part = options.crop ? insideOf(photo, options.crop) : { x: 0, y: 0, ...sizeOf(photo) };
    const { x: originX, y: originY, width, height } = part;
    const scale = Math.min(1, options.max / width, (options.maxHeight ?? options.max) / height);
    // without a crop, skips it: Android would copy the whole photo
    if (options.crop) edit.crop({ originX, originY, width, height });
    edit.resize({ width: Math.round(width * scale), height: Math.round(height * scale) });
    const small = await edit.renderAsync();
    try {
      return await small.saveAsync({ format: SaveFormat.JPEG, compress: options.quality });
    } finally {
      small.release();
    }
  });

/** Returns the part of the box that lies within the photo, in whole pixels: phones can't cut out anything else. */
export function insideOf(photo: { width: number; height: number }, { x, y, width, height }: Box): Box {
  const [left, top] = [Math.max(0, Math.round(x)), Math.max(0, Math.round(y))];
  return {
    x: left,
    y: top,
    width: Math.min(photo.width, Math.round(x + width)) - left,
    height: Math.min(photo.height, Math.round(y + height)) - top,
  };
}

/** The photo's bytes and their type, to be sent as a request's body. */
export const photoBlob = async (uri: string): Promise<Blob> =>
  isRemote(uri) ? (await fetch(uri)).blob() : new File(uri);

/** Adds the photo to a form. */
export async function appendPhoto(form: FormData, name: string, uri: string): Promise<void> {
  form.append(name, await photoBlob(uri), 'file');
}

/** The photo's bytes as Base64 text. */
export const convertImageToBase64 = (uri: string): Promise<string> => new File(uri).base64();

const folder = () => new Directory(Paths.document, 'photos');
/** All kept copies whose names begin with `start`, newest first. */
const copiesOf = (start: string) =>
  folder().exists
    ? folder()
        .list()
        .filter((entry) => entry instanceof File && entry.name.startsWith(start))
        .sort((one, other) => (one.name < other.name ? 1 : -1))
    : [];
const nameOf = (copy: { name: string }) => copy.name.split('@')[0];

/** Keeps a copy of the photo under a name, also over restarts of the app. Resolves to the copy's address. */
export async function keepPhoto(name: string, uri: string): Promise<string> {
  folder().create({ intermediates: true, idempotent: true });
  const former = copiesOf(`${name}@`);
  // a new address for each copy, as pictures are cached by address
  const copy = new File(folder(), `${name}@${Date.now()}.jpg`);
  if (isRemote(uri)) await File.downloadFileAsync(uri, copy);
  else await new File(await asFile(uri)).copy(copy);
  former.slice(1).forEach((photo) => photo.delete()); // keeps the last one, as an open page may still show it
  return copy.uri;
}

/** The photos of an iPhone's library are no files. */
const asFile = async (uri: string) =>
  uri.startsWith('ph:') ? (await fitPhoto(uri, { max: 2048, quality: 0.95 })).uri : uri;

/** Resolves to the current address of a kept photo. Don't store it: an update of the app can change it. */
export const keptPhoto = async (name: string): Promise<string | null> => copiesOf(`${name}@`)[0]?.uri ?? null;

/** The folder for copies of kept photos. The phone may empty it while the app is closed. */
const opened = 'KeptPhotos';
/** Whether that folder has been emptied since the app's start. */
let isTidy = false;

/**
 * Resolves to the kept photos whose names begin with `start`, sorted by name. The addresses are those of further copies:
 * pages can show them even when the kept photos have been dropped.
 */
export async function openPhotos(start: string): Promise<{ name: string; uri: string }[]> {
  const photos = copiesOf(start).reverse();
  return Promise.all(
    photos.map(async (photo) => ({
      name: nameOf(photo),
      uri: await openCopy(photo).catch(() => photo.uri), // the phone is full
    })),
  );
}

async function openCopy(photo: ReturnType<typeof copiesOf>[number]): Promise<string> {
  const place = new Directory(Paths.cache, opened);
  if (!isTidy && place.exists) place.delete();
  isTidy = true;
  place.create({ intermediates: true, idempotent: true });
  const copy = new File(place, `${randomUuid()}.jpg`);
  await photo.copy(copy);
  return copy.uri;
}

/** Deletes the kept photos of these names. */
export async function dropPhotos(names: readonly string[]): Promise<void> {
  for (const name of names) for (const copy of copiesOf(`${name}@`)) copy.delete();
}

/** Folders in which the camera, the photo picker and this app leave temporary files. */
const leftovers = ['Camera', 'ImagePicker', 'ImageManipulator', 'Shared', opened];

/** Deletes all photos that the app has stored. A folder that can't be deleted keeps none of the others. */
export async function forgetPhotos(): Promise<void> {
  const folders = [folder(), ...leftovers.map((name) => new Directory(Paths.cache, name))];
  await Promise.allSettled([
    ...folders.map(async (one) => one.exists && one.delete()),
    Image.clearDiskCache(), // has copies of all pictures that were shown, also of photos
  ]);
}
