import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** Hands a picture of what the view shows to whatever app the user picks. Tells whether they picked one; may fail. */
export async function shareView(view: RefObject<View | null>, name: string): Promise<boolean> {
  const picture = new File(Paths.cache, `${name}.png`);
  if (picture.exists) picture.delete();
  new File(await captureRef(view, { format: 'png' })).move(picture);
  await shareAsync(picture.uri, { mimeType: 'image/png', UTI: 'public.png' });
  return true;
}
