import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';

import { convertImageToBase64 } from '@/device/photo';
import { clearStorage } from './keyValue';
import { forgetInMemory } from './sharedState';
import { useStorageContext } from './storageContext';

jest.mock('@/device/photo', () => ({ convertImageToBase64: jest.fn() }));

async function open() {
  const { result } = renderHook(useStorageContext);
  await act(async () => {});
  return result;
}

/** As the next start of the app finds it. */
async function restart() {
  await act(async () => forgetInMemory());
  return (await open()).current;
}

beforeEach(clearStorage);

test('a fresh install is ready soon, and empty', async () => {
  forgetInMemory();
  const { result } = renderHook(useStorageContext);
  expect(result.current.looksReady).toBe(false);
  await act(async () => {});
  expect(result.current).toMatchObject({
    allLooks: {},
    looksReady: true,
    allClothes: {},
    clothesReady: true,
    prevStyleFormulaFilters: {},
    prevStyleFormulaFiltersReady: true,
    userLastPhoto: null,
    isColorAnalysisTipClosed: false,
    isColorAnalysisTipClosedReady: true,
    isQuestionTipAvailable: false,
  });
});

test.each(['not JSON', 'null', ''])('stored looks that read %p are none', async (text) => {
  await AsyncStorage.setItem('user_looks', text);
  expect((await restart()).allLooks).toEqual({});
});

test('lists that are kept at the same time keep each other, and the next start shows both', async () => {
  const [page, other] = [7, 8].map((totalCount) => ({ data: [], totalCount }));
  const { current } = await open();
  await act(() => Promise.all([current.setLooks('all', () => page), current.setLooks('wardrobe', () => other)]));
  expect((await restart()).allLooks).toEqual({ all: page, wardrobe: other });
});

test('the tip about the outfit questions comes with the third look, until it is closed', async () => {
  const result = await open();
  const available = [];
  for (let i = 0; i < 3; i++) {
    await act(() => result.current.incrementLooksSeenCount());
    available.push(result.current.isQuestionTipAvailable);
  }
  expect(available).toEqual([false, false, true]);
  await act(() => result.current.setIsOutfitsQuestionTipClosed(true));
  expect(result.current.isQuestionTipAvailable).toBe(false);
});

test('a photo that cannot be read leaves the one before', async () => {
  const result = await open();
  jest.mocked(convertImageToBase64).mockResolvedValueOnce('AAAA').mockRejectedValueOnce(new Error('no such file'));
  await act(() => result.current.setUserLastPhoto('file:///selfie.jpg'));
  await act(() => result.current.setUserLastPhoto('file:///gone.jpg'));
  expect(result.current.userLastPhoto).toBe('data:image/jpg;base64,AAAA');
});
