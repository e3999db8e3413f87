import { features } from '../../../art/people/features';
import { landmarks } from '../../../art/people/landmarks';
import { loadSharp } from '../../photos';
import type { Profile } from '../../users';
import type { FaceColors } from './task';

type Gender = Profile['gender'];
type Place = [x: number, y: number, radius: number];

/** The size that photos are scaled to; x = 0 is the middle. The camera's mask brings every face to the same place. */
const sheet = { width: 720, height: 960 };

const bothSides = (places: Place[]) =>
  places.flatMap(([x, y, r]): Place[] => [
    [x, y, r],
    [-x, y, r],
  ]);

const placesOf = (gender: Gender): Record<keyof FaceColors, Place[]> => {
  const { iris, lipShine } = features[gender];
  const [[eyeX, eyeY]] = iris.at;
  const lipY = lipShine[0][1] + 6;
  return {
    lips: [
      [0, lipY, 5],
      ...bothSides([
        [14, lipY - 2, 5],
        [26, lipY - 3, 4],
      ]),
    ],
    // around the pupil, below the lid
    eyes: bothSides([
      [eyeX - 11, eyeY + 3, 3],
      [eyeX + 11, eyeY + 3, 3],
      [eyeX, eyeY + 12, 3],
    ]),
    skin: bothSides([
      [88, 520, 22],
      [66, 555, 14],
    ]),
    hair: [
      [0, 225, 24],
      ...bothSides([
        [60, 232, 18],
        [110, 262, 16],
      ]),
    ],
  };
};

const brightness = ([r, g, b]: number[]) => 0.299 * r + 0.587 * g + 0.114 * b;
const hex = (pixel: number[]) => `#${pixel.map((value) => Math.round(value).toString(16).padStart(2, '0')).join('')}`;

/** The average color, and that of the darker parts. */
function mainColors(pixels: number[][]) {
  const sorted = pixels.sort((a, b) => brightness(a) - brightness(b));
  const between = (from: number, to: number) => {
    const part = sorted.slice(Math.floor(from * sorted.length), Math.floor(to * sorted.length) + 1);
    return [0, 1, 2].map((i) => part.reduce((sum, pixel) => sum + pixel[i], 0) / part.length);
  };
  const main = between(0.45, 0.55);
  const dark = between(0.05, 0.2);
  const isOne = brightness(main) - brightness(dark) < 12;
  return { base: [main, isOne ? main.map((value) => value * 0.86) : dark].map((color) => hex(color).toUpperCase()) };
}

const widest = 3;

/** Reads the colors of a face from the photo's own pixels. */
export async function readFace(photo: Buffer, gender: Gender) {
  const sharp = await loadSharp();
  const { width, height } = await sharp(photo).metadata();
  // a strip can't show a face, and scaling it to the sheet's height would make a huge picture
  if (Math.max(width / height, height / width) > widest) throw new Error('No face fits into this photo');
  const { data, info } = await sharp(photo)
    .autoOrient()
    .resize({ height: sheet.height })
    .toColorspace('srgb')
    .removeAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });

  const pixelsAt = ([x, y, r]: Place) => {
    const pixels: number[][] = [];
    for (let dy = -r; dy <= r; dy++) {
      for (let dx = -r; dx <= r; dx++) {
        const column = Math.round(info.width / 2 + x + dx);
        if (dx * dx + dy * dy > r * r || column < 0 || column >= info.width) continue;
        const at = (Math.round(y + dy) * info.width + column) * info.channels;
        pixels.push([data[at], data[at + 1], data[at + 2]]);
      }
    }
    return pixels;
  };

  const places = placesOf(gender);
  const colorsOf = (part: keyof FaceColors) => mainColors(places[part].flatMap(pixelsAt));
  const colors: FaceColors = {
    lips: colorsOf('lips'),
    eyes: colorsOf('eyes'),
    skin: colorsOf('skin'),
    hair: colorsOf('hair'),
  };

  // the photo has the sheet's height, but may be wider or narrower
  const inPhoto = ([x, y]: [number, number]): [number, number] => [0.5 + ((x - 0.5) * sheet.width) / info.width, y];
  const points = Object.entries(landmarks(gender)).map(([group, places]) => [group, places.map(inPhoto)]);
  return { colors, landmarks: Object.fromEntries(points) as ReturnType<typeof landmarks> };
}
