import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';

import { convertImageToBase64 } from '@/device/photo';
import { StorageProvider, useStorageContext } from './StorageProvider';

jest.mock('@/device/photo', () => ({ convertImageToBase64: jest.fn() }));

async function open() {
  const { result } = renderHook(useStorageContext, { wrapper: StorageProvider });
  const first = result.current;
  await act(async () => {});
  return { result, first };
}

beforeEach(() => AsyncStorage.clear());

test('a fresh install is ready soon, and empty', async () => {
  const { result, first } = await open();
  expect(first.looksReady).toBe(false);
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
  expect((await open()).result.current.allLooks).toEqual({});
});

test('what one screen stores, the next start shows', async () => {
  const looks = { all: { data: [], totalCount: 7 } };
  const { result } = await open();
  await act(() => result.current.setLooks(JSON.stringify(looks)));
  expect(result.current.allLooks).toEqual(looks);
  expect((await open()).result.current.allLooks).toEqual(looks);
});

test('the tip about the outfit questions comes with the third look, until it is closed', async () => {
  const { result } = await open();
  const available = [];
  for (let i = 0; i < 3; i++) {
    await act(() => result.current.incrementLooksSeenCount());
    available.push(result.current.isQuestionTipAvailable);
  }
  expect(available).toEqual([false, false, true]);
  await act(() => result.current.setIsOutfitsQuestionTipClosed('true'));
  expect(result.current.isQuestionTipAvailable).toBe(false);
});

test('a photo that cannot be read leaves the one before', async () => {
  const { result } = await open();
  jest.mocked(convertImageToBase64).mockResolvedValueOnce('AAAA').mockRejectedValueOnce(new Error('no such file'));
  await act(() => result.current.setUserLastPhoto('file:///selfie.jpg'));
  await act(() => result.current.setUserLastPhoto('file:///gone.jpg'));
  expect(result.current.userLastPhoto).toBe('data:image/jpg;base64,AAAA');
});
