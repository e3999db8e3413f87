import { type ImagePickerOptions, launchImageLibraryAsync } from 'expo-image-picker';
import { whenUserChanges } from '@/state/sharedState';
import { inPhoneWindow } from './phoneWindow';
import { photosOnTheirWay } from './photosOnTheirWay';

export type PickedPhoto = { uri: string };

/** Lets the user choose one picture of their library; null when they chose none. */
export const pickPhoto = async (): Promise<PickedPhoto | null> => (await choose({}))?.[0] ?? null;

/** Lets the user choose several, in the order of their taps; null when they changed their mind. */
export const pickPhotos = (limit: number): Promise<PickedPhoto[] | null> =>
  choose({ allowsMultipleSelection: limit > 1, selectionLimit: limit, orderedSelection: true });

const doubleTapMs = 1000;
let openedAt = -Infinity;
whenUserChanges(() => (openedAt = -Infinity)); // nobody gets what another user has chosen

async function choose(options: ImagePickerOptions): Promise<PickedPhoto[] | null> {
  const now = performance.now();
  if (now - openedAt < doubleTapMs) return null; // an iPhone would open a second window, and the first one's buttons be dead
  openedAt = now;
  const isNewest = () => openedAt === now; // the cloud can take so long that the user has chosen others meanwhile
  photosOnTheirWay.set(true);
  // photos as they are: whoever sends them makes them smaller, and ten of them would take seconds here, without a sign
  const wish: ImagePickerOptions = { mediaTypes: 'images', quality: 1, exif: false, ...options };
  const { assets } = await inPhoneWindow(() =>
    launchImageLibraryAsync(wish).finally(() => isNewest() && photosOnTheirWay.set(false)),
  );
  return assets && isNewest() ? assets.map(({ uri }) => ({ uri })) : null;
}
