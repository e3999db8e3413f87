import { placeOf } from './features';

/** Tells which of several names fits a text, by its features: each has a row of numbers, and their sum points to a name. */
export interface Net {
  names: string[];
  /** The features it knows, in rising order: each has a row of `width` numbers. */
  known: Uint32Array;
  width: number;
  rows: Int8Array | Float32Array;
  /** For each name, what a sum has to look like. */
  aims: Float32Array;
}

/** How likely each name is. */
export function chancesIn({ names, known, width, rows, aims }: Net, features: readonly number[]): Float32Array {
  const sum = new Float32Array(width);
  const places = features.flatMap((feature) => placeOf(known, feature) ?? []);
  for (const place of places) for (let n = 0, row = place * width; n < width; n++) sum[n] += rows[row + n];
  const chances = new Float32Array(names.length);
  const share = 1 / Math.sqrt(places.length || 1);
  let most = -Infinity;
  for (let name = 0; name < names.length; name++) {
    let likeness = 0;
    for (let n = 0; n < width; n++) likeness += sum[n] * aims[name * width + n];
    chances[name] = likeness * share;
    most = Math.max(most, chances[name]);
  }
  let whole = 0;
  for (let name = 0; name < names.length; name++) whole += chances[name] = Math.exp(chances[name] - most);
  return chances.map((chance) => chance / whole);
}
