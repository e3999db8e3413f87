import type { Gender } from '../people/features';
import { group, sheet } from '../people/svg';
import { standing } from './figure';
import type { Look } from './head';
import { type LookStyle, places } from './places';
import { black, brown, camel, denim, dress, gray, ivory, navy, red, tan, type Worn, white } from './wardrobe';

/** Outfits for the six look styles. */

const grounds: Record<LookStyle, string> = {
  everyday: '#FBE3E0',
  cafe: '#E3EBCB',
  work: '#E6DFF5',
  party: '#CFE0F5',
  sport: '#D8EEF8',
  vacation: '#DDF1F3',
};

const people = {
  FEMALE: [
    { skin: '#EFC6A8', hair: '#6B4028', eyes: '#5B7A5A', lips: '#C4525A', hairStyle: 'waves', mood: 'smile' },
    { skin: '#8A573D', hair: '#1C1412', eyes: '#2E1B15', lips: '#A0404A', hairStyle: 'curls', mood: 'smile' },
    { skin: '#F4D0BB', hair: '#211A1E', eyes: '#3A2A24', lips: '#C93A50', hairStyle: 'bob', mood: 'smile' },
  ],
  MALE: [
    { skin: '#E9BE9E', hair: '#4A3022', eyes: '#5B7A6A', lips: '#B0665A', hairStyle: 'sidePart', mood: 'smile' },
    {
      skin: '#7E4F38',
      hair: '#1C1412',
      eyes: '#2E1B15',
      lips: '#7A4038',
      hairStyle: 'buzz',
      mood: 'smile',
      beard: 0.7,
    },
    { skin: '#F0CBB2', hair: '#1F1918', eyes: '#33241d', lips: '#B5685E', hairStyle: 'quiff', mood: 'smile' },
  ],
} satisfies Record<Gender, Omit<Look, 'gender'>[]>;

