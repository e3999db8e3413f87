import { Directory, File, Paths } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { Image } from 'react-native';

export type Photo = { uri: string; width: number; height: number };
/** In pixels of the photo; it may reach outside. */
export type Box = { x: number; y: number; width: number; height: number };

export const photoSize = (uri: string): Promise<{ width: number; height: number }> => Image.getSize(uri);

/** `max` in pixels, for both sides unless `maxHeight` is given. */
export type Fit = { max: number; maxHeight?: number; quality: number; crop?: Box };

/** Makes a JPEG that fits into max x max, never larger than the photo. `quality` is a share of 1. */
export async function fitPhoto(uri: string, options: Fit): Promise<Photo> {
  const size = await photoSize(uri);
  const { x, y, width, height } = options.crop ?? { x: 0, y: 0, ...size };
  const scale = Math.min(1, options.max / width, (options.maxHeight ?? options.max) / height);
  const context = ImageManipulator.manipulate(uri);
  if (options.crop) {
    context.extent({ originX: x, originY: y, width, height, backgroundColor: '#FFFFFF' });
  }
  context.resize({ width: Math.round(width * scale), height: Math.round(height * scale) });
  const image = await context.renderAsync();
  return image.saveAsync({ format: SaveFormat.JPEG, compress: options.quality });
}

/** The photo's bytes, to be sent as a request's body. */
export const photoBlob = async (uri: string): Promise<Blob> => (await fetch(uri)).blob();

/** Adds the photo to a form, as a JPEG. */
export function appendPhoto(form: FormData, name: string, uri: string) {
  const file = { uri, name: 'file', type: 'image/jpeg' }; // React Native reads it when the form is sent
  form.append(name, file as unknown as Blob);
}

/** The photo's bytes as Base64 text. */
export const convertImageToBase64 = (uri: string): Promise<string> => new File(uri).base64();

const folder = () => new Directory(Paths.document, 'photos');
/** The newest first. */
const copiesOf = (name: string) =>
  folder().exists
    ? folder()
        .list()
        .filter((entry) => entry instanceof File && entry.name.startsWith(`${name}@`))
        .sort((one, other) => (one.name < other.name ? 1 : -1))
    : [];

/** Keeps a copy of the photo under a name of its own, over restarts of the app, and answers its address. */
export async function keepPhoto(name: string, uri: string): Promise<string> {
  folder().create({ intermediates: true, idempotent: true });
  const former = copiesOf(name);
  const copy = new File(folder(), `${name}@${Date.now()}.jpg`); // pictures are cached by their addresses: each has its own
  if (/^https?:/.test(uri)) await File.downloadFileAsync(uri, copy);
  else await new File(uri).copy(copy);
  former.slice(1).forEach((photo) => photo.delete()); // an open page may still show the last one
  return copy.uri;
}

/** Deletes all kept photos. */
export async function forgetPhotos(): Promise<void> {
  if (folder().exists) folder().delete();
}

/** The address of a kept photo in this run: it can change with an update of the app. */
export const keptPhoto = async (name: string): Promise<string | null> => copiesOf(name)[0]?.uri ?? null;
