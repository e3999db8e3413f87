import { act, renderHook } from '@testing-library/react-native';
import { setNavigationParams, useNavigationParamsContext } from './navigationParams';
import { forgetInMemory } from './sharedState';

test('what a screen leaves for another stays until it is overwritten', () => {
  const { result } = renderHook(useNavigationParamsContext);
  act(() => setNavigationParams({ services: true }));
  act(() => setNavigationParams({ scrollToCosmetics: true }));
  act(() => setNavigationParams({ services: null }));
  expect(result.current.navigationParams).toEqual({ services: null, scrollToCosmetics: true });
});

test('what an analysis found stays with the guest who signs in, and goes when they sign out', () => {
  const { result } = renderHook(useNavigationParamsContext);
  const found = { detectedArchetypeId: 40, detectedColorTypeId: 30, detectedTaskId: 7 };
  act(() => setNavigationParams(found));
  act(() => forgetInMemory({ hasSignedOut: false }));
  expect(result.current.navigationParams).toMatchObject(found);
  act(() => forgetInMemory());
  expect(result.current.navigationParams).toEqual({});
});
