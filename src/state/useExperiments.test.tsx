import { act, renderHook } from '@testing-library/react-native';
import { readExperiments, useExperiments, useWardrobeV2 } from './experiments';

jest.mock('@/device/outside', () => ({
  askOutside: async () => ({ new_ask_rate_modal: '{"source":"console","value":"a"}', wardrobe_v2: 'TRUE' }),
  report: async () => ({ code: 200 }),
}));

test('screens see every experiment as off until it is fetched', async () => {
  const { result } = renderHook(useExperiments);
  expect(result.current.newAskRateModal).toEqual({ value: false, isFetched: false });
  await act(async () => void (await readExperiments()));
  expect(result.current.newAskRateModal).toEqual({ value: true, isFetched: true });
});

test('a plain switch is on for exactly "true"', async () => {
  const { result } = renderHook(useWardrobeV2);
  await act(async () => {});
  expect(result.current).toEqual({ value: false, isFetched: true });
});
