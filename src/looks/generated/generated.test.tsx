import { act, fireEvent } from '@testing-library/react-native';
import { makeClothingItem } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import type { Look } from '@/api/records';
import { showDialog } from '@/device/dialog';
import { clearStorage } from '@/state/keyValue';
import { dislikedLooks } from '../favorites';
import type { RecommendationsParams } from '../screens';
import { makeLook } from '../testData';
import RecommendationsScreen from './RecommendationsScreen';

jest.mock('@/device/dialog');

const order = 'POST profiles/me/looks';
const poll = 'GET profiles/me/looks';
const item = makeClothingItem({ clothing_item_id: 5 });
const outfit = (look_id: number, state: Look['generate_context']['state']) =>
  makeLook({ look_id, generate_context: { state } });

async function open(replies: object, params: RecommendationsParams = { item }) {
  const screen = <RecommendationsScreen route={{ key: '', name: '', params }} />;
  const app = await renderApp(screen, { replies: { ...replies }, screen: 'recommendationsView', params });
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  await pass(0);
  const shown = () => app.queryAllByLabelText('DISLIKE').length;
  return { ...app, pass, shown };
}
const alerts = () => jest.mocked(showDialog).mock.calls.length;

beforeEach(async () => {
  jest.useFakeTimers();
  jest.mocked(showDialog).mockClear();
  await clearStorage();
});
afterEach(() => jest.useRealTimers());

test('finished outfits show at once, the others as they come, and then the list ends', async () => {
  const making = [outfit(2, 'PROCESSING'), outfit(3, 'PROCESSING')];
  const app = await open({ [order]: [outfit(1, 'SUCCESS'), ...making], [poll]: 500 });
  expect(app.backend.bodiesOf(order)).toMatchObject([{ mode: 'CLOTHING_ITEM', clothing_item_id: 5 }]);
  expect(app.shown()).toBe(1);
  await app.pass(2000); // this request fails
  app.backend.replies[poll] = { items: [outfit(2, 'SUCCESS'), outfit(3, 'FAILED')] };
  await app.pass(2000);
  expect(app.shown()).toBe(2);
  expect(app.queryByText('Generating new outfits')).toBeNull();
  await app.pass(60_000);
  expect(app.backend.sent.filter(({ request }) => request === poll)).toHaveLength(2);
  expect(alerts()).toBe(0);
});

test.each([
  ['is refused', 500],
  ['brings none', []],
  ['ends with none', [outfit(1, 'FAILED')]],
])('an order that %s is said, not waited for', async (_, reply) => {
  await open({ [order]: reply });
  expect(alerts()).toBe(1);
});

test('who dislikes all gets others, but the same ones are not ordered in a circle', async () => {
  const app = await open({ [order]: [outfit(1, 'SUCCESS')] });
  await act(() => dislikedLooks.change(() => [1]));
  await app.pass(60_000);
  expect(app.backend.bodiesOf(order)).toHaveLength(2);
  expect(alerts()).toBe(1);
});

test('who goes on in the style course before an outfit is there has done its step, too', async () => {
  const app = await open({ [order]: [outfit(1, 'PROCESSING')], [poll]: 500 }, { isStyleCourse: true });
  fireEvent.press(app.getByRole('button', { name: 'Continue' }));
  expect(app.openScreen()?.name).toBe('styleYourItems');
  expect(app.backend.bodiesOf('PATCH profiles/me')).toEqual([{ settings: { guide_how_to_style: true } }]);
});
