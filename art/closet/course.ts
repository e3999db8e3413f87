import { coral, lilac, linen, sky } from '../people/scenes/props';
import { line, sheet } from '../people/svg';
import { card, fading, frame, ground, no, rail, swatches, yes } from './props';
import { type Clothes, thing } from './thing';

/** Pictures on top of the style course's pages: 750 by 674, the whole width of a phone. */

const page = (color: string, ...marks: string[]) => sheet(750, 674, ground(750, 674, color), ...marks);

const teeIn = (color: string): Clothes => ['t-shirt', { color }];

/** A garment in a camera's frame, with the colors that it has to go with below. For a card that is higher than wide. */
const examined = (clothes: Clothes, colors: string[]) =>
  sheet(
    680,
    900,
    ground(680, 900, linen),
    thing(clothes, { x: 340, y: 168, height: 430 }),
    frame(90, 96, 500, 612, coral),
    yes(340, 708, 40),
    swatches(colors, 190, 812, 30),
  );

/** For "Does it suit me?", for women and for men. */
export const suitsMe = {
  women: () =>
    examined(['dress', { variant: 'wrap', color: '#2F6F62' }], ['#2F6F62', '#F28C28', '#F7C873', '#C65D21', '#2AA198']),
  men: () =>
    examined(
      ['jacket', { variant: 'trucker', color: '#3E5F8A' }],
      ['#3E5F8A', '#8C5A2B', '#E6DBC8', '#2F6F62', '#7A0019'],
    ),
};

export const course = {
  /** Does this dress suit me? */
  match: () =>
    page(
      linen,
      thing(['dress', { variant: 'wrap', color: '#2F6F62' }], { x: 375, y: 74, height: 440 }),
      frame(178, 40, 394, 508, coral),
      swatches(['#2F6F62', '#F28C28', '#F7C873', '#C65D21', '#2AA198'], 242, 606, 25),
      yes(572, 40, 32),
    ),
  check: () =>
    page(
      sky,
      card(40, 92, 324, 420),
      card(386, 148, 324, 420),
      thing(['blouse', { variant: 'bow', color: '#F2C6CC' }], { x: 202, y: 164, height: 250 }),
      thing(['jacket', { variant: 'biker', color: '#2b2a2d' }], { x: 548, y: 222, height: 246 }),
      yes(202, 512, 34),
      no(548, 568, 34),
    ),
  /** One blazer, and all that goes with it. */
  styleItem: () =>
    page(
      lilac,
      line('M375 337L176 190M375 337L180 496M375 337L580 176M375 337L572 500', 5, '#ffffff').replace(
        '/>',
        ' stroke-dasharray="4 16"/>',
      ),
      thing(['t-shirt', { variant: 'crew', color: '#ffffff' }], { x: 142, y: 84, height: 190 }),
      thing(['jeans', { variant: 'straight', color: '#5d83ab' }], { x: 610, y: 54, height: 250 }),
      thing(['handbag', { variant: 'topHandle', color: '#8c5a2b' }], { x: 140, y: 414, height: 180 }),
      thing(['heels', { variant: 'pump', color: '#1d1b1c' }], { x: 606, y: 460, height: 120 }),
      thing(['blazer', { variant: 'single', color: '#d9c3a0' }], { x: 375, y: 146, height: 390 }),
    ),
  /** One skirt in three outfits. */
  outfits: () => {
    const skirt: Clothes = ['skirt', { variant: 'pleatedMidi', color: '#B5657E' }];
    const outfit = (x: number, y: number, above: Clothes, shoes: Clothes, height = 92) =>
      card(x - 112, y, 224, 440) +
      thing(above, { x, y: y + 34, height: 150 }) +
      thing(skirt, { x, y: y + 172, height: 158 }) +
      thing(shoes, { x, y: y + 346, height: height * 0.72 });
    return page(
      '#EAF1E4',
      outfit(
        134,
        128,
        ['knitwear', { variant: 'rollNeck', color: '#F3EEE2' }],
        ['boots', { variant: 'chelsea', color: '#4a2c1a' }],
      ),
      outfit(
        616,
        128,
        ['shirt', { variant: 'classic', color: '#A9C7E8' }],
        ['loafers', { variant: 'penny', color: '#2b211c' }],
      ),
      outfit(
        375,
        92,
        ['t-shirt', { variant: 'crew', color: '#ffffff' }],
        ['sneakers', { variant: 'court', color: '#ffffff' }],
      ),
    );
  },
  /** A shop on the phone's screen, with marks at the items that suit the user. */
  shopping: () => {
    const cells: [Clothes, number, number, number][] = [
      [['dress', { variant: 'slip', color: '#C4002F' }], 302, 96, 190],
      [['coat', { variant: 'trench', color: '#d2bd98' }], 448, 96, 190],
      [['handbag', { variant: 'flap', color: '#0F3D3E' }], 302, 372, 120],
      [['heels', { variant: 'slingback', color: '#B5657E' }], 448, 400, 66],
    ];
    return page(
      '#FFE9DF',
      thing(['sneakers', { variant: 'runner', color: '#F2D6DC', accent: '#FF6FA3' }], { x: 116, y: 470, height: 92 }),
      thing(['hat', { variant: 'fedora', color: '#c9a27a' }], { x: 640, y: 118, height: 100 }),
      thing(['glasses', { variant: 'catEye', color: '#2b211c' }], { x: 650, y: 500, height: 46 }),
      thing(['necklace', { variant: 'pearls', color: '#FBF6EE' }], { x: 108, y: 116, height: 150 }),
      '<rect x="206" y="30" width="338" height="614" rx="46" fill="#181B26"/><rect x="218" y="42" width="314" height="590" rx="36" fill="#ffffff"/>',
      ...[0, 1].flatMap((row) =>
        [0, 1].map(
          (column) =>
            `<rect x="${232 + column * 146}" y="${76 + row * 272}" width="140" height="256" rx="16" fill="#f4f2ef"/>`,
        ),
      ),
      ...cells.map(([clothes, x, y, height]) => thing(clothes, { x, y, height })),
      yes(360, 320, 19),
      yes(506, 592, 19),
      '<rect x="325" y="52" width="100" height="12" rx="6" fill="#181B26"/>',
    );
  },
  /** Many shirts on a rail that run into the page. */
  manyShirts: () =>
    page(
      '#F3EEEA',
      rail(
        [
          ['shirt', { variant: 'classic', color: '#ffffff' }],
          ['blouse', { variant: 'puff', color: '#F2C6CC' }],
          ['shirt', { variant: 'classic', color: '#A9C7E8', pattern: 'stripes', accent: '#ffffff' }],
          ['knitwear', { variant: 'vNeck', color: '#D9822B' }],
          ['blouse', { variant: 'bow', color: '#2F6F62' }],
          ['shirt', { variant: 'camp', color: '#F3E0BE', pattern: 'checks', accent: '#A63C06' }],
        ],
        { left: -40, right: 790, y: 84, height: 560 },
      ),
      fading(750, 380, 674),
    ),
  coloredTShirts: () =>
    page(
      '#ffffff',
      ...['#F8545D', '#F7C873', '#3F9C7A', '#6C8EBF', '#B5657E', '#F28C28', '#2AA198', '#9E8FD8', '#E6DBC8'].map(
        (color, i) =>
          thing(teeIn(color), {
            x: 125 + (i % 3) * 250,
            y: 26 + Math.floor(i / 3) * 216,
            height: 196,
            turn: ((i * 5) % 3) - 1,
          }),
      ),
      fading(750, 300, 674),
    ),
} satisfies Record<string, () => string>;
