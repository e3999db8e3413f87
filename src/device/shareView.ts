import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { inPhoneWindow } from './phoneWindow';

/** Hands a picture of what the view shows to whatever app the user picks. Tells whether they did, as far as the device says: phones never deny it. May fail. */
export const shareView = (view: RefObject<View | null>, name: string): Promise<boolean> =>
  inPhoneWindow(async () => {
    const folder = new Directory(Paths.cache, 'Shared');
    folder.create({ intermediates: true, idempotent: true });
    const picture = new File(folder, `${name}.png`);
    if (picture.exists) picture.delete();
    await new File(await captureRef(view, { format: 'png' })).move(picture);
    await shareAsync(picture.uri, { mimeType: 'image/png', UTI: 'public.png' });
    return true;
  });
