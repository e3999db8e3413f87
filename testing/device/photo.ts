/** Photos kept on the phone, in memory for logic tests. */
const photos = new Map<string, string>();

export async function keepPhoto(name: string, uri: string) {
  photos.set(name, uri);
  return uri;
}
export const keptPhoto = async (name: string) => photos.get(name) ?? null;
export const forgetPhotos = async () => photos.clear();
