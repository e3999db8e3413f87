/**
 * A loader is plain data for vector drawings and Animated; no player library is needed.
 *
 * Each layer is an Animated.View as large as the loader that holds one Svg; a mark is the properties of a Path.
 * Only opacity and transforms move, so the native driver can do it. One clock runs evenly from 0 to 1;
 * the easing lies in `ranges`, because natively driven values cannot ease by themselves.
 */

export interface Mark {
  d: string;
  fill: string;
  stroke?: string;
  strokeWidth?: number;
  strokeLinecap?: 'round';
  strokeLinejoin?: 'round';
}

/** In the order in which a transform lists them. */
export type Property = 'opacity' | 'translateX' | 'translateY' | 'rotate' | 'scale';
export type Keys = readonly (readonly [part: number, value: number])[];

export interface Layer {
  marks: readonly Mark[];
  /** The point around which it turns and grows. */
  pivot: readonly [x: number, y: number];
  /** Values at points of the round, from 0 to 1. The way between them is eased, or even if there are only two. */
  moves: { readonly [P in Property]?: Keys };
}

export interface LoaderDrawing {
  size: readonly [width: number, height: number];
  /** One round, in milliseconds. */
  duration: number;
  layers: readonly Layer[];
}

/** For `clock.interpolate(…)`: replaces the eased way between two keys by small straight steps. */
export function ranges(keys: Keys): { inputRange: number[]; outputRange: number[] } {
  const steps = keys.length > 2 ? 10 : 1;
  const places = keys.flatMap(([part, value], i) => {
    const [next, goal] = keys[i + 1] ?? [part, value];
    return Array.from({ length: next > part ? steps : 1 }, (_, step): [number, number] => {
      const along = step / steps;
      const eased = keys.length > 2 ? along * along * (3 - 2 * along) : along;
      return [part + (next - part) * along, value + (goal - value) * eased];
    });
  });
  return { inputRange: places.map(([part]) => part), outputRange: places.map(([, value]) => value) };
}

export const ink = '#181B26';
export const [coral, amber, gold] = ['#F8545D', '#FFA654', '#E0B15E'] as const;
export const [green, blue, lilac] = ['#2F6F62', '#6E93B5', '#9E8FD8'] as const;

/** A drawn line instead of a filled shape. */
export const line = (d: string, stroke: string, strokeWidth: number): Mark => ({
  d,
  fill: 'none',
  stroke,
  strokeWidth,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
});
