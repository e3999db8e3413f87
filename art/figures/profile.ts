import { skinShade, tone } from '../people/color';
import type { Gender } from '../people/features';
import { through } from '../people/geometry';
import { disc, line, shape, stroke } from '../people/svg';

/** A person from the side, in close-fitting clothes: x = 0 is the middle, the feet stand at 850. They look to the right. */

interface Profile {
  gender: Gender;
  skin: string;
  hair: string;
  lips: string;
  top: string;
  leggings: string;
  shoes: string;
}

const leg = through(
  '-26,330! 28,330! 32,368 33,400 32,440 27,520 18,600 17,640 14,720 9,806! -11,806! -17,740 -27,684 -22,634 -17,600 -25,520 -38,446 -43,404 -38,364',
);
const farLeg = through('0,540! 14,560! 11,600 10,640 7,720 2,806! -18,806! -24,740 -34,684 -29,634 -24,600 -20,552');

export const profile = ({ gender, skin, hair, lips, top, leggings, shoes }: Profile): string =>
  [
    '<ellipse cx="8" cy="842" rx="66" ry="7" fill="#1b0f1c" opacity="0.12"/>',
    shape(through('-14,800! 11,800! 20,816 48,824 55,834 50,842 -16,842 -19,826'), shoes),
    line('M-16 841H51', 4, tone(shoes, -0.1)),
    shape(farLeg, tone(leggings, -0.05)),
    shape(leg, leggings),
    // neck and chest
    shape(through('-18,110! 12,134! 12,166 20,192 34,226! -30,226! -28,200 -17,176'), skin),
    stroke(through('11,138 4,150 -6,156'), 6, skinShade(skin, 0.12)),
    shape(
      through(
        gender === 'MALE'
          ? '-26,198! -14,206 8,212 26,205! 36,230 36,252 31,288 28,332! 0,338 -26,332! -27,306 -37,262 -36,228'
          : '-26,198! -14,206 8,212 26,205! 39,232 42,256 31,288 28,332! 0,338 -26,332! -26,306 -36,262 -35,228',
      ),
      top,
    ),
    // the nearer arm
    shape(
      through(
        '-16,208 -2,201 11,210 14,232 12,270 9,312 11,330 13,388 12,404! 0,404! -5,372 -9,324 -15,300 -20,250 -21,226',
      ),
      skin,
    ),
    shape(through('0,402! 12,402! 16,416 15,434 9,446 3,442 0,424'), skin),
    stroke(through('-16,236 -12,290 -8,318'), 3, skinShade(skin, 0.1)),
    // the head
    '<g transform="translate(1 10)">',
    gender === 'MALE' ? '' : disc(-39, 60, 20, tone(hair, -0.05)), // the bun
    shape(
      through('-30,80 -20,48 8,40 30,54 34,74 35,88 44,102! 37,107 39,113 35,118 37,124 32,134 14,140 -6,132 -26,112'),
      skin,
    ),
    shape(
      through(
        gender === 'MALE'
          ? '33,66! 20,72 6,78 0,92 -6,96 -10,108 -26,104 -35,84 -33,60 -14,40 14,37 31,50'
          : '34,68! 20,74 6,84 0,104 -8,118 -24,116 -38,92 -36,62 -14,36 14,34 32,48',
      ),
      hair,
    ),
    shape(through('-4,92 3,90 5,99 1,108 -5,105'), skinShade(skin, 0.05)),
    stroke(through('22,84 28,82 33,84'), 2.6, tone(hair, -0.06)),
    stroke(through('24,95 29,93 32,95'), 3.2, '#2a1f1c'),
    stroke(through('30,118 34,117.5 38,118.5'), 4, lips),
    '</g>',
  ].join('');
