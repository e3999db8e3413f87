import { tone } from '../people/color';
import { box, coral, glint, gold, linen, card as within } from '../people/scenes/props';
import { disc, line, sheet } from '../people/svg';
import { brass, fading, ground, hanger, rail, yes } from './props';
import { type Clothes, cutout, thing } from './thing';

/** The wardrobe's pictures, at twice the size of their boxes. */

const white = '#ffffff';
const tee: Clothes = ['t-shirt', { variant: 'crew', color: white }];
const jeans: Clothes = ['jeans', { variant: 'straight', color: '#5d83ab' }];
const trench: Clothes = ['coat', { variant: 'trench', color: '#d2bd98' }];
const dress: Clothes = ['dress', { variant: 'wrap', color: '#C4002F' }];
const blouse: Clothes = ['blouse', { variant: 'bow', color: '#F2C6CC' }];
const skirt: Clothes = ['skirt', { variant: 'pleatedMidi', color: '#2F6F62' }];
const sneakers: Clothes = ['sneakers', { variant: 'court', color: white }];
const bag: Clothes = ['handbag', { variant: 'topHandle', color: '#8c5a2b' }];
const shirt: Clothes = ['shirt', { variant: 'classic', color: '#9db8d2' }];
const chinos: Clothes = ['trousers', { variant: 'chinos', color: '#cdbba0' }];
const backpack: Clothes = ['backpack', { variant: 'city', color: '#3b4a3f' }];
const blazer: Clothes = ['blazer', { variant: 'single', color: '#34406b' }];

const boots: Clothes = ['boots', { variant: 'chelsea', color: '#4a2c1a' }];
const overcoat: Clothes = ['coat', { variant: 'straight', color: '#34406b' }];
const hoodie: Clothes = ['hoodie', { variant: 'zip', color: '#7d8f6b' }];

const full = [blouse, dress, tee, blazer, skirt, trench];

/** An envelope with its flap open; clothes rise from it. */
const envelope = (x: number, y: number, width: number, ...clothes: string[]) => {
  const height = width * 0.62;
  const [left, right, bottom] = [x - width / 2, x + width / 2, y + height];
  return [
    line(`M${left} ${y}L${x} ${y - height * 0.56}L${right} ${y}Z`, 10, '#E3C9B6').replace(
      'fill="none"',
      'fill="#E3C9B6"',
    ),
    box(left, y, width, height, 14, '#E3C9B6'),
    ...clothes,
    `<path d="M${left} ${y + 4}L${x} ${y + height * 0.58}L${right} ${y + 4}V${bottom - 14}Q${right} ${bottom} ${right - 14} ${bottom}H${left + 14}Q${left} ${bottom} ${left} ${bottom - 14}Z" fill="#FFF6EF"/>`,
    line(
      `M${left + 10} ${bottom - 10}L${x - width * 0.12} ${y + height * 0.5}M${right - 10} ${bottom - 10}L${x + width * 0.12} ${y + height * 0.5}`,
      4,
      '#EBD8C8',
    ),
  ].join('');
};

const emptyHanger = (x: number, y: number, size: number) => hanger(x, y, size, size * 0.18, '#d8bd97');

/** An open wardrobe, 309 by 260. */
const open = (clothes: Clothes[], luggage: Clothes) =>
  sheet(
    618,
    520,
    box(16, 14, 586, 478, 22, '#C9A785'),
    box(34, 32, 550, 442, 10, '#F3E6D8'),
    within(34, 32, 550, 364, 10, rail(clothes, { left: 70, right: 548, y: 62, height: 236 })),
    box(34, 396, 550, 12, 0, '#C9A785'),
    thing(sneakers, { x: 150, y: 420, height: 46 }),
    thing(luggage, { x: 316, y: 412, height: 56 }),
    thing(boots, { x: 470, y: 414, height: 56 }),
    box(50, 492, 36, 20, 4, tone('#C9A785', -0.1)),
    box(532, 492, 36, 20, 4, tone('#C9A785', -0.1)),
  );

