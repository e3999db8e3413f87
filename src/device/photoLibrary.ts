import { getAssetsAsync, getPermissionsAsync, requestPermissionsAsync, SortBy } from 'expo-media-library/legacy';

export type LibraryPage = {
  /** Addresses, the newest photo first. */
  photos: string[];
  /** Pass it as `after` to get the next page. Undefined on the last one. */
  next?: string;
  /** True if the user has more photos than the app may see. */
  isPartial?: boolean;
};

/** Reads a page of the phone's photo library. It is empty if the user doesn't allow access. */
export async function readPhotoLibrary(count: number, after?: string): Promise<LibraryPage> {
  const known = await getPermissionsAsync(false, ['photo']);
  // for users who allow only some photos, Android would open its window at each request
  const { granted, accessPrivileges } = known.granted ? known : await requestPermissionsAsync(false, ['photo']);
  return granted
    ? { ...(await readPage(count, after)), isPartial: accessPrivileges === 'limited' }
    : { photos: [], isPartial: true };
}

/** Resolves to the newest photo, or to null if there is none or the app has no access. Never asks for permission. */
export async function newestPhoto(): Promise<string | null> {
  const { granted } = await getPermissionsAsync(false, ['photo']);
  return granted ? ((await readPage(1)).photos[0] ?? null) : null;
}

async function readPage(first: number, after?: string) {
  const page = await getAssetsAsync({ first, after, mediaType: 'photo', sortBy: SortBy.creationTime });
  return { photos: page.assets.map(({ uri }) => uri), next: page.hasNextPage ? page.endCursor : undefined };
}
