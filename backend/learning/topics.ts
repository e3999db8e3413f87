import { actOf, chancesOf, strongest, type Topics } from '../resources/chat/reading/topics';
import { dice, type Example, shuffle } from './train';

/** Makes the index of reading/topics.ts from examples. */

const rounds = 4;
const pace = 0.3;
/** Weaker signs are left out. */
const least = 4;

const lengthOf = (values: readonly number[]) => Math.sqrt(values.reduce((sum, value) => sum + value ** 2, 0)) || 1;

/** How strongly each feature speaks for each topic of one act: at first by how often they meet, then by what goes wrong. */
function weigh(examples: readonly Example[], names: readonly string[], weightOf: (feature: number) => number) {
  const rows = new Map<number, Float32Array>();
  const rowOf = (feature: number) => {
    const row = rows.get(feature) ?? new Float32Array(names.length);
    rows.set(feature, row);
    return row;
  };
  const lines = examples.map(({ features, name }) => {
    const known = features.filter(weightOf);
    const length = lengthOf(known.map(weightOf));
    return {
      right: names.indexOf(name),
      features: known.map((feature) => ({ row: rowOf(feature), share: weightOf(feature) / length })),
    };
  });
  for (const { right, features } of lines) for (const { row, share } of features) row[right] += share;
  const lengths = names.map((_, topic) => lengthOf([...rows.values()].map((row) => row[topic])));
  for (const row of rows.values()) for (const topic of names.keys()) row[topic] /= lengths[topic];

  const random = dice();
  for (let round = 1; round <= rounds; round++)
    for (const { right, features } of shuffle(lines, random)) {
      const chances = chancesOf(
        names.map((_, topic) => features.reduce((sum, { row, share }) => sum + row[topic] * share, 0)),
      );
      for (const { row, share } of features)
        for (const topic of names.keys())
          row[topic] += (pace / round) * share * ((topic === right ? 1 : 0) - chances[topic]);
    }
  return rows;
}

export function indexTopics(examples: readonly Example[]): Topics {
  const names = [...new Set(examples.map(({ name }) => name))].sort();
  const counts = new Map<number, number>();
  for (const feature of examples.flatMap(({ features }) => features))
    counts.set(feature, (counts.get(feature) ?? 0) + 1);
  /** The rarer a feature, the more it counts; what's there only once teaches nothing. */
  const weightOf = (feature: number) =>
    (counts.get(feature) ?? 0) > 1 ? Math.log(examples.length / counts.get(feature)!) ** 1.5 : 0;

  const found = new Map<number, { topic: number; strength: number }[]>();
  for (const act of new Set(names.map(actOf))) {
    const own = names.filter((name) => actOf(name) === act);
    const first = names.indexOf(own[0]);
    const rows = weigh(
      examples.filter(({ name }) => actOf(name) === act),
      own,
      weightOf,
    );
    for (const [feature, row] of rows)
      for (const [n, value] of row.entries()) {
        const strength = Math.max(-127, Math.min(127, Math.round(value / strongest)));
        if (Math.abs(strength) < least) continue;
        if (!found.has(feature)) found.set(feature, []);
        found.get(feature)!.push({ topic: first + n, strength });
      }
  }
  const features = Uint32Array.from(found.keys()).sort();
  const inOrder = Array.from(features, (feature) => found.get(feature)!);
  let start = 0;
  return {
    names,
    features,
    weights: Float32Array.from(features, weightOf),
    starts: Uint32Array.from([0, ...inOrder.map(({ length }) => (start += length))]),
    topics: Uint16Array.from(inOrder.flat(), ({ topic }) => topic),
    strengths: Int8Array.from(inOrder.flat(), ({ strength }) => strength),
  };
}
