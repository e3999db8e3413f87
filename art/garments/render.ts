/** Turns layers into SVG: flat colors, then a filter that lights the garment's relief, as if it lay under a window. */
import { companion, lightness, mix, shade, tint } from './color';
import { inksOf } from './ink';
import type { Layer } from './layer';
import type { Surface } from './material';
import { type Pattern, tile } from './pattern';
import { at, type Box, boxOf, move, path, type Shape } from './shape';

export interface Look {
  color: string;
  accent?: string;
  pattern: Pattern;
  seed: number;
  zoom: number;
  lengthwise?: boolean /* narrow stripes, down the garment */;
}
export interface Art {
  defs: string;
  body: string;
  box: Box;
}

const r = (n: number): number => Math.round(n * 100) / 100;

export const render = (layers: readonly Layer[], look: Look, surface: Surface, id: string): Art => {
  const { color, seed } = look;
  const accent = look.accent ?? companion(color);
  const lit = surface.neutral ? '#8f8a8c' : color;
  const inks = inksOf(look, id, lit),
    { ink } = inks;
  const laid = layers.map((l, i) => ({
    ...l,
    source: l.shapes,
    shapes: l.shapes.map((s, j) => settle(l.ink || l.open ? s : stray(s, seed + i * 3 + j * 5), seed)),
  }));
  const box = boxOf(
    laid.flatMap((l) => (l.ink ? l.shapes.flatMap((s) => (l.shift ? move(s, ...l.shift) : s)) : [])),
    3,
  );

  const outlines: string[] = [],
    paint: string[] = [],
    relief: string[] = [],
    folds: string[] = [],
    hardware: string[] = [];
  const grains = new Set<number>(),
    pieces: string[] = [],
    written = new Map<readonly Shape[], string>();
  const copied = new Set(laid.map((l) => l.source).filter((s, i, all) => all.indexOf(s) !== i));
  laid.forEach((l, i) => {
    const d = l.shapes.map((s) => path(s, !l.open)).join('');
    const line = l.open ? ` stroke-width="${r(l.width ?? 1)}"${l.round ? ' stroke-linecap="round"' : ''}` : '';
    const faint = l.opacity === undefined ? '' : ` opacity="${r(l.opacity)}"`;
    const marks: [string[], string][] = [];
    const mark = (to: string[], color: string, more = ''): void => {
      marks.push([to, `${line} ${l.open ? 'fill="none" stroke' : 'fill'}="${color}"${more}/>`]);
    };
    if (l.ink) mark(l.above ? hardware : paint, ink(l.ink), faint + (l.dash ? ` stroke-dasharray="${l.dash}"` : ''));
    if (l.ink === 'main' && l.grain !== undefined && look.pattern !== 'plain') {
      const grain = Math.round(l.grain) + (look.lengthwise ? 90 : 0);
      grains.add(grain);
      mark(paint, `url(#${id}p${grain})`);
    }
    if (l.height !== undefined)
      mark(
        l.ink ? relief : folds,
        '#' +
          Math.round(l.height * 255)
            .toString(16)
            .padStart(2, '0')
            .repeat(3),
        faint,
      );
    // an outline that is used more than once is only written once
    const shared = marks.length > 1 || copied.has(l.source),
      name = written.get(l.source) ?? id + i;
    if (shared && !written.has(l.source)) {
      outlines.push(`<path id="${name}" d="${d}"/>`);
      written.set(l.source, name);
    }
    const use = `<use href="#${name}"${l.shift ? ` x="${l.shift[0]}" y="${l.shift[1]}"` : ''}`;
    if (l.ink && l.height !== undefined && !l.open) pieces.push(use + '/>');
    for (const [to, text] of marks) to.push((shared ? use : `<path d="${d}"`) + text);
  });

  const pad = 40;
  const region = `x="${r(box.left - pad)}" y="${r(box.top - pad)}" width="${r(box.right - box.left + 2 * pad)}" height="${r(box.bottom - box.top + 2 * pad)}"`;
  const defs = [
    ...outlines,
    `<clipPath id="${id}c">${pieces.join('')}</clipPath>`,
    `<g id="${id}r">${relief.join('')}</g><g id="${id}f"><use href="#${id}r"/><g clip-path="url(#${id}c)">${folds.join('')}</g></g>`,
    tile(`${id}p`, look.pattern, color, accent, [...grains], look.lengthwise ? 0.6 : 1),
    inks.defs(),
    light(id, region, lit, surface, seed),
    `<filter id="${id}s" filterUnits="userSpaceOnUse" ${region}><feColorMatrix values="0 0 0 0 .16 0 0 0 0 .13 0 0 0 0 .14 0 0 0 1 0"/><feGaussianBlur stdDeviation="9"/></filter>`,
  ].join('');
  const body =
    `<use href="#${id}r" filter="url(#${id}s)" opacity=".34" x="5" y="10"/>${paint.join('')}` +
    `<use href="#${id}f" filter="url(#${id}l)"/><use href="#${id}r" filter="url(#${id}e)"/>${hardware.join('')}`;
  return { defs, body, box };
};

