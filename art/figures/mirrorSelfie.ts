import type { Gender } from '../people/features';
import { box, card, coral, ink, tick } from '../people/scenes/props';
import { disc, group, sheet } from '../people/svg';
import { standing } from './figure';
import { denim, dress, type Worn, white } from './wardrobe';

const shoes = { kind: 'sneakers', color: white, accent: '#e6e2d8' } as const;
const worn: Record<Gender, Omit<Worn, 'pose'>> = {
  FEMALE: { ...dress({ color: coral }, { neckline: 'vee' }, 'aLine'), shoes },
  MALE: {
    top: { color: coral, collar: 'shirt', fit: 'straight', sleeve: 'rolled', buttons: white },
    bottom: { cut: 'straight', color: denim, denim: true },
    untucked: true,
    shoes,
  },
};
const looks = {
  FEMALE: { skin: '#EFC6A8', hair: '#6B4028', eyes: '#5B7A5A', lips: '#C4525A', hairStyle: 'waves' },
  MALE: { skin: '#E9BE9E', hair: '#4A3022', eyes: '#5B7A6A', lips: '#B0665A', hairStyle: 'sidePart' },
} as const;

/** Somebody photographs their clothes in a mirror. Drawn at twice the size at which the app shows the picture. */
export const mirrorSelfie = (gender: Gender): string =>
  sheet(
    360,
    494,
    card(
      0,
      0,
      360,
      494,
      40,
      box(0, 0, 360, 494, 0, '#efe5da'),
      box(0, 440, 360, 54, 0, '#e2d3c2'),
      box(52, 26, 256, 440, 20, '#c9a77f'),
      card(62, 36, 236, 420, 12, box(62, 36, 236, 420, 0, '#f8f5f1'), box(62, 414, 236, 42, 0, '#eadfd3')),
      group(
        'translate(168 22) scale(0.49)',
        standing({ look: { ...looks[gender], gender }, pose: 'mirror', outfit: worn[gender] }),
        box(116, 140, 36, 70, 8, ink),
        disc(127, 152, 5, '#8ea0ad'),
      ),
    ),
    tick(316, 450, 26),
  );
