import { insideOf } from './photo';

test.each([
  ['over the upper edge', { x: 0, y: -20, width: 60, height: 101 }, { x: 0, y: 0, width: 60, height: 80 }],
  ['between pixels', { x: 10.4, y: 0.5, width: 49.8, height: 49.8 }, { x: 10, y: 1, width: 50, height: 49 }],
])('a box %s is cut where the photo is', (_, box, part) => {
  expect(insideOf({ width: 60, height: 80 }, box)).toEqual(part);
});
