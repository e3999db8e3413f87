import { type ImagePickerOptions, launchImageLibraryAsync } from 'expo-image-picker';
import { sleep } from '@/general/retries';
import { isIOS } from './platform';

export type PickedPhoto = { uri: string };

/** Milliseconds in which the window with the photos slides out. */
const closingMs = 600;

/** Lets the user choose one picture of their library; null when they chose none. */
export const pickPhoto = async (): Promise<PickedPhoto | null> => (await choose({}))?.[0] ?? null;

/** Lets the user choose several, in the order of their taps; null when they changed their mind. */
export const pickPhotos = (limit: number): Promise<PickedPhoto[] | null> =>
  choose({ allowsMultipleSelection: limit > 1, selectionLimit: limit, orderedSelection: true });

async function choose(options: ImagePickerOptions): Promise<PickedPhoto[] | null> {
  // photos as they are: whoever sends them makes them smaller, and ten of them would take seconds here, without a sign
  const { assets } = await launchImageLibraryAsync({ mediaTypes: 'images', quality: 1, exif: false, ...options });
  // iPhones answer before their window has gone: until then they open no other one, and close none below it
  if (isIOS) await sleep(closingMs);
  return assets && assets.map(({ uri }) => ({ uri }));
}
