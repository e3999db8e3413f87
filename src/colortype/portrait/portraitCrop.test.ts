import { portraitCrop } from './portraitCrop';

const face = (lowest: number) =>
  ({
    contour: [
      [0.5, 0.3],
      [0.4, lowest],
    ],
    mouth: null,
  }) as never;

test.each<[string, never, [air: number, height: number] | null]>([
  ['gets air above as high as half of what lies below the chin', face(0.6), [320, 1936]],
  ['is hardly changed when the chin touches the edge', face(1), [0, 1616]],
  ['needs landmarks', null as never, null],
  ['needs at least a group of them', {} as never, null],
  ['needs more than one point', { contour: [[0.5, 0.5]] } as never, null],
])('a portrait %s', (_, landmarks, expected) => {
  const crop = portraitCrop(landmarks, { width: 1200, height: 1600 });
  expect(crop ? [Math.round(0 - crop.y), Math.round(crop.height)] : null).toEqual(expected);
  if (crop) expect([crop.x, crop.width]).toEqual([0, 1200]);
});