/** A mail with what was bought, 310 by 260. */
const purchases = (bought: Clothes, beside: Clothes) =>
  sheet(
    620,
    520,
    disc(310, 270, 238, linen),
    thing(beside, { x: 150, y: 92, height: 120, turn: -14 }),
    thing(sneakers, { x: 482, y: 140, height: 56, turn: 10 }),
    thing(['glasses', { variant: 'round', color: '#8c5a2b' }], { x: 420, y: 62, height: 32, turn: 8 }),
    envelope(310, 266, 330, thing(bought, { x: 310, y: 76, height: 300 })),
    yes(466, 458, 30),
    glint(96, 250, 18, coral),
    glint(540, 268, 22, gold),
  );

export const wardrobe = {
  'assets/images/WardrobeImageLarge.png': () => open([blouse, dress, tee, blazer, trench], bag),
  'assets/images/men/WardrobeImageLarge.png': () => open([shirt, hoodie, tee, blazer, trench], backpack),
  'assets/images/wardrobe_clothes.png': () =>
    sheet(
      640,
      250,
      thing(skirt, { x: 108, y: 34, height: 190, turn: 4 }),
      thing(tee, { x: 236, y: 16, height: 172 }),
      thing(jeans, { x: 356, y: 12, height: 228, turn: -3 }),
      thing(blouse, { x: 478, y: 30, height: 168 }),
      thing(bag, { x: 586, y: 120, height: 106 }),
      thing(sneakers, { x: 262, y: 196, height: 46 }),
    ),
  'assets/images/men/wardrobe_clothes.png': () =>
    sheet(
      640,
      250,
      thing(chinos, { x: 92, y: 12, height: 226, turn: 3 }),
      thing(tee, { x: 216, y: 16, height: 172 }),
      thing(jeans, { x: 344, y: 12, height: 228, turn: -3 }),
      thing(shirt, { x: 470, y: 22, height: 186 }),
      thing(backpack, { x: 582, y: 112, height: 116 }),
      thing(sneakers, { x: 246, y: 196, height: 46 }),
    ),
  'assets/images/wardrobe_clothes_transparent.png': () =>
    sheet(
      604,
      308,
      thing(trench, { x: 92, y: 14, height: 276 }),
      thing(blouse, { x: 236, y: 22, height: 158 }),
      thing(jeans, { x: 352, y: 40, height: 250 }),
      thing(sneakers, { x: 230, y: 214, height: 66 }),
      thing(bag, { x: 458, y: 30, height: 112 }),
      thing(['glasses', { variant: 'catEye', color: '#2b211c' }], { x: 470, y: 172, height: 34 }),
      thing(['heels', { variant: 'pump', color: '#C4002F' }], { x: 484, y: 228, height: 64 }),
    ),
  'assets/images/men/wardrobe_clothes_transparent.png': () =>
    sheet(
      604,
      308,
      thing(overcoat, { x: 92, y: 14, height: 276 }),
      thing(shirt, { x: 236, y: 18, height: 176 }),
      thing(jeans, { x: 352, y: 40, height: 250 }),
      thing(sneakers, { x: 230, y: 214, height: 66 }),
      thing(backpack, { x: 470, y: 24, height: 128 }),
      thing(['glasses', { variant: 'square', color: '#2b211c' }], { x: 474, y: 176, height: 34 }),
      thing(boots, { x: 484, y: 226, height: 66 }),
    ),
  'assets/images/wardrobeEmailParse/banner_placeholder.png': () =>
    sheet(240, 240, envelope(120, 112, 190, thing(tee, { x: 120, y: 24, height: 130 }))),
  'assets/images/wardrobeV2/email_sync.png': () => purchases(dress, blouse),
  'assets/images/men/email_sync.png': () => purchases(overcoat, shirt),

  // placeholders, shown on pale cards
  'assets/images/wardrobe/outfits.png': () =>
    sheet(
      290,
      334,
      thing(blouse, { x: 104, y: 8, height: 140 }),
      thing(skirt, { x: 178, y: 112, height: 176 }),
      thing(sneakers, { x: 74, y: 266, height: 52 }),
      thing(bag, { x: 236, y: 22, height: 78 }),
    ),
  'assets/images/men/outfits.png': () =>
    sheet(
      290,
      334,
      thing(shirt, { x: 100, y: 8, height: 156 }),
      thing(chinos, { x: 186, y: 92, height: 220 }),
      thing(sneakers, { x: 74, y: 266, height: 52 }),
      thing(backpack, { x: 244, y: 14, height: 84 }),
    ),
  'assets/images/wardrobe/hanger.png': () => sheet(184, 100, emptyHanger(92, 16, 164)),
  'assets/images/wardrobe/jacket.png': () => cutout(['jacket', { variant: 'trucker', color: '#6c8ebf' }], 174, 230),
  'assets/images/wardrobe/pants.png': () => cutout(chinos, 174, 240),
  'assets/images/wardrobe/shoes.png': () => cutout(sneakers, 176, 124),
  'assets/images/wardrobe/glasses.png': () => cutout(['glasses', { variant: 'square', color: '#2b211c' }], 160, 56),
  'assets/images/clotheFavoritePlaceholder.png': () => cutout(trench, 180, 240),
  'assets/icons/common/outfitsFavoritesPlaceholder.png': () =>
    sheet(
      154,
      340,
      thing(['knitwear', { variant: 'vNeck', color: '#d9a25c' }], { x: 77, y: 8, height: 112 }),
      thing(jeans, { x: 77, y: 112, height: 160 }),
      thing(sneakers, { x: 77, y: 288, height: 40 }),
    ),
  'assets/images/grayShirt.png': () => cutout(['shirt', { variant: 'classic', color: '#b9bcc2' }], 174, 234),

  /** An outfit with a gap at the upper right. The app shows one skirt after the other in the gap. */
  'assets/images/look_placeholder.png': () =>
    sheet(
      414,
      414,
      `<rect width="414" height="414" rx="36" fill="${white}"/>`,
      thing(blouse, { x: 126, y: 44, height: 190 }),
      thing(['heels', { variant: 'slingback', color: '#1d1b1c' }], { x: 282, y: 316, height: 60 }),
      thing(bag, { x: 112, y: 268, height: 112 }),
    ),
  ...Object.fromEntries(
    [
      ['pleatedMidi', '#2F6F62'],
      ['mini', '#34406b'],
      ['slipMidi', '#C7A27C'],
      ['pencil', '#8B0A50'],
      ['pleatedMidi', '#F7C873'],
    ].map(([variant, color], i) => [
      `assets/images/skirt_0${i + 1}.png`,
      () => cutout(['skirt', { variant, color }], 120, 225),
    ]),
  ),
  'assets/images/men/look_placeholder.png': () =>
    sheet(
      414,
      414,
      `<rect width="414" height="414" rx="36" fill="${white}"/>`,
      thing(shirt, { x: 126, y: 36, height: 210 }),
      thing(sneakers, { x: 282, y: 326, height: 56 }),
      thing(backpack, { x: 112, y: 264, height: 120 }),
    ),
  ...Object.fromEntries(
    [
      ['chinos', '#cdbba0'],
      ['chinos', '#34406b'],
      ['cigarette', '#55504c'],
      ['chinos', '#5c6b4a'],
      ['cigarette', '#8c5a2b'],
    ].map(([variant, color], i) => [
      `assets/images/men/trousers_0${i + 1}.png`,
      () => cutout(['trousers', { variant, color }], 120, 225),
    ]),
  ),

  // the loader at the end of the onboarding
  'assets/images/onboarding/loader/jacket.png': () => cutout(trench, 200, 260),
  'assets/images/onboarding/loader/shoes.png': () => cutout(['heels', { variant: 'pump', color: '#C4002F' }], 200, 160),
  'assets/images/onboarding/loader/bag.png': () => cutout(bag, 200, 200),
  'assets/images/onboarding/loader/skirt.png': () => cutout(skirt, 200, 260),
  'assets/images/onboarding/loader/pants.png': () => cutout(jeans, 200, 260),

  /** The background of the style quiz's first page. The page's texts begin at half its height. */
  'assets/images/quiz/wardrobeGradient.png': () =>
    sheet(
      750,
      1624,
      ground(750, 1624, '#F3EEEA', 0),
      line('M-10 150H760', 12, brass),
      rail(full, { left: -60, right: 810, y: 150, height: 860 }),
      fading(750, 400, 900),
      `<rect y="899" width="750" height="725" fill="${white}"/>`,
    ),
} satisfies Record<string, () => string>;
