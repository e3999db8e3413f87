import { judgeTilt } from './tilt';

const height = 320;
const rolledBy = (degrees: number) => {
  const angle = ((degrees - 90) * Math.PI) / 180; // 0 is upright; positive is rolled with x above zero
  return { x: Math.cos(angle), y: Math.sin(angle) };
};

test.each([
  ['upright', { x: 0, y: -1 }, true, 160],
  ['upside down', { x: 0, y: 1 }, true, 160],
  ['on its left side', { x: -1, y: 0 }, false, 0],
  ['on its right side', { x: 1, y: 0 }, false, 320],
  ['just within, one way', rolledBy(-6.4), true, undefined],
  ['just beyond, one way', rolledBy(-6.5), false, undefined],
  ['just within, the other way', rolledBy(5.6), true, undefined],
  ['just beyond, the other way', rolledBy(5.7), false, undefined],
])('%s', (_, gravity, isUpright, position) => {
  const tilt = judgeTilt(gravity, height);
  expect(tilt.isUpright).toBe(isUpright);
  if (position !== undefined) expect(tilt.position).toBeCloseTo(position);
});
