import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent } from '@testing-library/react-native';
import { makeAccount } from 'testing/records';
import { renderApp } from 'testing/renderApp';
import { setCredentials } from '@/api/credentials';
import { unsent } from '@/api/outbox';
import { subscribeToErrors } from '@/state/events';
import { clearStorage } from '@/state/keyValue';
import { DislikeLookButton, LikeButton } from './LikeButton';
import { useFavoritesContext } from './useFavoritesContext';

const like = 'POST profiles/me/looks/7/likes';
const unlike = 'DELETE profiles/me/looks/7/likes';
const alerts: string[] = [];
subscribeToErrors((message) => alerts.push(message));

/** Two cards of the same outfit, as if two lists showed it. */
function Cards() {
  const { favoriteLooksIds, dislikedLooksIds, dislikeLook } = useFavoritesContext();
  if (dislikedLooksIds.has(7)) return null;
  const heart = <LikeButton itemId={7} isOutfit isLiked={favoriteLooksIds.has(7)} />;
  return (
    <>
      {heart}
      {heart}
      <DislikeLookButton onPress={() => void dislikeLook(7)} />
    </>
  );
}

async function open(replies: object, liked: number[] = [], account?: object) {
  const app = await renderApp(<Cards />, {
    account,
    replies: { 'GET profiles/me/like_state': { liked_clothing_item_ids: [], liked_look_ids: liked }, ...replies },
  });
  const hearts = () =>
    app.getAllByLabelText('Add to favorites').map((heart) => heart.props.accessibilityState.selected);
  const press = () => fireEvent.press(app.getAllByLabelText('Add to favorites')[0]);
  const calls = () => app.backend.sent.map(({ request }) => request).filter((one) => /POST.*likes|DELETE/.test(one));
  return { ...app, hearts, press, calls };
}

function failsOnce() {
  const answers = [500, {}];
  return () => answers.shift();
}

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(async () => {
  await clearStorage();
  jest.useFakeTimers();
  alerts.length = 0;
});
afterEach(() => jest.useRealTimers());

test.each([
  ['one press likes', 1, [like], [true, true]],
  ['two presses leave it as it was, with one call', 2, [unlike], [false, false]],
])('%s, in every list at once', async (_, presses, calls, shown) => {
  const app = await open({ [like]: { liked: true }, [unlike]: {} });
  for (let i = 0; i < presses; i++) app.press();
  expect(app.hearts()).toEqual(shown);
  await pass(1000);
  expect(app.calls()).toEqual(calls);
  expect(app.hearts()).toEqual(shown);
  expect(alerts).toEqual([]);
});

test('hearts show what the user likes, though the first question for it failed', async () => {
  const likes = 'GET profiles/me/like_state';
  const app = await open({ [likes]: 500 });
  app.backend.replies[likes] = { liked_clothing_item_ids: [], liked_look_ids: [7] };
  expect(app.hearts()).toEqual([false, false]);
  await pass(10_000);
  expect(app.hearts()).toEqual([true, true]);
});

test('a like that the backend refuses is taken back, and said', async () => {
  const app = await open({ [like]: 400 });
  app.press();
  await pass(1000);
  expect(app.hearts()).toEqual([false, false]);
  expect(alerts).toHaveLength(1);
});

test.each([
  ['taken', { look_id: 7 }, 0],
  ['taken at the second attempt', failsOnce(), 0],
  ['held up by a dead line', null, 0],
  ['refused', 400, 1],
])('a dislike shows at once, and an error only if it is refused: %s', async (_, reply, errors) => {
  const app = await open({ 'PATCH profiles/me/looks/7': reply });
  fireEvent.press(app.getByLabelText(/dislike/i));
  await pass(100);
  expect(app.queryAllByText('Outfit removed')).toHaveLength(1);
  await pass(2900);
  expect(alerts).toHaveLength(errors);
});

test('presses during the call before are sent after it, as one', async () => {
  const app = await open({ [like]: null, [unlike]: {} });
  app.press();
  await pass(1000);
  for (let i = 0; i < 3; i++) app.press();
  await pass(3000);
  expect(app.calls()).toEqual([like]);
  await pass(24_000); // the request for the like times out
  expect(app.calls()).toEqual([like, unlike]);
  expect(app.hearts()).toEqual([false, false]);
});

test.each([
  ['is still to be sent', 1, [like]],
  ['waits for the call before', 2, [like, unlike]],
])("a press that %s when its user signs out is sent only in that user's name", async (user, presses, calls) => {
  // nothing waits to be sent for this user yet
  const app = await open({ [like]: null, [unlike]: {} }, [], { user_id: user });
  app.press();
  if (presses > 1) {
    await pass(1000);
    app.press();
    await pass(1000);
  }
  act(() => setCredentials({ accessToken: 'other', userId: 'bob' }));
  await pass(26_000); // the request before times out
  expect(app.calls()).toEqual(calls);
  const tokens = app.backend.sent.flatMap(({ request, token }) => (calls.includes(request) ? token : []));
  expect(new Set(tokens)).toEqual(new Set(['token']));
});

test('a heart pressed just before the app was closed shows at the next start, and stays', async () => {
  setCredentials({}); // the last run of the app has ended
  await pass(0);
  const last = { user: makeAccount().user_id, changes: [{ method: 'POST', path: 'profiles/me/looks/7/likes' }] };
  await AsyncStorage.setItem('unsentChanges', JSON.stringify(last));
  const likes = { liked_clothing_item_ids: [], liked_look_ids: [] as number[] };
  let answer: number | object = 500;
  const app = await open({ 'GET profiles/me/like_state': () => likes, [like]: () => answer });
  expect(app.hearts()).toEqual([true, true]);
  answer = { liked: true };
  likes.liked_look_ids = [7];
  await pass(5000);
  expect(app.hearts()).toEqual([true, true]);
  expect(unsent.get()).toEqual([]);
});

test.each([
  ['taken', {}, 0],
  ['refused', 400, 1],
])('an outfit whose dislike is %s', async (_, reply, still) => {
  const app = await open({ 'PATCH profiles/me/looks/7': reply });
  fireEvent.press(app.getByLabelText('DISLIKE'));
  await pass(100);
  expect(app.queryAllByLabelText('DISLIKE')).toHaveLength(still);
  expect(alerts).toHaveLength(still);
});
