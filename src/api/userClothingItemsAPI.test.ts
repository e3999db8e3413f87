import { fakeBackend, Refusal } from 'testing/fakeBackend';
import { makeShot } from 'testing/records';
import { initStore } from '@/state/store';
import { anyone } from './api';
import { setCredentials, thisUser } from './credentials';
import { openOutbox } from './outbox';
import {
  addShot,
  patchShot,
  postOneToManyShot,
  postOneToManyShotDirectly,
  userClothingItemsAPI,
} from './userClothingItemsAPI';

openOutbox(initStore().store);
setCredentials({ userId: 'ann' });

jest.mock('@/device/photo', () => ({
  photoBlob: async (uri: string) => ({ type: uri.startsWith('blob:') ? 'image/png' : '' }),
}));

const photo_url = 'http://storage/coat.jpg';
const { signal } = new AbortController();

test.each<[string, object | number, number | undefined]>([
  ['a garment', makeShot({ image_id: 7 }), 7],
  ['a garment that lacks all it can', { item: { image_id: 7, additional_info: null, slices_info: null } }, 7],
  ['an error that answers 200', { error_code: 1 }, undefined],
  ['nothing', [], undefined],
  ['a refusal that looks like a garment', new Refusal(400, makeShot()), undefined],
])('%s', async (_, reply, id) => {
  fakeBackend({ 'PATCH user_clothing_items/7': reply, 'POST user_clothing_items': reply });
  const onError = jest.fn();
  expect((await patchShot(7, { is_liked: true }, anyone))?.image_id).toBe(id);
  expect((await addShot({ clothing_item_id: 1001 }, anyone, onError)).body?.image_id).toBe(id);
  expect(onError).toHaveBeenCalledTimes(id ? 0 : 1);
});

test('a deleted garment reads as none', async () => {
  fakeBackend();
  expect(await userClothingItemsAPI.getUserShotByClothingItemId({ clothing_item_id: 7 })).toBeNull();
});

test.each([
  ['file:///photos/coat.heic', 'heic'],
  ['blob:http://127.0.0.1:8600/1b2c', 'png'],
  ['content://media/42', 'jpg'],
])('%s is uploaded as %s, then searched for garments', async (photo_url, extension) => {
  const place = { presigned_url: 'http://localhost/put', url: 'http://localhost/get' };
  const backend = fakeBackend({
    [`GET file_upload_url/wardrobe_v2/${extension}`]: place,
    'PUT put': {},
    'POST user_clothing_items/one_to_many': { thumbnail: 'photo', items: [{ image_id: 3 }, null, {}] },
  });
  const { items } = await postOneToManyShot({ photo_url, app_screen: 'wardrobe_v2', index: 0 }, anyone, signal);
  expect(items.map(({ image_id }) => image_id)).toEqual([3]);
  expect(backend.bodiesOf('POST user_clothing_items/one_to_many')).toEqual([
    { photo_url: place.url, app_screen: 'wardrobe_v2' },
  ]);
});

test('a photo whose user has left during the upload is searched for nobody else', async () => {
  setCredentials({ userId: 'ann' });
  const backend = fakeBackend({
    'GET file_upload_url/wardrobe_v2/jpg': { presigned_url: 'http://localhost/put', url: 'http://localhost/get' },
    'PUT put'() {
      setCredentials({ userId: 'bob' });
      return {};
    },
  });
  const upload = { photo_url: 'file:///coat.jpg', app_screen: 'wardrobe_v2', index: 0 };
  await expect(postOneToManyShot(upload, thisUser(), signal)).rejects.toMatchObject({ code: 'ERR_CANCELED' });
  expect(backend.bodiesOf('POST user_clothing_items/one_to_many')).toEqual([]);
});

test.each<[string, () => Promise<unknown>, string]>([
  [
    'garments are looked for on a photo',
    () => postOneToManyShotDirectly({ photo_url, app_screen: '' }, anyone),
    'done',
  ],
  ['a garment on a photo is judged', () => addShot({ url: photo_url }, anyone), 'done'],
  ['a garment is judged anew', () => patchShot(7, { long_polling_classify: true }, anyone), 'done'],
  ['nothing is judged', () => patchShot(7, { is_liked: true }, anyone), 'given up'],
])('an answer may take 50 s when %s', async (_, ask, end) => {
  jest.useFakeTimers();
  global.fetch = (_url, { signal } = {}) =>
    new Promise((done, fail) => {
      setTimeout(() => done(Response.json(makeShot())), 50_000);
      signal?.addEventListener('abort', fail);
    });
  const outcome = ask().then(
    (reply) => (reply ? 'done' : 'given up'),
    () => 'given up',
  );
  await jest.advanceTimersByTimeAsync(50_000);
  expect(await outcome).toBe(end);
});
