import { strings } from '@/i18n/strings';
import { initStore } from '@/state/store';
import { anyone, type User } from './api';
import { fetchClothing } from './catalogAPI';
import { setCredentials, thisUser } from './credentials';
import { postArbitraryData, sendFeedbackToTelegram } from './feedbackAPI';
import { patchDislikeLook } from './likes';
import { getLook, getLooks, getLooksV3, getLooksV4, patchLook } from './looksAPI';
import { openOutbox } from './outbox';
import { deleteProfile } from './profileAPI';
import { awaitQuizQuestionsIsReady, insertAfterStyleFormula, postQuizQuestions } from './quizAPI';
import { deleteUserClothingItem, patchShot } from './userClothingItemsAPI';

const sent: [method: string, path: string, body?: unknown][] = [];
let answer: () => Response | Promise<Response>;

openOutbox(initStore().store);
setCredentials({ accessToken: 'token', userId: 'ann' });

beforeEach(() => {
  jest.useFakeTimers();
  sent.length = 0;
  answer = () => Response.json({});
  global.fetch = async (url, { method, body, signal } = {}) => {
    const path = String(url).replace(/^.*:8600/, '');
    sent.push(body ? [method!, path, JSON.parse(String(body))] : [method!, path]);
    const cancelled = new Promise<never>((_, fail) => signal?.addEventListener('abort', fail));
    return Promise.race([answer(), cancelled]);
  };
});

const catalog = { offset: 2, limit: 10, catalogType: 'search' };
const filters = { is_sale: false, age: 0, brand_ids: [4], partner_ids: [], ml_category: null, plus_size: undefined };

test.each<[string, () => Promise<unknown>, unknown[]]>([
  [
    'looks are counted one by one',
    () => getLooks({ offset: 20 }),
    ['GET', '/api/v2/profiles/me/looks/?offset=20&limit=10'],
  ],
  [
    'version 4 of the looks',
    () => getLooksV4({ successful_only: true }),
    ['GET', '/api/v4/profiles/me/looks/?offset=0&limit=10'],
  ],
  ['looks by id', () => getLook({ lookId: '7,8' }), ['GET', '/api/profiles/me/looks/?look_id=7%2C8']],
  [
    'a dislike',
    () => patchDislikeLook(7, anyone),
    ['PATCH', '/api/profiles/me/looks/7', { refresh: false, disliked_by_client: true }],
  ],
  [
    'a replacement',
    () => patchLook({ lookId: 7, lookClothingItemId: 1, clothingItemId: 2 }, anyone),
    [
      'PATCH',
      '/api/profiles/me/looks/7',
      { look_item_to_replace_id: 1, refresh: true, replacement_clothing_item_id: 2 },
    ],
  ],
  [
    'catalog pages are counted as pages, and only filters that are set are sent',
    () => fetchClothing({ ...catalog, filters }),
    ['GET', '/api/v2/clothing_items?offset=20&limit=10&app_screen=search&is_sale=false&age=0&brand_ids[]=4'],
  ],
  [
    'answers go to the usual onboarding',
    () => postQuizQuestions({ quizAnswers: { 1: 2 } }, anyone),
    ['POST', '/api/profiles/me/quiz/onboarding_v1_12', { 1: 2 }],
  ],
  [
    'feedback for the group chat',
    () => sendFeedbackToTelegram('hi'),
    ['POST', '/outside/chat_bot/sendMessage', { chat_id: '', text: 'hi' }],
  ],
  [
    'diagnostics keep secrets back',
    () => postArbitraryData({ type: 'open', data: { login_code: 'x', from: 'mail' } }, anyone),
    ['POST', '/api/arbitrary_data/', { type: 'open', data: { from: 'mail' } }],
  ],
])('%s', async (_, call, request) => {
  await call();
  expect(sent).toEqual([request]);
});

test('feedback ends when the group chat never answers: its page is locked until then', async () => {
  answer = () => new Promise(() => {});
  const isSent = sendFeedbackToTelegram('hi');
  await jest.advanceTimersByTimeAsync(30_000);
  expect(await isSent).toBe(false);
});

