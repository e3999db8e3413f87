import { experiments } from './tables/experiments';

type Remote = Record<string, string> | Error | 'hangs';
const reported = jest.fn();

/** Reads the experiments as a new run of the app would, with this remote configuration. */
async function run(remote: Remote, platform = 'ios') {
  jest.resetModules();
  jest.doMock('@/device/platform', () => ({ platform }));
  jest.doMock('@/device/remoteConfig', () => ({
    fetchRemoteConfig: () =>
      remote === 'hangs'
        ? new Promise(() => {})
        : remote instanceof Error
          ? Promise.reject(remote)
          : Promise.resolve(remote),
  }));
  jest.doMock('@/telemetry/analytics', () => ({ setAnalyticsUserProperty: reported.mockReset() }));
  const { getRemoteString, readExperiments } = await import('./experiments');
  const reading = readExperiments();
  await jest.advanceTimersByTimeAsync(5_000);
  return { results: await reading, getRemoteString };
}

const group = (value: string, source = 'console', data?: object) => JSON.stringify({ source, value, data });
const off = { value: false, isFetched: true };

beforeEach(() => jest.useFakeTimers());

test.each<[string, Remote]>([
  ['fails', new Error('no network')],
  ['hangs', 'hangs'],
])('a fetch that %s leaves every experiment off, five seconds later at most', async (_, remote) => {
  const { results, getRemoteString } = await run(remote);
  expect(Object.values(results).map(({ value, isFetched }) => ({ value, isFetched }))).toEqual(
    Object.keys(experiments).map(() => off),
  );
  expect(await getRemoteString('any')).toBe('{"source": "default", "value": "baseline"}');
  expect(reported).toHaveBeenCalledWith('active_test_groups', []);
});

test.each([
  [group('baseline'), false],
  [group('b'), true],
  ['', false],
  ['not JSON', false],
  ['null', false],
  ['true', true],
])('an on/off experiment whose remote text is %s', async (text, value) => {
  const { results } = await run({ context_chat_call_2: text });
  expect(results.contextChatCall2).toEqual({ value, isFetched: true });
});

test('an experiment of one platform tells its groups, not its value, on the other', async () => {
  const config = { main_screen_changed_banners: group('b'), trends: group('b'), android_web_onboarding: group('a') };
  const [ios, android] = [(await run(config)).results, (await run(config, 'android')).results];
  const flags = { isFetched: true, isVariantA: false, isVariantB: true };
  expect([ios.mainScreenChangedBanners, android.mainScreenChangedBanners]).toEqual([
    { value: 'b', ...flags },
    { value: false, ...flags },
  ]);
  expect([ios.trends.value, android.trends.value]).toEqual([true, false]);
  expect([ios.androidWebOnboarding.value, android.androidWebOnboarding.value]).toEqual([false, true]);
});

test('settings of an experiment stand in until there are others', async () => {
  const settings = { countryCodes: ['DE'], user_min_creation_date: 1 };
  const [own, other] = [
    await run({ crowdfunding_banner: group('a') }),
    await run({ crowdfunding_banner: group('a', 'x', settings) }),
  ];
  expect(own.results.crowdFundingBanner.data.user_min_creation_date).toBe(1712925723);
  expect(other.results.crowdFundingBanner).toEqual({ value: true, isFetched: true, data: settings });
});

test('analytics hears of the groups, in the order of the table, but not of defaults', async () => {
  await run({
    trends: group('baseline'),
    style_course_2: group('a'),
    catalog_v3: group('a', 'default'),
    catalog_v4: '{"value":"a"}',
    quiz_modal: '{"source":"console"}',
  });
  expect(reported.mock.calls).toEqual([['active_test_groups', ['style_course_2(a)', 'trends(baseline)']]]);
});
