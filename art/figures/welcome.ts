import { group, inside, path, sheet } from '../people/svg';
import { standing } from './figure';
import type { Look } from './head';
import { black, brown, denim, dress, ivory, tan, type Worn, white } from './wardrobe';

/** The welcome of the app: three women, each in a style and colors of her own. */

interface Guest {
  /** The color of the background behind her, and its upper edge. */
  ground: string;
  top: number;
  look: Omit<Look, 'gender'>;
  worn: Worn;
}

const guests: Guest[] = [
  {
    ground: '#EADBCB',
    top: 72,
    look: { skin: '#F1CFB6', hair: '#231A1B', eyes: '#3F2A20', lips: '#C93A46', hairStyle: 'bob' },
    worn: {
      pose: 'walk',
      top: { color: black, fit: 'tucked', collar: 'roll' },
      bottom: { cut: 'straight', color: denim, denim: true, belt: brown },
      over: { cut: 'trench', color: '#C79A66' },
      shoes: { kind: 'pumps', color: '#C8283A' },
      bag: { kind: 'handbag', color: '#C8283A' },
    },
  },
  {
    ground: '#F8545D',
    top: 0,
    look: { skin: '#7A4A34', hair: '#241713', eyes: '#3A2218', lips: '#A0484C', hairStyle: 'curls', mood: 'smile' },
    worn: {
      pose: 'ease',
      top: { color: white, fit: 'tucked', neckline: 'vee' },
      bottom: { cut: 'wide', color: ivory },
      over: { cut: 'blazer', color: ivory, closed: true, buttons: '#d9b25a' },
      shoes: { kind: 'pumps', color: '#d9b25a' },
      head: ['hoops'],
    },
  },
  {
    ground: '#CBD5C0',
    top: 40,
    look: { skin: '#F3CDB4', hair: '#B5552B', eyes: '#6B8A4A', lips: '#D0654F', hairStyle: 'waves', mood: 'smile' },
    worn: {
      pose: 'crossed',
      ...dress({ color: '#1F5F52' }, { neckline: 'vee', sleeve: 'bishop' }, 'aLine', tan),
      shoes: { kind: 'sandals', color: tan },
      head: ['earrings'],
    },
  },
];

const width = 218;
const gap = 23;
const floor = 800;
const size = 0.75;

function niche({ ground, top, look, worn }: Guest, place: number): string {
  const left = place * (width + gap);
  const r = width / 2;
  const outline = `M${left} ${floor}V${top + r}A${r} ${r} 0 0 1 ${left + width} ${top + r}V${floor}Z`;
  const { pose, ...outfit } = worn;
  const her = standing({ look: { ...look, gender: 'FEMALE' }, pose, outfit });
  return inside(
    outline,
    path(outline, ground),
    group(`translate(${left + r} ${floor - 24 - 848 * size}) scale(${size})`, her),
  );
}

export const welcome = (): string => sheet(700, 800, ...guests.map(niche));
