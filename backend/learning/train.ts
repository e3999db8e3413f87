import type { Net } from '../resources/chat/reading/net';

/** Makes nets from examples (resources/chat/reading/net.ts), by Adagrad. */

export interface Example {
  features: number[];
  name: string;
}

/** So much doubt is left, since some lines are marked wrongly. */
const smoothing = 0.05;

/** The same numbers each time, so that the same talks make the same net. */
export function dice(seed = 1) {
  let state = seed;
  return () => {
    state = Math.imul(state ^ (state >>> 15), state | 1);
    state ^= state + Math.imul(state ^ (state >>> 7), state | 61);
    state = (state + 0x6d2b79f5) | 0;
    return ((state ^ (state >>> 14)) >>> 0) / 2 ** 32;
  };
}

export function shuffle<T>(things: readonly T[], random: () => number): T[] {
  const mixed = [...things];
  for (let n = mixed.length - 1; n > 0; n--) {
    const other = Math.floor(random() * (n + 1));
    [mixed[n], mixed[other]] = [mixed[other], mixed[n]];
  }
  return mixed;
}

export interface Way {
  width: number;
  /** Features that are in fewer examples are left out: they teach little, and take most of the room. */
  least: number;
  /** So much of an example is left out each time, so that no single word decides. */
  left: number;
}

const rounds = 5;
const pace = 0.1;

/** The features that are in at least so many examples, in rising order. */
function oftenIn(examples: readonly Example[], least: number): Uint32Array {
  const counts = new Map<number, number>();
  for (const { features } of examples)
    for (const feature of features) counts.set(feature, (counts.get(feature) ?? 0) + 1);
  return Uint32Array.from([...counts.keys()].filter((feature) => counts.get(feature)! >= least)).sort();
}

const meanSquare = (values: Float32Array) => values.reduce((sum, value) => sum + value ** 2, 0) / values.length;

export function train(examples: readonly Example[], { width, least, left }: Way): Net {
  const names = [...new Set(examples.map(({ name }) => name))].sort();
  const size = names.length;
  const rights = examples.map(({ name }) => names.indexOf(name));
  const known = oftenIn(examples, least);
  const placeOf = new Map(Array.from(known, (feature, place) => [feature, place]));
  const places = examples.map(({ features }) =>
    Uint32Array.from(features.flatMap((feature) => placeOf.get(feature) ?? [])),
  );

  const random = dice();
  const rows = Float32Array.from({ length: known.length * width }, () => (random() - 0.5) * 0.1);
  const aims = Float32Array.from({ length: size * width }, () => (random() - 0.5) * 0.1);
  // how far each has moved: what has learned much already learns less from one more example
  const [rowMoves, aimMoves] = [new Float32Array(known.length).fill(1e-4), new Float32Array(size).fill(1e-4)];
  const [sum, pull, chances] = [new Float32Array(width), new Float32Array(width), new Float32Array(size)];
  const order = examples.map((_, n) => n);
  for (let round = 0; round < rounds; round++) {
    const step = pace * (1 - round / rounds) + 0.002;
    for (const n of shuffle(order, random)) {
      const chosen = places[n].filter(() => random() > left);
      if (!chosen.length) continue;
      const share = 1 / Math.sqrt(chosen.length);
      sum.fill(0);
      for (const place of chosen) for (let i = 0, row = place * width; i < width; i++) sum[i] += rows[row + i];
      let most = -Infinity;
      for (let name = 0; name < size; name++) {
        let likeness = 0;
        for (let i = 0, aim = name * width; i < width; i++) likeness += sum[i] * aims[aim + i];
        chances[name] = likeness * share;
        if (chances[name] > most) most = chances[name];
      }
      let whole = 0;
      for (let name = 0; name < size; name++) whole += chances[name] = Math.exp(chances[name] - most);

      pull.fill(0);
      const reach = meanSquare(sum) * share ** 2;
      for (let name = 0; name < size; name++) {
        const error = chances[name] / whole - (name === rights[n] ? 1 - smoothing : 0) - smoothing / size;
        aimMoves[name] += error ** 2 * reach;
        const change = (step * error * share) / Math.sqrt(aimMoves[name]);
        for (let i = 0, aim = name * width; i < width; i++, aim++) {
          pull[i] += error * aims[aim];
          aims[aim] -= change * sum[i];
        }
      }
      const force = meanSquare(pull) * share ** 2;
      for (const place of chosen) {
        rowMoves[place] += force;
        const change = (step * share) / Math.sqrt(rowMoves[place]);
        for (let i = 0, row = place * width; i < width; i++) rows[row + i] -= change * pull[i];
      }
    }
  }
  return { names, known, width, rows, aims };
}
