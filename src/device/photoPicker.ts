import { launchImageLibraryAsync } from 'expo-image-picker';
import type { Photo } from './photo';

/** Lets the user choose one picture of their library; null when they chose none. */
export async function pickPhoto(): Promise<Photo | null> {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: 'images', quality: 1, exif: false });
  const chosen = assets?.[0];
  return chosen ? { uri: chosen.uri, width: chosen.width, height: chosen.height } : null;
}
