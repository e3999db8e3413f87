import { act, renderHook } from '@testing-library/react-native';
import { setNavigationParams, useNavigationParamsContext } from './navigationParams';

test('what a screen leaves for another stays until it is overwritten', () => {
  const { result } = renderHook(useNavigationParamsContext);
  act(() => setNavigationParams({ services: true }));
  act(() => setNavigationParams({ scrollToCosmetics: true }));
  act(() => setNavigationParams({ services: null }));
  expect(result.current.navigationParams).toEqual({ services: null, scrollToCosmetics: true });
});
