import { launchImageLibraryAsync } from 'expo-image-picker';
import type { Photo } from './photo';

/** Lets the user choose one picture of their library; null when they chose none. */
export async function pickPhoto(): Promise<Photo | null> {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: 'images', quality: 1, exif: false });
  return assets?.length ? photo(assets[0]) : null;
}

/** Lets the user choose several, in the order of their taps; null when they changed their mind. */
export async function pickPhotos(limit: number): Promise<Photo[] | null> {
  const { canceled, assets } = await launchImageLibraryAsync({
    mediaTypes: 'images',
    allowsMultipleSelection: limit > 1,
    selectionLimit: limit,
    orderedSelection: true,
    quality: 0.5,
    exif: false,
  });
  return canceled ? null : assets.slice(0, limit).map(photo); // browsers know no limit
}

const photo = ({ uri, width, height }: Photo): Photo => ({ uri, width, height });
