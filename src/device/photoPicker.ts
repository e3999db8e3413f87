import { type ImagePickerOptions, launchImageLibraryAsync } from 'expo-image-picker';
import { whenUserChanges } from '@/state/sharedState';
import { inPhoneWindow } from './phoneWindow';
import { photosOnTheirWay } from './photosOnTheirWay';

export type PickedPhoto = { uri: string };

/** Lets the user choose one picture from their library. Resolves to null if they choose none. */
export const pickPhoto = async (): Promise<PickedPhoto | null> => (await choose({}))?.[0] ?? null;

/**
 * Lets the user choose several pictures. They come in the order in which they were tapped; null if the user cancels.
 */
export const pickPhotos = (limit: number): Promise<PickedPhoto[] | null> =>
  choose({ allowsMultipleSelection: limit > 1, selectionLimit: limit, orderedSelection: true });

const doubleTapMs = 1000;
let openedAt = -Infinity;
whenUserChanges(() => (openedAt = -Infinity)); // photos that one user has chosen must not reach the next

async function choose(options: ImagePickerOptions): Promise<PickedPhoto[] | null> {
  const now = performance.now();
  // an iPhone would open a second window, and the buttons of the first would no longer work
  if (now - openedAt < doubleTapMs) return null;
  openedAt = now;
  // photos can take so long to come from the cloud that the user has chosen others meanwhile
  const isNewest = () => openedAt === now;
  photosOnTheirWay.set(true);
  // in full size: whoever sends them makes them smaller; doing it here would take seconds for ten photos, without a
  // sign of it
  const wish: ImagePickerOptions = { mediaTypes: 'images', quality: 1, exif: false, ...options };
  const { assets } = await inPhoneWindow(() =>
    launchImageLibraryAsync(wish).finally(() => isNewest() && photosOnTheirWay.set(false)),
  );
  return assets && isNewest() ? assets.map(({ uri }) => ({ uri })) : null;
}
