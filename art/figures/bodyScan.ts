import { tone } from '../people/color';
import type { Gender } from '../people/features';
import { box, coral, cross, ink, tick, window } from '../people/scenes/props';
import { disc, group, line, sheet } from '../people/svg';
import { type Outfit, standing } from './figure';
import type { Look } from './head';
import type { PoseName } from './poses';
import { profile } from './profile';
import { denim, tan, white } from './wardrobe';

/** How to be photographed for the body scan. Drawn at twice the size at which the app shows the pictures. */

const fair = { skin: '#EFC6A8', hair: '#5A3828', eyes: '#5B7A5A', lips: '#C4525A' };
const dark = { skin: '#8A573D', hair: '#1C1412', eyes: '#2E1B15', lips: '#A0404A' };
const looks: Record<Gender, { user: Look; friend: Look }> = {
  FEMALE: {
    user: { ...fair, gender: 'FEMALE', hairStyle: 'bun' },
    friend: { ...dark, gender: 'FEMALE', hairStyle: 'curls' },
  },
  MALE: {
    user: { ...fair, lips: '#B96A5E', gender: 'MALE', hairStyle: 'crop' },
    friend: { ...dark, lips: '#7E4238', gender: 'MALE', hairStyle: 'curly' },
  },
};
const [top, leggings, shoes] = ['#F8545D', '#2c3350', white];

const close = (neckline: 'scoop' | 'crew'): Outfit => ({
  top: { color: top, fit: 'tucked', neckline },
  bottom: { cut: 'slim', color: leggings },
  shoes: { kind: 'sneakers', color: shoes, accent: '#e6e2d8' },
});
const loose: Outfit = {
  top: { color: '#C9B8A4', fit: 'wide', sleeve: 'long' },
  bottom: { cut: 'wide', color: denim },
  shoes: { kind: 'sneakers', color: shoes, accent: '#e6e2d8' },
  untucked: true,
};

const wall = '#F6E6DC';
const room = (width: number, height: number, floor: number, ...marks: string[]) =>
  sheet(
    width,
    height,
    `<clipPath id="room"><rect width="${width}" height="${height}" rx="36"/></clipPath>`,
    `<g clip-path="url(#room)">${box(0, 0, width, height, 0, wall)}${box(0, floor - 44, width, height, 0, tone(wall, -0.06))}${marks.join('')}</g>`,
  );

const phone = (x: number, y: number, scale = 1) =>
  group(`translate(${x} ${y}) scale(${scale})`, box(-16, -62, 32, 62, 7, ink), box(-12, -57, 24, 52, 4, '#D8EEFF'));

const dashed = (data: string, color = coral) => line(data, 5, color).replace('/>', ' stroke-dasharray="2 13"/>');

/** The field of view of the friend's phone: the whole figure is in it. */
const view = (x: number, y: number, toX: number, top: number, floor: number) =>
  `<path d="M${x} ${y}L${toX} ${top}V${floor}Z" fill="#ffffff" opacity="0.45"/>`;

export function bodyScan(gender: Gender) {
  const look = looks[gender].user;
  const fitting = close(gender === 'MALE' ? 'crew' : 'scoop');
  const person = (x: number, scale: number, floor: number, outfit = fitting, who = look, pose: PoseName = 'apart') =>
    group(`translate(${x} ${floor - 842 * scale}) scale(${scale})`, standing({ look: who, pose, outfit }));
  return {
    hands_aside_4: () =>
      room(
        560,
        876,
        800,
        group('translate(110 260) scale(0.9)', window()),
        line('M420 0V96', 5, ink),
        `<path d="M352 158L420 90L488 158Z" fill="#E0B15E"/>`,
        `<path d="M352 158L230 800H600L488 158Z" fill="#FFF3CF" opacity="0.5"/>`,
        person(336, 0.72, 800),
        tick(492, 808, 34),
      ),
    hands_aside: () =>
      room(560, 868, 800, disc(280, 420, 250, tone(wall, 0.03)), person(280, 0.84, 800), tick(492, 796, 34)),
    by_myself_photo_1: () =>
      room(
        560,
        748,
        676,
        view(112, 414, 330, 150, 690),
        person(400, 0.6, 676),
        box(40, 470, 150, 16, 8, tan),
        line('M62 486V676M168 486V676', 9, tan),
        box(92, 452, 60, 18, 4, '#9E8FD8'),
        phone(112, 468, 1.3),
        dashed('M130 706H370'),
      ),
    by_myself_photo: () =>
      room(
        560,
        676,
        620,
        view(110, 380, 330, 130, 634),
        person(400, 0.55, 620),
        box(40, 436, 150, 16, 8, tan),
        line('M62 452V620M168 452V620', 9, tan),
        phone(112, 434, 1.3),
      ),
    with_a_friend_photo: () =>
      room(
        560,
        676,
        620,
        view(222, 244, 336, 130, 634),
        person(404, 0.55, 620),
        person(134, 0.55, 620, loose, looks[gender].friend, 'mirror'),
        phone(208, 274, 0.95),
      ),
    stand3: () =>
      room(
        560,
        814,
        740,
        view(226, 336, 340, 196, 754),
        person(408, 0.6, 740),
        person(130, 0.6, 740, loose, looks[gender].friend, 'mirror'),
        phone(210, 366, 1),
        dashed('M150 776H390'),
      ),
    stand1: () =>
      sheet(
        670,
        940,
        box(8, 0, 318, 900, 36, wall),
        box(344, 0, 318, 900, 36, tone(wall, -0.03)),
        person(167, 0.82, 830, fitting, look, 'firm'),
        person(503, 0.82, 830, loose, look, 'firm'),
        tick(167, 892, 38),
        cross(503, 892, 38),
      ),
    hands_aside_2: () =>
      room(
        560,
        950,
        856,
        person(280, 0.88, 856),
        line(
          'M36 90V58Q36 36 58 36H90M470 36H502Q524 36 524 58V90M524 860V892Q524 914 502 914H470M90 914H58Q36 914 36 892V860',
          9,
          coral,
        ),
      ),
    hands_aside_3: () =>
      room(620, 950, 856, dashed('M242 300L122 520M378 300L498 520'), dashed('M236 892H384'), person(310, 0.9, 856)),
    stand2: () =>
      room(
        634,
        950,
        856,
        disc(317, 430, 270, tone(wall, 0.03)),
        group('translate(310 98) scale(0.9)', profile({ ...look, top, leggings, shoes })),
      ),
  } satisfies Record<string, () => string>;
}
