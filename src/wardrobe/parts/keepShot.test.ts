import { fakeBackend, Refusal } from 'testing/fakeBackend';
import { makeShot } from 'testing/records';
import { anyone } from '@/api/api';
import { setCredentials } from '@/api/credentials';
import { openOutbox } from '@/api/outbox';
import { subscribeToErrors } from '@/state/events';
import { forgetInMemory } from '@/state/sharedState';
import { initStore } from '@/state/store';
import { getShot, setShots } from '../shots';
import { deleteShot, dropShot, keepShot } from './keepShot';

const checked = makeShot({ image_id: 7, item: { is_liked: false } });
const kept = makeShot({ image_id: 7 });
let errors: string[];
const { unsubscribe } = subscribeToErrors((text) => void errors.push(text));
afterAll(unsubscribe);
openOutbox(initStore().store);
setCredentials({ userId: 'ann' });

beforeEach(() => {
  errors = [];
  forgetInMemory();
});

const deletions = (backend: ReturnType<typeof fakeBackend>) => backend.bodiesOf('DELETE user_clothing_items/7').length;

test.each([
  ['only looked at is deleted', async () => {}, 1],
  ['put into the closet a moment before stays', async () => void keepShot(checked), 0],
  [
    'that the backend failed to keep stays, too',
    async () => void (await keepShot({ ...checked, item: checked.item })),
    0,
  ],
  ['kept on another screen stays', async () => setShots([kept]), 0],
  [
    'taken out of the closet again is deleted',
    async () => void (await keepShot(checked), await keepShot(checked, false)),
    1,
  ],
])('a garment %s when its page closes', async (_, before, deleted) => {
  const backend = fakeBackend({
    'PATCH user_clothing_items/7': ({ is_liked }) => makeShot({ image_id: 7, item: { is_liked } }),
    'DELETE user_clothing_items/7': {},
  });
  await before();
  await dropShot(checked, anyone);
  expect(deletions(backend)).toBe(deleted);
});

test.each([
  ['went through though its answer was lost is done', 404, true],
  ['failed leaves the garment, and the user hears of it', 500, false],
])('a deletion that %s', async (_, status, isDone) => {
  fakeBackend({ 'DELETE user_clothing_items/7': status });
  setShots([kept]);
  expect(await deleteShot(7)).toBe(isDone);
  expect([getShot(7), errors.length]).toEqual(isDone ? [undefined, 0] : [kept, 1]);
});

test('an error is no garment, the user hears of it, and what they wanted stays', async () => {
  const backend = fakeBackend({ 'PATCH user_clothing_items/7': new Refusal(500, { ...kept, error_code: 1 }) });
  expect(await keepShot(checked)).toBeUndefined();
  expect(getShot(7)).toBeUndefined();
  expect(errors).toHaveLength(1);
  await dropShot(checked, anyone);
  expect(deletions(backend)).toBe(0);
});

test('what was put into the closet just before its user left is kept for nobody else', async () => {
  const backend = fakeBackend({ 'PATCH user_clothing_items/7': kept });
  setCredentials({ userId: 'ann' });
  const keeping = keepShot(checked);
  setCredentials({ userId: 'bob' });
  expect(await keeping).toBeUndefined();
  expect([backend.bodiesOf('PATCH user_clothing_items/7'), errors]).toEqual([[], []]);
});
