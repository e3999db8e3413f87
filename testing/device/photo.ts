/** Photos kept on the phone, in memory for logic tests. */
const photos = new Map<string, string>();

export async function keepPhoto(name: string, uri: string) {
  photos.set(name, uri);
  return uri;
}
export const keptPhoto = async (name: string) => photos.get(name) ?? null;
export const forgetPhotos = async () => photos.clear();

const beginningWith = (start: string) => [...photos.keys()].filter((name) => name.startsWith(start)).sort();
export const openPhotos = async (start: string) =>
  beginningWith(start).map((name) => ({ name, uri: `copy of ${photos.get(name)}` }));
export const dropPhotos = async (start: string, isOver: (name: string) => boolean) =>
  beginningWith(start)
    .filter(isOver)
    .forEach((name) => photos.delete(name));
