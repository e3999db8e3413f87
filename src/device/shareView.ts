import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { inPhoneWindow } from './phoneWindow';

/**
 * Shares a picture of the view with the app that the user picks. Resolves to whether they did; phones don't report it,
 * so there it is always true. Can reject.
 */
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
