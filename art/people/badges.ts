import { lettering } from './brand';
import { tone } from './color';
import { disc, group, line, path, sheet } from './svg';

/** Round emblems of invented brands and shops. They are shown too small for a whole name. */

type Emblem = (initials: string, color: string) => string;

const letter = (text: string, size: number, weight: number, color: string) =>
  lettering(text, { size, weight, space: 0.3, color });

/** Each fits into a circle with a radius of 90 around (0, 0). */
const emblems: readonly Emblem[] = [
  ([first], color) => disc(0, 0, 90, color) + letter(first, 74, 0.07, '#ffffff'),
  ([first], color) =>
    disc(0, 0, 90, '#ffffff') +
    `<circle r="82" fill="none" stroke="${color}" stroke-width="7"/>` +
    letter(first, 62, 0.2, color),
  ([first], color) =>
    disc(0, 0, 90, color) + path('M-90 0A90 90 0 0 0 90 0Z', tone(color, 0.1)) + letter(first, 70, 0.22, '#ffffff'),
  (initials, color) => disc(0, 0, 90, tone(color, 0.42)) + letter(initials, 46, 0.16, color),
  ([first], color) =>
    disc(0, 0, 90, color) + line('M0 -58L58 0L0 58L-58 0Z', 4, '#ffffff') + letter(first, 36, 0.12, '#ffffff'),
  (initials, color) =>
    disc(0, 0, 90, color) + letter(initials, 42, 0.08, '#ffffff') + line('M-34 44H34', 4, '#ffffff', 0.7),
];

const colors = ['#181B26', '#C4002F', '#0F3D3E', '#7A3FF2', '#8C5A2B', '#0077A8', '#8B0A50', '#2A1A5E', '#1F4A44'];

const numberOf = (name: string) => [...name].reduce((sum, sign) => sum * 7 + (sign.codePointAt(0) ?? 0), 0) % 9973;

/** A brand's or shop's emblem, 180 by 180. The same name always looks the same. */
export function brandBadge(name: string, color = colors[numberOf(name) % colors.length]): string {
  const [first, second = name.slice(1)] = name.split(' ');
  const draw = emblems[Math.floor(numberOf(name) / colors.length) % emblems.length];
  return sheet(180, 180, group('translate(90 90)', draw(first[0] + second[0], color)));
}
