/** Photos kept on the phone, in memory for logic tests. */
const photos = new Map<string, string>();

export async function keepPhoto(name: string, uri: string) {
  photos.set(name, uri);
  return uri;
}
export const keptPhoto = async (name: string) => photos.get(name) ?? null;
export const forgetPhotos = async () => photos.clear();

export const openPhotos = async (start: string) =>
  [...photos.keys()]
    .filter((name) => name.startsWith(start))
    .sort()
    .map((name) => ({ name, uri: `copy of ${photos.get(name)}` }));
export const dropPhotos = async (names: readonly string[]) => names.forEach((name) => photos.delete(name));
