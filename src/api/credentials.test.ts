import { fakeBackend } from 'testing/fakeBackend';
import { initStore } from '@/state/store';
import { api } from './api';
import { setCredentials, thisUser } from './credentials';
import { Queries, writeQuery } from './storeQueries';

const ann = { accessToken: 'A', userId: 'ann' };
const bob = { accessToken: 'B', userId: 'bob' };

test.each([
  ['has signed out', ann, {}, 0],
  ['has given way to another one', ann, bob, 0],
  ['has got a new token', ann, { ...ann, accessToken: 'C' }, 2],
  ['has got their first account', {}, ann, 2],
])('what began for a user who %s meanwhile', async (_, before, after, changes) => {
  const backend = fakeBackend({ 'PATCH profiles/me': { user_id: 'ann' } });
  const { store } = initStore();
  setCredentials(before);
  const user = thisUser();
  setCredentials(after);
  await api.patch('profiles/me', { height: 180 }, { user }).catch(() => {});
  await store.dispatch(writeQuery(Queries.patchProfile({ height: 180 }), user));
  expect(backend.sent).toHaveLength(changes);
  setCredentials({});
});
