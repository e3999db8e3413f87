/** The phone in logic tests, which run without React Native. */
export const deviceInfo = {
  model: 'Test phone',
  osName: 'iOS',
  osVersion: '17',
  appVersion: '1.0.0',
  build: '1',
  hasNotch: false,
  statusBarHeight: 0,
  installer: async () => 'AppStore',
  uniqueId: async () => 'test-phone',
};
