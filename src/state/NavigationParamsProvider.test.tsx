import { act, renderHook } from '@testing-library/react-native';

import { useWardrobeV2 } from './experiments';
import { NavigationParamsProvider, useNavigationParamsContext } from './NavigationParamsProvider';

jest.mock('@/device/outside', () => ({
  askOutside: async () => ({
    trends: '{"source":"console","value":"a"}',
    new_white_paper_flow: 'true',
    wardrobe_v2: 'TRUE',
  }),
  report: async () => ({ code: 200 }),
}));

test('screens see every experiment as off until it is fetched', async () => {
  const { result } = renderHook(useNavigationParamsContext, { wrapper: NavigationParamsProvider });
  const { trends, isNewWhitePaperFlowActive } = result.current;
  expect([trends, isNewWhitePaperFlowActive]).toEqual([{ value: false, isFetched: false }, false]);
  await act(async () => {});
  expect(result.current).toMatchObject({ trends: { value: true, isFetched: true }, isNewWhitePaperFlowActive: true });
});

test('what a screen leaves for another stays until it is overwritten', async () => {
  const { result } = renderHook(useNavigationParamsContext, { wrapper: NavigationParamsProvider });
  await act(async () => result.current.setNavigationParams({ services: true }));
  await act(async () => result.current.setNavigationParams({ shopByStoreId: [4] }));
  await act(async () => result.current.setNavigationParams({ services: null }));
  expect(result.current.navigationParams).toEqual({ services: null, shopByStoreId: [4] });
});

test('a plain switch is on for exactly "true"', async () => {
  const { result } = renderHook(useWardrobeV2);
  expect(result.current).toEqual({ value: false, isFetched: false });
  await act(async () => {});
  expect(result.current).toEqual({ value: false, isFetched: true });
});
