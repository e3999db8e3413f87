import { getAssetsAsync, getPermissionsAsync, requestPermissionsAsync, SortBy } from 'expo-media-library/legacy';

export type LibraryPage = {
  /** Addresses, the newest photo first. */
  photos: string[];
  /** Where the next page begins; none after the last one. */
  next?: string;
  /** The user has more photos than the app may look at. */
  isPartial?: boolean;
};

/** Photos of the phone's own library, page by page. Without the user's leave there are none. */
export async function readPhotoLibrary(count: number, after?: string): Promise<LibraryPage> {
  const known = await getPermissionsAsync(false, ['photo']);
  // to users who allow only some photos, Android would show its window at each request
  const { granted, accessPrivileges } = known.granted ? known : await requestPermissionsAsync(false, ['photo']);
  return granted
    ? { ...(await readPage(count, after)), isPartial: accessPrivileges === 'limited' }
    : { photos: [], isPartial: true };
}

/** The newest photo; null without one, or as long as the user hasn't allowed the app to look. Never asks. */
export async function newestPhoto(): Promise<string | null> {
  const { granted } = await getPermissionsAsync(false, ['photo']);
  return granted ? ((await readPage(1)).photos[0] ?? null) : null;
}

async function readPage(first: number, after?: string) {
  const page = await getAssetsAsync({ first, after, mediaType: 'photo', sortBy: SortBy.creationTime });
  return { photos: page.assets.map(({ uri }) => uri), next: page.hasNextPage ? page.endCursor : undefined };
}
