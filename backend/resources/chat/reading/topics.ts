import { placeOf } from './features';

/** Finds the topic of a line among those of its act, by how strongly each of its features speaks for them. */
export interface Topics {
  /** "care/washing wool" */
  names: string[];
  /** In rising order. */
  features: Uint32Array;
  /** How much each counts. */
  weights: Float32Array;
  /** Where a feature's topics begin, and how strongly it speaks for or against each, up to 127. */
  starts: Uint32Array;
  topics: Uint16Array;
  strengths: Int8Array;
}

export const actOf = (name: string) => name.slice(0, name.indexOf('/'));

const sharpness = 8;
export function chancesOf(likenesses: readonly number[]): number[] {
  const powers = likenesses.map((likeness) => Math.exp(sharpness * likeness));
  const whole = powers.reduce((sum, power) => sum + power, 0);
  return powers.map((power) => power / whole);
}

/** The likeliest topic for a line with this act. */
export function likeliestTopic(learned: Topics, act: string, line: readonly number[]) {
  const { names, features, weights, starts, topics, strengths } = learned;
  const likenesses = new Float32Array(names.length);
  let length = 0;
  for (const feature of line) {
    const place = placeOf(features, feature);
    if (place === undefined) continue;
    length += weights[place] ** 2;
    for (let at = starts[place]; at < starts[place + 1]; at++) likenesses[topics[at]] += weights[place] * strengths[at];
  }
  const own = names.flatMap((name, n) =>
    actOf(name) === act ? { name, likeness: (likenesses[n] * strongest) / Math.sqrt(length || 1) } : [],
  );
  const chances = chancesOf(own.map(({ likeness }) => likeness));
  return own
    .map(({ name, likeness }, n) => ({ topic: name.slice(act.length + 1), chance: chances[n], likeness }))
    .sort((a, b) => b.chance - a.chance)
    .at(0);
}
/** What a strength of 1 stands for. */
export const strongest = 2 / 127;
