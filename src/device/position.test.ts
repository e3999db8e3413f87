import { getForegroundPermissionsAsync, hasServicesEnabledAsync } from 'expo-location';

const { askForPosition } = jest.requireActual('./position') as typeof import('./position');

jest.mock('expo-location', () => ({
  PermissionStatus: { UNDETERMINED: 'undetermined' },
  getForegroundPermissionsAsync: jest.fn(),
  hasServicesEnabledAsync: jest.fn(),
}));

test.each([
  [true, true],
  [false, false], // Android goes on saying "granted" while the phone's location is off
])('with the location of the phone on: %s, an app that is allowed to know it can: %s', async (isOn, can) => {
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue({ status: 'granted', granted: true } as never);
  jest.mocked(hasServicesEnabledAsync).mockResolvedValue(isOn);
  expect(await askForPosition()).toBe(can);
});
