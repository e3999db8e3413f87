import chatAdvice from '../../../content/chatAdvice.json';
import { phrasesIn, type Sign } from '../text/phrases';
import { counts, plain } from '../text/plainText';

/** How much two questions are alike: by the words that they share, of which the rare ones count most. */

/** "Wrinkling" and "wrinkled" are one word, but leggings have no "leg". */
const stem = (word: string) =>
  word.length < 5 ? word : word.replace(/(?:(?<!legg)ing|ed|ly|e|y)$/, '').replace(/(.)\1$/, '$1');
const stemOf = (word: string) => stem(plain(word).trim());

/** "Slacks" are trousers. */
const names = new Map(
  chatAdvice.alike.flatMap(([name, ...others]) => others.map((word) => [stemOf(word), stemOf(name)])),
);
const nameOf = (word: string) => names.get(stem(word)) ?? stem(word);

/** What a word names: clothes, colors, and fabrics, who else wears them, or where and when they are worn. */
type Sort = 'subject' | 'person' | 'circumstance' | 'other';
const sorts: Partial<Record<Sign[0], Sort>> = {
  kind: 'subject',
  color: 'subject',
  material: 'subject',
  print: 'subject',
  occasion: 'circumstance',
  season: 'circumstance',
};
const known = new Map<string, Sort>([
  ['color', 'subject'],
  ['clothe', 'subject'],
  ...chatAdvice.persons.map((word): [string, Sort] => [nameOf(stemOf(word)), 'person']),
]);
function sortOf(word: string): Sort {
  const named = phrasesIn(word).flatMap(({ signs }) => signs.flatMap(([field]) => sorts[field] ?? []));
  const sort = known.get(word) ?? named[0] ?? 'other';
  known.set(word, sort);
  return sort;
}

const sum = (numbers: Iterable<number>) => [...numbers].reduce((all, one) => all + one, 0);
const frequencies = new Map<string, number>();
for (const [word, count] of counts) frequencies.set(nameOf(word), (frequencies.get(nameOf(word)) ?? 0) + count);
const total = sum(frequencies.values());
const small = new Set(chatAdvice.small.map((word) => nameOf(stemOf(word))));

/** Up to 5 for words that customers hardly ever use; "the", "wear" or "should" tell next to nothing. */
function weightOf(name: string, sort: Sort) {
  const rarity = Math.log(total / (frequencies.get(name) ?? 1)) - 4;
  return Math.min(small.has(name) ? 1 : 5, Math.max(sort === 'subject' ? 2.5 : 0.1, rarity));
}

export type Words = ReadonlyMap<string, { sort: Sort; weight: number }>;

/** The words of a plain text, each by its name. */
export function wordsIn(text: string): Words {
  const words = text.replaceAll(' t shirt ', ' tshirt ').match(/[^\s,]+/g) ?? [];
  return new Map(
    words.map((word) => {
      const [name, sort] = [nameOf(word), sortOf(word)];
      return [name, { sort, weight: weightOf(name, sort) }];
    }),
  );
}

/** A word that only the text has matters little, unless it names clothes: "is a *hat* too much?" */
const strangeness: Record<Sort, number> = { subject: 1.3, person: 0.35, circumstance: 0.6, other: 0.35 };
/** "What should I avoid?" asks for the opposite of "what should I wear?" */
const refusal = nameOf('avoid');
const opposite = 5;
/** With less in common, "is it too much" would be about anything. */
const leastInCommon = 2.5;
/** The less they have in common, the more it counts what else the text says. */
const strictness = 4;

export interface Likeness {
  /** Up to 1, if a text has all the words of a question that we know. */
  likeness: number;
  /** How much the words tell that both have. */
  common: number;
}
const none: Likeness = { likeness: 0, common: 0 };

export function likenessTo(asked: Words, said: Words): Likeness {
  let [common, missing, strange] = [0, 0, 0];
  // "how do I wear white?" names nothing but a color, so that anything else said of it is strange
  let isOfSubject = true;
  // "what should my husband wear?" isn't about the user
  const isOfOthers = [...said.values()].some(({ sort }) => sort === 'person');
  for (const [word, { sort, weight }] of asked) {
    if (sort !== 'subject' && weight > 1) isOfSubject = false;
    if (said.has(word)) common += weight;
    else if (sort === 'subject' || (sort === 'person' && !isOfOthers))
      return none; // nobody else's clothes are meant
    else missing += weight;
  }
  if (common < leastInCommon) return none;
  for (const [word, { sort, weight }] of said)
    if (!asked.has(word)) strange += weight * (isOfSubject ? 1 : strangeness[sort]);
  if (said.has(refusal) && !asked.has(refusal)) strange += opposite;
  const likeness = (common / (common + missing)) * (common / (common + strange)) ** (strictness / common);
  return { likeness, common };
}
