import AsyncStorage from '@react-native-async-storage/async-storage';

const none = { use_style_formula: true };

/** Starts the app anew, with or without the newer catalog. */
async function start(variant: string, meanwhile?: object) {
  jest.resetModules();
  jest.doMock('@react-native-async-storage/async-storage', () => AsyncStorage); // the phone's storage outlasts the run
  jest.doMock('@/device/remoteConfig', () => ({
    fetchRemoteConfig: async () => ({ catalog_v3: JSON.stringify({ source: 'console', value: variant }) }),
  }));
  jest.doMock('@/telemetry/analytics', () => ({ setAnalyticsUserProperty() {} }));
  const state = await import('./filterState');
  if (meanwhile) state.setAllFilters(meanwhile);
  await new Promise(setImmediate);
  return { ...state, forget: (await import('@/state/sharedState')).forgetInMemory };
}

test('with the newer catalog the filters outlast a restart, and what is chosen before they are read counts', async () => {
  const { setAllFilters } = await start('a');
  setAllFilters({ brand_ids: [7], partner_ids: [3], price_tiers: [], plus_size: false });
  const kept = JSON.parse((await AsyncStorage.getItem('CatalogProvider'))!);
  expect(kept).toEqual({ ...none, brand_ids: [7], partner_ids: [3] });
  const { chosenFilters } = await start('a', { partner_ids: null });
  expect(chosenFilters.get()).toEqual({ ...none, brand_ids: [7], partner_ids: null });
});

test('with the older catalog every start begins without filters', async () => {
  await AsyncStorage.setItem('CatalogProvider', '{"brand_ids":[7]}');
  expect((await start('baseline')).chosenFilters.get()).toEqual(none);
});

test('the next user finds no filters, not even after a restart', async () => {
  const { setAllFilters, forget } = await start('a');
  setAllFilters({ brand_ids: [7] });
  forget();
  expect((await start('a')).chosenFilters.get()).toEqual(none);
});
