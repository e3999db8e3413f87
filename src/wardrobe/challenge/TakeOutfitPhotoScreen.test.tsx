import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { disk } from 'testing/phone/expo-file-system';
import { renderApp } from 'testing/renderApp';
import { forgetInMemory } from '@/state/sharedState';
import { AsyncStorageKeys } from '@/state/storageKeys';
import TakeOutfitPhotoScreen from './TakeOutfitPhotoScreen';
import { useOutfitPhoto } from './useOutfitPhoto';

const day = 24 * 60 * 60 * 1000;

test.each([
  ['today can be sent after a restart', 0, 1],
  ['yesterday is not offered for the check-in of today', day, 0],
])('a photo of %s', async (_, ago, buttons) => {
  await AsyncStorage.setItem(AsyncStorageKeys.outfitPhotoIntroPassed, 'true');
  disk.files.clear();
  disk.files.set(`Documents/photos/unsent-outfit-${Date.now() - ago}-0@1.jpg`, 'outfit');
  const app = await renderApp(<TakeOutfitPhotoScreen />, { screen: 'takeOutfitPhoto' });
  expect(app.queryAllByRole('button', { name: /try again/i })).toHaveLength(buttons);
  expect([...disk.files.keys()].filter((path) => path.startsWith('Documents'))).toHaveLength(buttons);
  app.unmount();
});

test('a photo is for its day alone, also if the phone keeps the app running overnight', async () => {
  forgetInMemory();
  disk.files.set(`Documents/photos/unsent-outfit-${Date.now()}-0@1.jpg`, 'outfit');
  const unsent = () => renderHook(() => useOutfitPhoto(1)).result;
  const today = unsent();
  await act(async () => {});
  expect(today.current.unsent).toBeTruthy();
  jest.useFakeTimers({ now: Date.now() + day });
  expect(unsent().current.unsent).toBeUndefined();
});
