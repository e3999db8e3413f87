import { wedgeStarts } from './wedges';
import { wheelColors } from './wheelColors';

const clockwise = <Entry>(list: readonly Entry[]) =>
  list
    .map((entry, i) => ({ entry, start: wedgeStarts[i] }))
    .sort((a, b) => a.start - b.start)
    .map(({ entry }) => entry);

test('clockwise from the top, the colors of a list run in this order', () => {
  expect(clockwise([0, 1, 2, 3, 4, 5, 6, 7])).toEqual([0, 5, 4, 3, 2, 7, 6, 1]);
});

test('the two colors of each part of a face lie side by side', () => {
  const face = wheelColors({
    lips: { base: ['lips', 'lips'] },
    eyes: undefined, // shown as white
    skin: { base: ['skin', 'skin'] },
    hair: { base: ['hair', 'hair'] },
  });
  const around = clockwise(face).join(' ');
  expect(around).toBe('lips skin skin #FFFFFF #FFFFFF hair hair lips');
});