const hers: Record<LookStyle, readonly [Worn, Worn]> = {
  everyday: [
    {
      pose: 'walk',
      top: { color: white, fit: 'tucked' },
      bottom: { cut: 'straight', color: denim, denim: true, belt: brown },
      over: { cut: 'trench', color: '#D0AC7A' },
      shoes: { kind: 'sneakers', color: white, accent: '#e6e2d8' },
      bag: { kind: 'tote', color: tan },
    },
    {
      pose: 'ease',
      top: { color: '#F2B84B', fit: 'tucked', sleeve: 'long', collar: 'roll' },
      bottom: { cut: 'wide', color: '#3F4C63' },
      shoes: { kind: 'sneakers', color: white, accent: '#e6e2d8' },
      bag: { kind: 'crossbody', color: tan },
    },
  ],
  cafe: [
    {
      pose: 'ease',
      ...dress(
        { color: '#D9574A', print: 'smallFlowers', inks: [ivory, '#f2b84b'] },
        { neckline: 'vee', sleeve: 'puff' },
        'aLine',
        tan,
      ),
      shoes: { kind: 'sandals', color: tan },
      bag: { kind: 'handbag', color: tan, side: -1 },
    },
    {
      pose: 'crossed',
      top: { color: white, print: 'stripes', inks: [navy], neckline: 'boat', fit: 'tucked', sleeve: 'threeQuarter' },
      bottom: { cut: 'pleated', color: '#5E8C7A' },
      shoes: { kind: 'loafers', color: brown },
      bag: { kind: 'handbag', color: red },
    },
  ],
  work: [
    {
      pose: 'firm',
      top: { color: ivory, neckline: 'vee', fit: 'tucked' },
      bottom: { cut: 'straight', color: '#5B6B8C' },
      over: { cut: 'blazer', color: '#5B6B8C', closed: true },
      shoes: { kind: 'pumps', color: black },
      bag: { kind: 'briefcase', color: '#7A3B2E' },
    },
    {
      pose: 'walk',
      top: { color: white, collar: 'bow', accent: white, fit: 'tucked', sleeve: 'bishop' },
      bottom: { cut: 'pencil', color: '#3E3A55', belt: black },
      shoes: { kind: 'pumps', color: '#B4475A' },
      bag: { kind: 'tote', color: black },
    },
  ],
  party: [
    {
      pose: 'ease',
      ...dress({ color: '#1F7A6B' }, { neckline: 'heart', collar: 'straps' }, 'flounce', '#d9b25a'),
      shoes: { kind: 'straps', color: '#d9b25a' },
      bag: { kind: 'clutch', color: '#d9b25a', side: -1 },
      head: ['earrings'],
    },
    {
      pose: 'crossed',
      ...dress({ color: '#B3203F' }, { neckline: 'deep', sleeve: 'bell' }, 'flippy'),
      shoes: { kind: 'straps', color: black },
      head: ['hoops'],
    },
  ],
  sport: [
    {
      pose: 'walk',
      top: { color: '#F8545D', neckline: 'scoop', fit: 'cropped' },
      untucked: true,
      bottom: { cut: 'slim', color: '#2E3350' },
      over: { cut: 'bomber', color: white, accent: '#F8545D' },
      shoes: { kind: 'sneakers', color: '#F8545D', accent: white },
    },
    {
      pose: 'ease',
      top: { color: '#7C6BD6', fit: 'fitted', sleeve: 'short' },
      untucked: true,
      bottom: { cut: 'joggers', color: '#B9BDCB' },
      shoes: { kind: 'sneakers', color: white, accent: '#7C6BD6' },
      bag: { kind: 'gymBag', color: '#2E3350', side: -1 },
      head: [{ hat: 'cap', color: white }],
    },
  ],
  vacation: [
    {
      pose: 'ease',
      ...dress(
        { color: '#FDF3E4', print: 'bigFlowers', inks: ['#F28A5B', '#F2C23C'] },
        { neckline: 'heart', collar: 'straps' },
        'maxi',
      ),
      shoes: { kind: 'sandals', color: tan },
      head: [{ hat: 'straw', color: '#EBD39A' }],
    },
    {
      pose: 'walk',
      top: {
        color: white,
        print: 'wideStripes',
        inks: ['#4FA3B5'],
        neckline: 'boat',
        fit: 'cropped',
        sleeve: 'short',
      },
      untucked: true,
      bottom: { cut: 'shorts', color: '#F4E6CC' },
      shoes: { kind: 'sandals', color: brown },
      bag: { kind: 'tote', color: '#E3C07C' },
      head: ['sunglasses'],
    },
  ],
};

