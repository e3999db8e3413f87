import { act } from '@testing-library/react-native';
import { renderApp } from 'testing/renderApp';
import { LooksFilters } from '@/state/enums';
import { clearStorage } from '@/state/keyValue';
import type { SubscriptionLooksParams } from '../screens';
import { makeLook } from '../testData';
import SubscriptionLooksScreen from './SubscriptionLooksScreen';

jest.useFakeTimers({ now: new Date(2026, 2, 9, 12), doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });

const day = (date: number) => new Date(2026, 2, date, 9).getTime() / 1000;
const path = 'GET v3/profiles/me/looks';

async function open(params: SubscriptionLooksParams, replies = {}) {
  const items = [9, 5, 5, 9].map((date, n) => makeLook({ look_id: 1 + n, time_created: day(date) }));
  const route = { key: '', name: '', params };
  const app = await renderApp(<SubscriptionLooksScreen route={route} />, {
    account: { filters: { look_style_ids: [4] } as never },
    replies: { [path]: { items, total_count: 4 }, ...replies },
    screen: 'subscriptionLooks',
  });
  await act(() => jest.advanceTimersByTimeAsync(100));
  return app;
}
beforeEach(clearStorage);

test('a heading stands above the outfits of each day, in the order of the list', async () => {
  const app = await open({ filter: LooksFilters.COLOR_TYPE });
  const days = app.getAllByRole('heading').map(({ props }) => props.children);
  expect(days).toEqual(expect.arrayContaining(["Today's outfits", '5, March']));
  expect(days.filter((one) => one === "Today's outfits")).toHaveLength(2);
});
