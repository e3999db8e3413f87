import sharp from 'sharp';
import { mirrorSelfie } from '../../../art/figures/mirrorSelfie';
import { garment, type KindName } from '../../../art/garments';
import { cutOut } from './cutOut';
import { garmentsIn } from './garmentsIn';

const falling = (light: string, dark: string) =>
  `<linearGradient id="light" x2="0" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient>`;
const lines = [50, 150, 250, 350, 450, 550].map((x) => `<path d="M${x} 0v800" stroke="#5b4128" stroke-width="3"/>`);

const grounds = {
  floorboards: `${falling('#bb8c5c', '#a67848')}<path d="M0 0h600v800H0z" fill="url(#light)"/>${lines.join('')}`,
  'a bed with pillows': `<path d="M0 0h600v800H0z" fill="#a9bccd"/><rect x="40" y="18" width="240" height="130" rx="24" fill="#f4f1ea"/>
<rect x="320" width="280" height="148" rx="24" fill="#f4f1ea"/>`,
  'a wall in falling light': `${falling('#bba89c', '#82756e')}<path d="M0 0h600v800H0z" fill="url(#light)"/>`,
  'a carpet': `<filter id="pile"><feTurbulence baseFrequency="0.4"/><feColorMatrix values="0 0 0 0 .5 0 0 0 0 .5 0 0 0 0 .55 0.6 0 0 0 0"/></filter>
<path d="M0 0h600v800H0z" fill="#c5c7cc"/><path d="M0 0h600v800H0z" filter="url(#pile)"/>`,
};

async function photoOf(cut: string, color: string, ground: keyof typeof grounds) {
  const [kind, variant] = cut.split('/');
  const drawing = await sharp(Buffer.from(garment(kind as KindName, { variant, color, ground: 'none' })))
    .resize({ height: 560 })
    .rotate(5, { background: '#00000000' })
    .toBuffer();
  const floor = `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="800">${grounds[ground]}</svg>`;
  return sharp(Buffer.from(floor))
    .composite([{ input: drawing, left: 70, top: 170 }])
    .jpeg({ quality: 82 })
    .toBuffer();
}

test.each([
  ['jeans/straight', '#5b86b5', 'floorboards'],
  ['blazer/double', '#7a5a46', 'floorboards'],
  ['jeans/straight', '#5b86b5', 'a bed with pillows'],
  ['knitwear/cable', '#3f9a74', 'a bed with pillows'],
  ['shirt/classic', '#173f73', 'a wall in falling light'],
  ['skirt/pleatedMidi', '#c97a2e', 'a wall in falling light'],
  ['t-shirt/crew', '#1b1b1d', 'a carpet'],
] as const)('%s in %s on %s is one garment, and can be cut out', async (cut, color, ground) => {
  const photo = await photoOf(cut, color, ground);
  const found = await garmentsIn(photo, 'FEMALE');
  expect(found.map((one) => one.cut.split('/')[0])).toEqual([cut.split('/')[0]]);

  const { picture } = await cutOut(photo, found[0]);
  const { data, info } = await sharp(picture).extractChannel('alpha').raw().toBuffer({ resolveWithObject: true });
  const row = [...data.subarray(Math.floor(info.height / 3) * info.width).subarray(0, info.width)];
  const sides = Math.floor(info.width / 30);
  expect(Math.max(...row.slice(0, sides), ...row.slice(-sides))).toBe(0);
  expect(row[info.width >> 1]).toBe(255);
});

test('a man’s handbag is one, though the shops sell it to women', async () => {
  const photo = await photoOf('handbag/tote', '#8a5528', 'a bed with pillows');
  expect(await garmentsIn(photo, 'MALE')).toMatchObject([{ cut: 'handbag/tote' }]);
});

test.each(['FEMALE', 'MALE'] as const)(
  'in front of a mirror, somebody wears a top and a bottom (%s)',
  async (gender) => {
    const photo = await sharp(Buffer.from(mirrorSelfie(gender)))
      .flatten({ background: '#ffffff' })
      .jpeg()
      .toBuffer();
    expect(await garmentsIn(photo, gender)).toMatchObject([
      { cut: 't-shirt/crew' },
      { cut: expect.stringMatching(/^trousers/) },
    ]);
  },
);
