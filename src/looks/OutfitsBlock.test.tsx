import { act } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { renderApp } from 'testing/renderApp';
import { LooksFilters } from '@/state/enums';
import { updateLooks, updateWardrobeLooks, updateWardrobeLooksImmediately } from '@/state/events';
import { clearStorage } from '@/state/keyValue';
import { OutfitsBlock } from './OutfitsBlock';
import { makeLook } from './testData';

const path = 'GET v3/profiles/me/looks';
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

async function open(props: ComponentProps<typeof OutfitsBlock>, hasStyle = true) {
  const items = Array.from({ length: 10 }, (_, n) => makeLook({ look_id: n + 1 }));
  const app = await renderApp(<OutfitsBlock {...props} />, {
    account: { accuracy: { personal_style: hasStyle } as never },
    replies: { [path]: { items, total_count: 10 } },
  });
  await pass(0);
  const asked = () => app.backend.sent.filter(({ request }) => request === path).length;
  return { ...app, asked, shown: () => app.queryAllByLabelText('DISLIKE').length };
}

beforeEach(async () => {
  await clearStorage();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('the row shows five of its outfits, asked for once', async () => {
  const { shown, asked } = await open({});
  expect([shown(), asked()]).toEqual([5, 1]);
});

test.each([
  ['all outfits', {}, 0],
  ['those of the closet', { look_filter: LooksFilters.WARDROBE }, 5],
  ['those of a garment', { image_id: 7 }, 5],
])('who has no style yet sees, of %s, %o: %i', async (_, lookFilters, count) => {
  expect((await open({ lookFilters }, false)).shown()).toBe(count);
});

test('changes that follow each other reload the row once, when the backend has had time for them', async () => {
  const { asked } = await open({});
  act(updateLooks);
  await pass(3000);
  act(updateLooks);
  await pass(4900);
  expect(asked()).toBe(1);
  await pass(200);
  expect(asked()).toBe(2);
});

test.each([
  [LooksFilters.ALL, 1, 1],
  [LooksFilters.WARDROBE, 2, 1],
  [LooksFilters.GET_INSPIRED_WARDROBE, 2, 2],
])('new garments reload the outfits of %s', async (look_filter, later, atOnce) => {
  const first = await open({ lookFilters: { look_filter } });
  act(updateWardrobeLooks);
  await pass(5100);
  expect(first.asked()).toBe(later);
  first.unmount();
  const second = await open({ lookFilters: { look_filter } });
  act(updateWardrobeLooksImmediately);
  await pass(0);
  expect(second.asked()).toBe(atOnce);
});