test.each<[string, (user: User) => Promise<unknown>]>([
  ['a replaced item', (user) => patchLook({ lookId: 7, lookClothingItemId: 1, clothingItemId: 2 }, user)],
  ['the kind of a garment', (user) => patchShot(7, { ml_category_group_id: 3 }, user)],
  ['a deleted garment', (user) => deleteUserClothingItem(7, { user, once: true })],
])('%s that isn’t saved just as the user signs out is sent again', async (_, change) => {
  const { store } = initStore();
  openOutbox(store);
  store.dispatch({ type: 'restored', state: { queryEntities: { account: { user_id: 'ann', email: 'a@b.c' } } } });
  answer = () => new Response('{}', { status: 500 });
  void change(thisUser());
  setCredentials({});
  answer = () => Response.json({});
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent).toHaveLength(2);
  expect(sent[1]).toEqual(sent[0]);
  setCredentials({ accessToken: 'token', userId: 'ann' });
});

test('a look list that takes too long is a failure, not an empty page', async () => {
  answer = () => new Promise(() => {});
  const page = getLooksV3({ abortAfter: 5000 });
  await jest.advanceTimersByTimeAsync(5000);
  expect(await page).toEqual({ status: 'fail' });
});

test.each([
  [204, null, ''],
  [200, '{}', {}],
  [500, '{}', null],
])('deleting an account that is answered by %i and %p gives %p: the empty text is a success', async (...given) => {
  const [status, body, reply] = given;
  answer = () => new Response(body, { status });
  expect(await deleteProfile(anyone)).toEqual(reply);
});

test.each([
  [503, strings.somethingWentWrong],
  [404, strings.badConnection],
])('a catalog page that fails with %i gives the screen a message', async (status, message) => {
  answer = () => new Response('{}', { status });
  expect(await fetchClothing({ ...catalog, filters: {} })).toEqual({ status: 'fail', message });
});

test.each([
  [{ items: [null, { clothing_item_id: 7, images: [null, { slices_info: [null] }] }, {}] }, 'ok'],
  [{}, 'fail'],
  [null, 'fail'],
])('a catalog page %j is read as %s', async (body, status) => {
  answer = () => Response.json(body);
  const page = await fetchClothing({ ...catalog, filters: {} });
  expect(page).toMatchObject({ status });
  const whole = { clothing_item_id: 7, title: '', images: [{ slices_info: [] }], brand: { title: '' } };
  if (page.status === 'ok') expect(page.items).toEqual([whole]);
});

test('an outfit whose items lack all but their ids can be drawn', async () => {
  const items = [
    null,
    { clothing_item: { clothing_item_id: 7, images: [null], brand: null } },
    { clothing_item: null },
  ];
  answer = () => Response.json({ items: [null, { look_id: 1, items, preview: null }] });
  expect((await getLook({ lookId: 1 }))?.[0]).toMatchObject({
    preview: { slices_info: [] },
    items: [{ clothing_item: { images: [], brand: { title: '' } } }, { clothing_item: undefined }],
  });
});

test('the quiz is awaited, twice as long each time', async () => {
  answer = () => (sent.length < 4 ? new Response('{}', { status: 500 }) : Response.json([{ name: 'welcome' }]));
  const quiz = awaitQuizQuestionsIsReady();
  await jest.advanceTimersByTimeAsync(6999);
  expect(sent.length).toBe(3);
  await jest.advanceTimersByTimeAsync(1);
  expect(await quiz).toMatchObject([{ name: 'welcome' }]);
});

test('a slide goes right behind the first style formula, if there is one', () => {
  const named = (...names: string[]) => names.map((name) => ({ name }));
  const insert = (...names: string[]) => insertAfterStyleFormula(named(...names), { name: 'new' });
  expect(insert('a', 'style_formula', 'style_formula')).toEqual(named('a', 'style_formula', 'new', 'style_formula'));
  expect(insert('a')).toEqual(named('a'));
});
