import { act, renderHook } from '@testing-library/react-native';
import { disk } from 'testing/phone/expo-file-system';
import { beginChoice, keepForCloset, useWaitingPhotos } from './closetPhotos';

test('photos wait while the user chooses their garments, but aren’t offered again afterwards', async () => {
  const photos = ['coat', 'shoes', 'hat'].map((name) => `${disk.home}${name}`);
  for (const photo of photos) disk.files.set(photo.slice(disk.home.length), photo);
  const stored = () => [...disk.files.keys()].filter((path) => path.startsWith('Documents'));
  await act(async () => keepForCloset(photos));
  beginChoice(photos.slice(0, 2)); // no line took the third one
  expect(stored()).toHaveLength(3);
  const { result } = renderHook(useWaitingPhotos);
  expect(result.current).toEqual([photos[2]]);
  await act(async () => {});
  expect(stored()).toHaveLength(1);
});