/** Bends all lines of a garment a little, in the same way, as cloth never lies quite straight. */
const settle = (s: Shape, seed: number): Shape =>
  s.map((p) =>
    at(
      p.x + 2.2 * Math.sin(p.y / 83 + seed) + 1.2 * Math.sin(p.x / 47 + seed * 2),
      p.y + 2 * Math.sin(p.x / 71 + seed * 3),
      p.corner,
    ),
  );

/** Moves a fold a little, so that no two look the same, not even those of the two sleeves. */
const stray = (s: Shape, seed: number): Shape => move(s, 7 * Math.sin(seed * 12.9), 11 * Math.sin(seed * 78.2));

/**
 * In the relief, a lighter gray is higher. The light comes from the upper left: a place is bright if it is higher than
 * the place to its upper left. The filter "l" shades the soft forms, folds and crumples, "e" the edges of the pieces.
 */
const light = (id: string, region: string, color: string, surface: Surface, seed: number): string => {
  const bright = lightness(color);
  const deep = r(1.7 - 0.6 * bright),
    lit = r(surface.shine * (1.5 - 0.7 * bright));
  const ink = (hex: string, alpha: string): string =>
    `values="${[1, 3, 5].map((i) => `0 0 0 0 ${r(parseInt(hex.slice(i, i + 2), 16) / 255)}`).join(' ')} 0 0 0 ${alpha}"`;
  const dark = mix(shade(color, 0.8), '#000000', 0.1),
    glow = tint(color, 0.75);
  const open = (name: string): string =>
    `<filter id="${id}${name}" filterUnits="userSpaceOnUse" ${region} color-interpolation-filters="sRGB">` +
    `<feFlood/><feComposite in="SourceGraphic"/><feColorMatrix values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 1 0 0 0 0" result="m"/>`;
  return (
    open('l') +
    `<feGaussianBlur stdDeviation="${surface.puff}" result="b"/>` +
    `<feTurbulence type="turbulence" baseFrequency=".008 .005" numOctaves="2" seed="${seed}" result="n"/>` +
    `<feComposite in="b" operator="arithmetic" k2=".8" k3="${r(surface.wrinkle * (1 - 0.45 * bright ** 3))}" result="h"/><feOffset dx="7" dy="8"/>` +
    `<feComposite in="h" operator="arithmetic" k2="1.2" k3="-1" k4=".4" result="e"/>` +
    `<feColorMatrix ${ink(dark, `-${deep} ${deep / 2}`)} result="d"/><feColorMatrix in="e" ${ink(glow, `${lit} -${lit / 2}`)}/>` +
    `<feComposite in2="d"/><feComposite in2="SourceAlpha" operator="in"/></filter>` +
    open('e') +
    `<feGaussianBlur stdDeviation="2" result="b"/><feComposite in2="m" operator="arithmetic" k2="1" k3="-1"/><feColorMatrix ${ink(dark, '4 0')} result="o"/>` +
    `<feOffset in="b" dx="2" dy="2.4"/><feComposite in="b" operator="arithmetic" k2="1" k3="-1" k4="0"/><feColorMatrix ${ink(glow, `${lit} 0`)}/>` +
    `<feComposite in="o"/><feComposite in2="SourceAlpha" operator="in"/></filter>`
  );
};
