import AsyncStorage from '@react-native-async-storage/async-storage';
import { act } from '@testing-library/react-native';
import { makeAccount } from 'testing/records';
import { pushToken } from '@/device/push';
import { sendReports } from '@/device/reports';
import { store } from '../start';
import { pass, startTestApp } from '../testApp';

jest.mock('@/device/push', () => ({ ...jest.requireActual('@/device/push'), pushToken: jest.fn(async () => '') }));
beforeEach(() => jest.useFakeTimers());

type Report = { service: string; kind: string; name: string; params?: unknown };

/** Starts the app, and resolves to the launch's reports to outside services that contain this name. */
async function launch(name: string, start?: Parameters<typeof startTestApp>[0]) {
  const { backend } = await startTestApp(start);
  await pass(1000); // this work waits until the start is over
  await act(async () => void sendReports());
  const reports = backend.bodiesOf('POST outside/events').flat() as Report[];
  return reports.filter((report) => JSON.stringify(report).includes(name));
}

test('the push token is kept, and reaches app analytics in two pieces', async () => {
  const token = 'a'.repeat(100) + 'b'.repeat(63);
  jest.mocked(pushToken).mockResolvedValueOnce(token);
  const [report] = await launch('push_token');
  expect(report.params).toEqual({ push_token_0: 'a'.repeat(100), push_token_1: 'b'.repeat(63) });
  expect(store.getState().FCMToken).toBe(token);
});

test('analytics hears of a bad selfie when the verdict is new', async () => {
  const accuracy = { ...makeAccount().accuracy, score: 40, bad_selfie: true };
  const heard = async (storage?: Record<string, string>) =>
    (await launch('selfie_bad_quality_done', { account: { accuracy }, storage })).length > 0;
  expect(await heard()).toBe(true);
  expect(await AsyncStorage.getItem('badSelfieTracked')).toBe('true');
  expect(await heard({ badSelfieTracked: 'true' })).toBe(false);
  expect(await heard({ badSelfieTracked: 'false' })).toBe(true);
});
