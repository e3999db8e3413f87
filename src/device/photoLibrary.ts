import { getAssetsAsync, getPermissionsAsync, requestPermissionsAsync, SortBy } from 'expo-media-library/legacy';

export type LibraryPage = {
  /** Addresses, the newest photo first. */
  photos: string[];
  /** Where the next page begins; none after the last one. */
  next?: string;
};

/** Photos of the phone's own library, page by page. Without the user's leave there are none. */
export async function readPhotoLibrary(count: number, after?: string): Promise<LibraryPage> {
  const { granted } = await requestPermissionsAsync(false, ['photo']);
  return granted ? readPage(count, after) : { photos: [] };
}

/** The newest photo; null without one, or as long as the user hasn't allowed the app to look. Never asks. */
export async function newestPhoto(): Promise<string | null> {
  const { granted } = await getPermissionsAsync(false, ['photo']);
  return granted ? ((await readPage(1)).photos[0] ?? null) : null;
}

async function readPage(first: number, after?: string): Promise<LibraryPage> {
  const page = await getAssetsAsync({ first, after, mediaType: 'photo', sortBy: SortBy.creationTime });
  return { photos: page.assets.map(({ uri }) => uri), next: page.hasNextPage ? page.endCursor : undefined };
}
