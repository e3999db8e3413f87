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
  bits: number;
  width: number;
  rounds?: number;
  pace?: number;
  /** So much of an example is left out each time, so that no single word decides. */
  left?: number;
}

export function train(examples: readonly Example[], { bits, width, rounds = 6, pace = 0.1, left = 0.4 }: Way): Net {
  const names = [...new Set(examples.map(({ name }) => name))].sort();
  const shift = 32 - bits;
  const rights = examples.map(({ name }) => names.indexOf(name));
  const random = dice();
  const size = names.length;
  const rows = Float32Array.from({ length: width << bits }, () => (random() - 0.5) * 0.1);
  const aims = Float32Array.from({ length: size * width }, () => (random() - 0.5) * 0.1);
  const [rowSteps, aimSteps] = [new Float32Array(rows.length).fill(1e-4), new Float32Array(aims.length).fill(1e-4)];
  const [sum, pull, chances] = [new Float32Array(width), new Float32Array(width), new Float32Array(size)];
  const order = examples.map((_, n) => n);
  for (let round = 0; round < rounds; round++) {
    const step = pace * (1 - round / rounds) + 0.002;
    for (const n of shuffle(order, random)) {
      const features = examples[n].features.filter(() => random() > left);
      if (!features.length) continue;
      const share = 1 / Math.sqrt(features.length);
      sum.fill(0);
      for (const feature of features)
        for (let i = 0, row = (feature >>> shift) * width; i < width; i++) sum[i] += rows[row + i];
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
      for (let name = 0; name < size; name++) {
        const error = chances[name] / whole - (name === rights[n] ? 1 - smoothing : 0) - smoothing / size;
        if (Math.abs(error) < 1e-4) continue;
        for (let i = 0, aim = name * width; i < width; i++, aim++) {
          pull[i] += error * aims[aim];
          const change = error * sum[i] * share;
          aimSteps[aim] += change * change;
          aims[aim] -= (step * change) / Math.sqrt(aimSteps[aim]);
        }
      }
      for (let i = 0; i < width; i++) pull[i] *= share;
      for (const feature of features)
        for (let i = 0, row = (feature >>> shift) * width; i < width; i++, row++) {
          rowSteps[row] += pull[i] * pull[i];
          rows[row] -= (step * pull[i]) / Math.sqrt(rowSteps[row]);
        }
    }
  }
  return { names, bits, width, rows, aims };
}
