import { saveToken, setFCMToken } from '@/state/actions';
import type { QueryEntities } from '@/state/queryState';
import { initStore } from '@/state/store';
import { setCredentials } from '../credentials';
import { Queries } from '../storeQueries';
import { offeredQueries } from './offeredQueries';
import { subscribeToStore } from './query';

const { store } = initStore();
subscribeToStore(store);

/** The body as it is sent. */
const bodyOf = ({ body }: { body?: object | string }) => JSON.parse(JSON.stringify(body));

beforeEach(() => {
  store.dispatch({ type: 'USER_LOGOUT' });
  setCredentials({});
});

test('a sign-in hands over the push token and the anonymous account, if there are any', () => {
  const form = { email: ' Ann@example.com ', password: ' secret ' };
  const registration = {
    engine: 'email',
    credentials: { email: 'Ann@example.com', password: ' secret ' },
    profile: { nick_name: 'nick', locale: 'en_US' },
    long_live: true,
  };
  expect(bodyOf(Queries.register(form, 'nick'))).toEqual(registration);

  store.dispatch(saveToken({ token: 'stored' }));
  store.dispatch(setFCMToken('push-1'));
  expect(bodyOf(Queries.register(form, 'nick'))).toEqual({
    ...registration,
    credentials: { ...registration.credentials, ephemeral_token: 'stored' },
    fcm_token: 'push-1',
  });
  expect(bodyOf(Queries.loginByEmail(form))).toMatchObject({
    credentials: { email: ' Ann@example.com ', ephemeral_token: 'stored' },
    fcm_token: 'push-1',
  });
});

test('requests carry the token of the moment at which they are made, reference data none', () => {
  setCredentials({ accessToken: 'token of ann', userId: 'ann' });
  const tokens = [Queries.me(), offeredQueries.handbookPartners].map(
    ({ options }) => options?.headers?.['X-Pell-Auth-Token'],
  );
  expect(tokens).toEqual(['token of ann', undefined]);
});

test('calls that need no more than an address', () => {
  const { url, options, body } = offeredQueries.patchUserShot({ id: 7 }, { is_liked: true });
  expect([options?.method, url.split('/api/')[1], body]).toEqual([
    'PATCH',
    'user_clothing_items/7',
    { is_liked: true },
  ]);
  expect(offeredQueries.getPromoCodes({ id: 'a&b' }).url).toContain('partners/coupons?partner_id=a%26b');
});

test.each<[string, QueryEntities | undefined, QueryEntities]>([
  [
    'of the tasks, the newest color analysis',
    Queries.tasksList().entities?.(
      {
        items: [
          { task_id: 9, task_type: 'OTHER' },
          { task_id: 8, task_type: 'CLASSIFY_COLOR_TYPE' },
          { task_id: 7, task_type: 'CLASSIFY_COLOR_TYPE' },
        ] as never,
      },
      {},
    ),
    { tasks: { 8: { task_id: 8, task_type: 'CLASSIFY_COLOR_TYPE', total_services: 2 } as never } },
  ],
  ['no analysis', Queries.tasksList().entities?.({ items: [] }, {}), { tasks: {} }],
  [
    'visible subcategories by category',
    offeredQueries.handbookClothingSubcategories.entities?.(
      [
        { clothing_category_id: 1, name: 'a', is_visible: true },
        { clothing_category_id: 1, name: 'b', is_visible: false },
        { clothing_category_id: 1, name: 'c', is_visible: true },
      ] as never,
      {},
    ),
    {
      clothingSubcategories: {
        1: { subcategories: [expect.objectContaining({ name: 'a' }), expect.objectContaining({ name: 'c' })] },
      },
    },
  ],
])('the store keeps %s', (_, kept, expected) => expect(kept).toEqual(expected));
