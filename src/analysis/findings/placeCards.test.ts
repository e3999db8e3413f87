import { findMinImageForClothingCard, placeCards } from './placeCards';

const slices = ['origin', 'large', 'middle'].map((title) => ({ title, url: title, width: 1, height: 1 }));

test.each([
  ['the first title that there is', undefined, 'middle'],
  ['the first size where none fits', ['sub_mid'], 'origin'],
])('a card takes %s', (_, titles, found) => {
  expect(findMinImageForClothingCard(slices, titles)?.title).toBe(found);
  expect(findMinImageForClothingCard(undefined, titles)).toBeUndefined();
});

test('each row begins with the last item of the one above, further to the left', () => {
  const items = Array.from({ length: 16 }, (_, id) => ({ clothing_item_id: id, images: [] }));
  const cards = placeCards(items as never, 5);
  const rows = [0, 136, 272].map((top) => cards.filter((card) => card.top === top));
  expect(rows.map((row) => row.map(({ item }) => item.clothing_item_id))).toEqual([
    [0, 1, 2, 3, 4, 5],
    [5, 6, 7, 8, 9, 10],
    [10, 11, 12, 13, 14, 15],
  ]);
  expect(rows.map(([first]) => Math.round(first.left))).toEqual([-86, -171, -257]);
});
