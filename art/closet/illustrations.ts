import { type Outfit, standing } from '../figures/figure';
import { models } from '../people/scenes/models';
import { medallion } from '../people/scenes/onboarding';
import { blush, box, coral, glint, gold, heart, ink, lilac, linen, sky } from '../people/scenes/props';
import { disc, group, line, sheet } from '../people/svg';
import { card, frame, ground, hanger, no, rail, yes } from './props';
import { type Clothes, thing } from './thing';

/** Clothes together with people. */

const coat: Clothes = ['coat', { variant: 'trench', color: '#d0ac7a' }];
const jeans: Clothes = ['jeans', { variant: 'straight', color: '#5d83ab' }];
const sneakers: Clothes = ['sneakers', { variant: 'court', color: '#ffffff' }];
const tee: Clothes = ['t-shirt', { variant: 'crew', color: '#ffffff' }];

const outfit: Outfit = {
  top: { color: '#fbfaf7', fit: 'tucked' },
  bottom: { cut: 'straight', color: '#4d6c96', denim: true, belt: '#5a3a2a' },
  over: { cut: 'trench', color: '#D0AC7A' },
  shoes: { kind: 'sneakers', color: '#fbfaf7', accent: '#e6e2d8' },
};

/** A garment on a card, with a line to the place where she wears it. */
const found = (clothes: Clothes, x: number, y: number, height: number, toX: number, toY: number) =>
  line(`M${x} ${y + 75}L${toX} ${toY}`, 4, '#ffffff') +
  disc(toX, toY, 9, coral) +
  card(x - 72, y, 144, 150, 24) +
  thing(clothes, { x, y: y + 75 - height / 2, height });

const bubble = (x: number, y: number, width: number, color: string) =>
  box(x, y, width, 34, 17, color) + box(x + 16, y + 14, width - 44, 6, 3, ink, 0.25);

/** A picture for a card, 68 by 68. */
const tile = (color: string, ...marks: string[]) =>
  sheet(
    204,
    204,
    `<clipPath id="tile"><rect width="204" height="204" rx="40"/></clipPath>`,
    `<g clip-path="url(#tile)">${ground(204, 204, color)}${marks.join('')}</g>`,
  );

/** Somebody takes a photo of themselves in a mirror, and the app recognizes the clothes. */
const inTheMirror = (model: (typeof models)['mia' | 'tom']) =>
  sheet(
    750,
    968,
    ground(750, 968, '#F6E6DC', 366),
    box(196, 96, 360, 812, 180, '#C9A785'),
    box(212, 112, 328, 780, 164, '#EAF3F8'),
    `<clipPath id="mirror"><rect x="212" y="112" width="328" height="780" rx="164"/></clipPath>`,
    `<g clip-path="url(#mirror)">${box(212, 800, 328, 100, 0, '#DCE6EC')}${group(
      'translate(352 130) scale(0.86)',
      standing({ look: { ...model, mood: 'smile' }, pose: 'mirror', outfit }),
      box(116, 140, 34, 66, 8, ink),
      disc(133, 156, 6, '#5b6478'),
    )}</g>`,
    found(coat, 104, 300, 112, 306, 420),
    found(tee, 652, 250, 96, 372, 350),
    found(jeans, 652, 520, 114, 388, 600),
    found(sneakers, 104, 690, 54, 312, 838),
  );

/** For the question "What don't you like about your outfits?" */
const likedOrNot = (liked: Clothes, height: number) =>
  sheet(
    560,
    360,
    disc(280, 180, 176, linen),
    card(60, 50, 200, 260),
    card(300, 50, 200, 260),
    thing(['knitwear', { variant: 'cable', color: '#F3EEE2' }], { x: 160, y: 70, height: 100 }),
    thing(liked, { x: 160, y: 184, height }),
    thing(['hoodie', { variant: 'pullover', color: '#9BE000' }], { x: 400, y: 68, height: 106 }),
    thing(['trousers', { variant: 'wide', color: '#8B0A50', pattern: 'checks' }], { x: 400, y: 180, height: 112 }),
    yes(160, 312, 24),
    no(400, 312, 24),
  );

/** For the thanks after an answer. */
const updated = (model: (typeof models)['mia' | 'tom'], clothes: Clothes, height: number) =>
  sheet(
    560,
    400,
    disc(280, 200, 190, linen),
    hanger(112, 92, 116),
    thing(clothes, { x: 112, y: 122, height }),
    thing(coat, { x: 452, y: 112, height: 220 }),
    medallion(280, 210, 120, { ...model, mood: 'smile', backdrop: '#F7C873' }),
    heart(372, 112, 54, coral),
    glint(196, 84, 20, gold),
    yes(280, 340, 28),
  );

export const illustrations = {
  'assets/images/wardrobeChallenge/wardrobe_challenge_setup.png': () => inTheMirror(models.mia),
  'assets/images/men/wardrobe_challenge_setup.png': () => inTheMirror(models.tom),

  // the four steps of the style course
  'assets/images/howToGetStartedCourse/explore.png': () =>
    tile(
      linen,
      thing(['dress', { variant: 'wrap', color: '#2F6F62' }], { x: 102, y: 34, height: 136 }),
      group('translate(34 20) scale(0.5)', frame(0, 0, 272, 328, coral)),
      yes(160, 160, 20),
    ),
  'assets/images/howToGetStartedCourse/learn.png': () =>
    tile(
      lilac,
      thing(['blazer', { variant: 'single', color: '#d9c3a0' }], { x: 76, y: 34, height: 96 }),
      thing(jeans, { x: 150, y: 66, height: 112 }),
      thing(sneakers, { x: 70, y: 146, height: 34 }),
    ),
  'assets/images/howToGetStartedCourse/wardrobe.png': () =>
    tile(
      sky,
      rail([['shirt', { variant: 'classic', color: '#ffffff' }], ['dress', { variant: 'slip', color: coral }], coat], {
        left: -6,
        right: 210,
        y: 36,
        height: 118,
      }),
    ),
  'assets/images/howToGetStartedCourse/hello.png': () =>
    tile(
      blush,
      medallion(70, 84, 46, { ...models.lin, mood: 'smile' }),
      bubble(104, 56, 84, '#ffffff'),
      bubble(84, 140, 100, coral),
    ),

  'assets/images/outfitsQuestion.png': () => likedOrNot(['skirt', { variant: 'mini', color: '#34406b' }], 90),
  'assets/images/men/outfitsQuestion.png': () => likedOrNot(jeans, 112),
  'assets/images/styleProfileUpdated.png': () => updated(models.mia, ['dress', { variant: 'slip', color: coral }], 210),
  'assets/images/men/styleProfileUpdated.png': () =>
    updated(models.tom, ['shirt', { variant: 'classic', color: coral }], 130),
} satisfies Record<string, () => string>;