const his: Record<LookStyle, readonly [Worn, Worn]> = {
  everyday: [
    {
      pose: 'pockets',
      top: { color: white, fit: 'straight' },
      untucked: true,
      bottom: { cut: 'rolled', color: denim, denim: true },
      over: { cut: 'overshirt', color: '#7C8B6A' },
      shoes: { kind: 'sneakers', color: white, accent: '#e6e2d8' },
    },
    {
      pose: 'walk',
      top: { color: '#E9E2D4', fit: 'straight' },
      untucked: true,
      bottom: { cut: 'straight', color: '#3F4C63' },
      over: { cut: 'bomber', color: '#B9703F', accent: '#6b3d22' },
      shoes: { kind: 'sneakers', color: white, accent: '#e6e2d8' },
    },
  ],
  cafe: [
    {
      pose: 'ease',
      top: { color: '#F3EEE2', collar: 'shirt', fit: 'tucked', sleeve: 'rolled', buttons: gray },
      bottom: { cut: 'cigarette', color: '#8A6A48', belt: brown },
      shoes: { kind: 'loafers', color: brown },
    },
    {
      pose: 'pockets',
      top: { color: '#C45A45', collar: 'roll', fit: 'fitted', sleeve: 'long' },
      untucked: true,
      bottom: { cut: 'straight', color: '#46505f' },
      shoes: { kind: 'boots', color: brown },
    },
  ],
  work: [
    {
      pose: 'firm',
      top: { color: white, collar: 'tie', accent: '#8C3B4A', fit: 'tucked', sleeve: 'long' },
      bottom: { cut: 'straight', color: '#3D4A6B' },
      over: { cut: 'blazer', color: '#3D4A6B', closed: true },
      shoes: { kind: 'oxfords', color: brown },
      bag: { kind: 'briefcase', color: brown },
    },
    {
      pose: 'walk',
      top: { color: '#C9D8EA', collar: 'shirt', fit: 'tucked', buttons: white },
      bottom: { cut: 'straight', color: '#4A4C55', belt: black },
      over: { cut: 'blazer', color: '#8D9099' },
      shoes: { kind: 'loafers', color: black },
    },
  ],
  party: [
    {
      pose: 'ease',
      top: { color: white, collar: 'bowTie', accent: black, fit: 'tucked', sleeve: 'long' },
      bottom: { cut: 'straight', color: black },
      over: { cut: 'blazer', color: '#7A1F33' },
      shoes: { kind: 'oxfords', color: black },
    },
    {
      pose: 'pockets',
      top: {
        color: black,
        print: 'flowers',
        inks: ['#d9b25a', '#a8323f'],
        collar: 'shirt',
        accent: black,
        fit: 'tucked',
        sleeve: 'long',
      },
      bottom: { cut: 'slim', color: black },
      shoes: { kind: 'boots', color: black },
    },
  ],
  sport: [
    {
      pose: 'walk',
      top: { color: '#2E6FD0', fit: 'straight', sleeve: 'short' },
      untucked: true,
      bottom: { cut: 'shorts', color: '#2E3350' },
      shoes: { kind: 'sneakers', color: '#F8545D', accent: white, socks: white },
    },
    {
      pose: 'ease',
      top: { color: white, fit: 'straight' },
      untucked: true,
      bottom: { cut: 'joggers', color: '#5A6070' },
      over: { cut: 'bomber', color: '#F2A23C', accent: '#2E3350' },
      shoes: { kind: 'sneakers', color: white, accent: '#F2A23C' },
      bag: { kind: 'gymBag', color: '#2E3350', side: -1 },
    },
  ],
  vacation: [
    {
      pose: 'ease',
      top: {
        color: '#3E9AA8',
        print: 'bigFlowers',
        inks: ['#fdf3e4', '#F2A23C'],
        collar: 'polo',
        fit: 'straight',
        sleeve: 'short',
        accent: '#3E9AA8',
      },
      untucked: true,
      bottom: { cut: 'bermuda', color: '#F1E4C8' },
      shoes: { kind: 'sandals', color: brown },
      head: ['sunglasses'],
    },
    {
      pose: 'walk',
      top: { color: white, collar: 'shirt', fit: 'straight', sleeve: 'rolled', buttons: gray },
      untucked: true,
      bottom: { cut: 'rolled', color: camel },
      shoes: { kind: 'loafers', color: tan },
      head: [{ hat: 'straw', color: '#EBD39A' }],
    },
  ],
};

const styles = Object.keys(places) as LookStyle[];

/** An outfit for this look style in its place, 600 by 600. */
export function outfitPicture(style: LookStyle, version: 1 | 2 = 1, gender: Gender = 'FEMALE'): string {
  const { pose, ...outfit } = (gender === 'MALE' ? his : hers)[style][version - 1] as Worn;
  const look: Omit<Look, 'gender'> = people[gender][(styles.indexOf(style) + version) % 3] as Omit<Look, 'gender'>;
  const ground = grounds[style];
  return sheet(
    600,
    600,
    `<rect width="600" height="600" fill="${ground}"/>`,
    places[style](ground),
    group('translate(300 18) scale(0.655)', standing({ look: { ...look, gender }, pose, outfit })),
  );
}
