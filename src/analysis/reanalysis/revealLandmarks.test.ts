import { revealLandmarks } from './revealLandmarks';

test('landmarks come in group by group, within 900 ms', () => {
  const photo = { width: 600, height: 800 };
  const landmarks = { contour: [[0, 0]], eye: null, nose: [[0.5, 0.5]], mouth: [[0.5, 1]] };
  const groups = revealLandmarks(landmarks as never, photo, { width: 300, height: 400 });
  expect(groups.map(({ delay, dots }) => [delay, ...dots.map(({ left, top }) => [left, top])])).toEqual([
    [0, [0, 0]],
    [225],
    [450, [150, 200]],
    [675, [150, 400]],
  ]);
  expect(revealLandmarks(null, photo, photo)).toEqual([]);
});
