import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider as StoreProvider } from 'react-redux';

import { setAuthInformation } from './actions';
import { useWardrobeV2 } from './experiments';
import { NavigationParamsProvider, useNavigationParamsContext } from './NavigationParamsProvider';
import { initStore } from './store';

jest.mock('@/device/outside', () => ({
  askOutside: async () => ({
    trends: '{"source":"console","value":"a"}',
    new_white_paper_flow: 'true',
    wardrobe_v2: 'TRUE',
  }),
  report: async () => ({ code: 200 }),
}));

const { store } = initStore();
const wrapper = ({ children }: { children: ReactNode }) => (
  <StoreProvider store={store}>
    <NavigationParamsProvider>{children}</NavigationParamsProvider>
  </StoreProvider>
);

test('screens see every experiment as off until it is fetched', async () => {
  const { result } = renderHook(useNavigationParamsContext, { wrapper });
  const { trends, isNewWhitePaperFlowActive } = result.current;
  expect([trends, isNewWhitePaperFlowActive]).toEqual([{ value: false, isFetched: false }, false]);
  await act(async () => {});
  expect(result.current).toMatchObject({ trends: { value: true, isFetched: true }, isNewWhitePaperFlowActive: true });
});

test('what a screen leaves for another stays until it is overwritten', async () => {
  const { result } = renderHook(useNavigationParamsContext, { wrapper });
  await act(async () => result.current.setNavigationParams({ services: true }));
  await act(async () => result.current.setNavigationParams({ shopByStoreId: [4] }));
  await act(async () => result.current.setNavigationParams({ services: null }));
  expect(result.current.navigationParams).toEqual({ services: null, shopByStoreId: [4] });
});

test('what an analysis found goes with its user', async () => {
  const { result } = renderHook(useNavigationParamsContext, { wrapper });
  const found = { detectedArchetypeId: 40, detectedColorTypeId: 30, detectedTaskId: 7 };
  await act(async () => store.dispatch(setAuthInformation('token', 'anon')));
  await act(async () => result.current.setNavigationParams({ services: true, ...found }));
  await act(async () => store.dispatch(setAuthInformation('token', 'ann'))); // an account that the user had
  expect(result.current.navigationParams).toEqual({ services: true, ...found });
  await act(async () => store.dispatch({ type: 'USER_LOGOUT' }));
  expect(result.current.navigationParams).toEqual({ services: true });
});

test('a plain switch is on for exactly "true"', async () => {
  const { result } = renderHook(useWardrobeV2);
  expect(result.current).toEqual({ value: false, isFetched: false });
  await act(async () => {});
  expect(result.current).toEqual({ value: false, isFetched: true });
});
