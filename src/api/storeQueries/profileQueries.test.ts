import type { QueryEntities } from '@/state/queryState';
import { initStore } from '@/state/store';
import { anyone } from '../api';
import { Queries, readQuery, writeQuery } from '../storeQueries';

const { store } = initStore();

/**
 * Sends the requests at once. Each reply comes after `ms` milliseconds, with the height that the server had then.
 * Resolves to the height in the store.
 */
async function heightAfter(replies: ['read' | 'change', height: number, ms: number][]) {
  jest.useFakeTimers();
  global.fetch = async (_, { body } = {}) => {
    const { height, ms } = JSON.parse(String(body ?? null)) ?? read;
    await new Promise((end) => setTimeout(end, ms));
    return Response.json({ user_id: 'ann', height });
  };
  let read = {};
  for (const [kind, height, ms] of replies) {
    if (kind === 'read') {
      read = { height, ms };
      void store.dispatch(readQuery(Queries.me()));
    } else {
      void store.dispatch(writeQuery(Queries.patchProfile(JSON.stringify({ height, ms })), anyone));
    }
  }
  await jest.advanceTimersByTimeAsync(1000);
  return (store.getState().queryEntities as QueryEntities).account?.height;
}

test.each<[string, Parameters<typeof heightAfter>[0], number]>([
  [
    'the later of two changes, whatever comes first',
    [
      ['change', 170, 200],
      ['change', 180, 100],
    ],
    180,
  ],
  [
    'both in order',
    [
      ['change', 170, 100],
      ['change', 180, 200],
    ],
    180,
  ],
  [
    'a change, not what was read before it',
    [
      ['read', 160, 200],
      ['change', 170, 100],
    ],
    170,
  ],
  [
    'a change that was under way while the profile was read',
    [
      ['change', 170, 200],
      ['read', 160, 100],
    ],
    170,
  ],
  [
    'the later of two reads, whatever comes first',
    [
      ['read', 160, 200],
      ['read', 170, 100],
    ],
    170,
  ],
])('the profile shows %s', async (_, replies, height) => {
  expect(await heightAfter(replies)).toBe(height);
});
