import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider as StoreProvider } from 'react-redux';
import { initStore } from '@/state/store';
import { AccountProvider } from './AccountProvider';
import type { Profile } from './account';
import { HandbooksProvider, useHandbooksContext } from './HandbooksProvider';

const replies: Record<string, object> = {
  'v2/handbooks': { look_style: [{ look_style_id: 1 }], age_groups: [ageGroup(60), ageGroup(20)] },
  'handbooks/main_screen_partners': [{ partner_id: 7 }],
  'handbooks/widget_stores': [{ store_id: 3 }],
};
function ageGroup(age: number) {
  return { average_age: age, display_name: `about ${age}` };
}

const { store } = initStore();
let isOnline: boolean;
let requests: string[];
const asked = (path: string) => requests.filter((request) => request === path).length;

beforeEach(async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
  isOnline = true;
  requests = [];
  global.fetch = async (url) => {
    const path = String(url).split('/api/')[1];
    if (!isOnline) throw new TypeError('no network');
    requests.push(path);
    return { status: 200, text: async () => JSON.stringify(replies[path]) } as Response;
  };
});

async function renderHandbooks() {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StoreProvider store={store}>
      <AccountProvider>
        <HandbooksProvider>{children}</HandbooksProvider>
      </AccountProvider>
    </StoreProvider>
  );
  const { result } = renderHook(useHandbooksContext, { wrapper });
  await pass(100);
  return result;
}
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

const receive = (profile: Partial<Profile>) => {
  const account = { user_id: 'ann', gender: 'FEMALE', ...profile } as Profile;
  return act(async () => store.dispatch({ type: 'queryAnswered', key: 'me', status: 200, entities: { account } }));
};

test('a first start asks once for each list', async () => {
  const books = await renderHandbooks();
  await pass(10_000);
  expect(requests.sort()).toEqual(Object.keys(replies).sort());
  expect(books.current).toMatchObject({
    lookStyles: [{ look_style_id: 1 }],
    ageGroups: [
      [20, 'about 20'],
      [60, 'about 60'],
    ],
    partnersDynamicIcons: [{ partner_id: 7 }],
    widgetStores: [{ store_id: 3 }],
    colorTypes: [],
  });
});

test.each([10_000, 300_000])('a first start offline fills all lists once the line is back, after %i ms', async (ms) => {
  isOnline = false;
  const books = await renderHandbooks();
  await pass(ms);
  expect(books.current.lookStyles).toEqual([]);
  isOnline = true;
  await pass(5_000);
  const { lookStyles, partnersDynamicIcons, widgetStores } = books.current;
  expect([lookStyles.length, partnersDynamicIcons.length, widgetStores.length]).toEqual([1, 1, 1]);
});

test('a later start offline shows what the device has kept', async () => {
  await renderHandbooks();
  isOnline = false;
  expect((await renderHandbooks()).current.lookStyles).toMatchObject([{ look_style_id: 1 }]);
});

test('requests for a refresh that follow each other are one, and all callers hear of its end', async () => {
  const books = await renderHandbooks();
  await pass(1000);
  const done = jest.fn();
  books.current.refreshHandbooks(done);
  await pass(200);
  books.current.refreshHandbooks(done);
  await pass(200);
  expect([asked('v2/handbooks'), done.mock.calls.length]).toEqual([2, 2]);
});

test("the partners follow the filters of the user's profile", async () => {
  await renderHandbooks();
  const filter = (price_tier_group_id: number, height: number) => {
    const filters = { season: null, age_group_id: null, plus_size: false, price_tier_group_id } as const;
    return receive({ filters, height });
  };
  await filter(1, 170);
  await filter(1, 180);
  expect(asked('handbooks/main_screen_partners')).toBe(2);
  await filter(2, 180);
  expect(asked('handbooks/main_screen_partners')).toBe(3);
});

test('a man who signs in gets the pictures for men', async () => {
  await renderHandbooks();
  await receive({ gender: 'FEMALE' });
  expect(asked('v2/handbooks')).toBe(1);
  await receive({ gender: 'MALE' });
  expect(asked('v2/handbooks')).toBe(2);
});
