import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { act, renderHook } from '@testing-library/react-native';
import { crashReports } from '@/device/crashReports';
import { NetworkProvider, setIsPoorNetworkRef, setIsSlowStaticRef, useNetworkProviderContext } from './NetworkProvider';

jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock'),
);

const line = (isConnected: boolean) => ({ isConnected }) as NetInfoState;

async function renderNetwork(atStart: Promise<NetInfoState>) {
  jest.mocked(NetInfo.fetch).mockReturnValue(atStart);
  const { result } = renderHook(useNetworkProviderContext, { wrapper: NetworkProvider });
  const [change] = jest.mocked(NetInfo.addEventListener).mock.lastCall!;
  await act(async () => {});
  return { network: result, change: (isConnected: boolean) => act(async () => change(line(isConnected))) };
}

test('a start offline shows until the line is back', async () => {
  const { network, change } = await renderNetwork(Promise.resolve(line(false)));
  expect(network.current.isLaunchedWithoutNetwork).toBe(true);
  await change(false);
  expect(network.current.isLaunchedWithoutNetwork).toBe(true);
  await change(true);
  await change(false);
  expect(network.current.isLaunchedWithoutNetwork).toBe(false);
});

test('"TRY AGAIN" ends it as soon as a check finds the line', async () => {
  const { network } = await renderNetwork(Promise.resolve(line(false)));
  await act(async () => network.current.setIsNetworkAvailable(false));
  expect(network.current.isLaunchedWithoutNetwork).toBe(true);
  await act(async () => network.current.setIsNetworkAvailable(true));
  expect(network.current.isLaunchedWithoutNetwork).toBe(false);
});

test('a connection that is lost later, or unknown, does not count as a start offline', async () => {
  const lost = await renderNetwork(Promise.resolve(line(true)));
  await lost.change(false);
  const unknown = await renderNetwork(Promise.reject(new Error('no answer')));
  expect([lost, unknown].map(({ network }) => network.current.isLaunchedWithoutNetwork)).toEqual([false, false]);
});

test('code outside React raises the flags, and crash reports hear of each change while one is up', async () => {
  const message = jest.spyOn(crashReports, 'message').mockReturnValue(undefined);
  const { network } = await renderNetwork(Promise.resolve(line(true)));
  for (const raise of [
    () => setIsPoorNetworkRef(true),
    () => setIsPoorNetworkRef(true),
    () => setIsSlowStaticRef(true),
    () => setIsPoorNetworkRef(false),
    () => setIsSlowStaticRef(false),
  ]) {
    await act(async () => raise());
  }
  expect(network.current.isSlowStaticLoading).toBe(false);
  expect(message.mock.calls).toEqual([
    ['slow_network', { slowRequests: true, slowStaticLoad: false }],
    ['slow_network', { slowRequests: true, slowStaticLoad: true }],
    ['slow_network', { slowRequests: false, slowStaticLoad: true }],
  ]);
});
