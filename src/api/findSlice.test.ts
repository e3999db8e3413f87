import { findSlice } from './findSlice';

const slices = [900, 300, 600].map((width) => ({ url: '', title: '', height: 1, width }));

test.each([
  [250, 300],
  [300, 300],
  [301, 600],
  [2000, 900],
])('for %i points the size of %i', (wanted, found) => {
  expect(findSlice(slices, wanted)?.width).toBe(found);
  expect(slices[0].width).toBe(900); // the list itself isn't sorted
});

test('no picture, no size', () => {
  expect(findSlice([], 100)).toBeUndefined();
  expect(findSlice(null, 100)).toBeUndefined();
});
