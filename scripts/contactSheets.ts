import sharp from 'sharp';
import * as closet from '../art/closet';
import * as figures from '../art/figures';
import { garment, kindNames, variantsOf } from '../art/garments';
import * as people from '../art/people';
import { type HairName, hairStyles } from '../art/people';

type Drawings = Record<string, () => string>;

const table = <T>(items: readonly T[], name: (item: T) => string, draw: (item: T) => string): Drawings =>
  Object.fromEntries(items.map((item) => [name(item), () => draw(item)]));

const genders = ['FEMALE', 'MALE'] as const;
const somebody = { skin: '#E9C0A2', hair: '#8A5A38', eyes: '#5B7A8A', lips: '#C0605A', clothes: '#2F6F62' };

const portraits = genders.flatMap((gender) =>
  Object.keys(hairStyles[gender]).map((hairStyle) => ({ gender, hairStyle: hairStyle as HairName })),
);
const styles = genders.flatMap((gender) =>
  (Object.keys(figures.styleTypes[gender]) as figures.StyleTypeKey[]).flatMap((key) =>
    [1, 2, 3].map((number) => ({ gender, key, number })),
  ),
);
const outfits = genders.flatMap((gender) =>
  (Object.keys(figures.places) as figures.LookStyle[]).flatMap((style) =>
    ([1, 2] as const).map((version) => ({ gender, style, version })),
  ),
);
const cuts = kindNames.flatMap((kind) => variantsOf(kind).map((variant) => ({ kind, variant })));

/** All drawings of art/, by the name of their sheet. */
const sheets: Record<string, Drawings> = {
  people: {
    ...people.assets,
    ...people.media,
    ...table(
      portraits,
      ({ gender, hairStyle }) => `${hairStyle} ${gender}`,
      (person) => people.portrait({ ...somebody, ...person, backdrop: '#EFE7DC' }),
    ),
    ...table([2, 3, 4, 5, 6, 7, 8, 9, 10, 12, 13, 14, 15], (code) => `error ${code}`, people.selfieWithError),
  },
  figures: {
    ...table(
      styles,
      ({ gender, key, number }) => `${key} ${gender} ${number}`,
      ({ gender, key, number }) => figures.styleTypePicture(key, gender, number),
    ),
    ...table(
      outfits,
      ({ gender, style, version }) => `${style} ${gender} ${version}`,
      ({ gender, style, version }) => figures.outfitPicture(style, version, gender),
    ),
    ...figures.media,
  },
  garments: table(
    cuts,
    ({ kind, variant }) => `${kind} ${variant}`,
    ({ kind, variant }) => garment(kind, { variant, color: '#B5657E' }),
  ),
  closet: { ...closet.assets, ...closet.media },
};

const [width, height, columns] = [220, 250, 12];

/** One cell: the picture, and below it the last words of its name. */
async function cell([name, draw]: [string, () => string], i: number) {
  const [left, top] = [(i % columns) * width, Math.floor(i / columns) * height];
  const picture = await sharp(Buffer.from(draw()))
    .resize({ width: width - 16, height: height - 40, fit: 'inside' })
    .png()
    .toBuffer();
  const words = name
    .replace(/^.*\//, '')
    .replace(/\.\w+$/, '')
    .replace(/[^A-Za-z]+|(?=[A-Z][a-z])/g, ' ');
  const label = people.lettering(words, { size: 9, weight: 0.13, space: 0.4, color: '#4F4F4F' });
  const caption = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="24"><g transform="translate(${width / 2} 12)">${label}</g></svg>`;
  return [
    { input: picture, left: left + 8, top: top + 8 },
    { input: Buffer.from(caption), left, top: top + height - 26 },
  ];
}

/** Contact sheets of all drawings, to look at after a change. */
export async function contactSheets(write: (name: string, png: Buffer) => Promise<void>) {
  for (const [name, drawings] of Object.entries(sheets)) {
    const cells = await Promise.all(Object.entries(drawings).map(cell));
    const size = { width: columns * width, height: Math.ceil(cells.length / columns) * height };
    const ground = sharp({ create: { ...size, channels: 3, background: '#dfe3ea' } });
    await write(name, await ground.composite(cells.flat()).png({ palette: true }).toBuffer());
  }
}
