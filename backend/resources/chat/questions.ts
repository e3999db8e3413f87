import chat from '../../content/chat.json';

/** Understands typed questions by the words in them. */

const plain = (text: string) => text.toLowerCase().replaceAll('’', "'");

/** Whole words only, a plural "s" aside. */
export const mentions = (text: string, phrase: string) =>
  new RegExp(`(^|[^a-z])${plain(phrase)}s?($|[^a-z])`).test(plain(text));

/** The things of a table that a text names, and the text without them: "light blue" isn't "blue" as well. */
function named(text: string, table: Record<string, { words: string[] }>): [found: string[], rest: string] {
  const found: string[] = [];
  let rest = text;
  for (const [name, { words }] of Object.entries(table)) {
    const word = words.find((one) => mentions(rest, one));
    if (!word) continue;
    found.push(name);
    rest = rest.replace(word, '·');
  }
  return [found, rest];
}

type Pairing = 'together' | 'hardly' | 'alone' | 'unseen' | 'unknown';
/** A topic to talk about, or whether things go together, with advice on the first of them. */
export type Understood = { topic: string } | { pairing: Pairing; tip: string };

const { topics, pairing } = chat;
const known: Partial<Record<string, { goes_with: string[]; tip: string }>> = { ...pairing.clothes, ...pairing.colors };

/** The topic of a text that is nothing but a set phrase, like "yes please". */
export function phraseTopic(question: string) {
  const text = plain(question)
    .replace(/[?!.,…]/g, '')
    .trim();
  return topics.find(({ whole, words }) => whole && words.includes(text))?.topic;
}

export function understand(question: string): Understood {
  const phrase = phraseTopic(question);
  if (phrase) return { topic: phrase };

  const text = plain(question);
  const [clothes, rest] = named(text, pairing.clothes);
  const [colors] = named(rest, pairing.colors);
  const [one, other] = colors.length > 1 ? colors : clothes;
  const isAsked = pairing.words.some((word) => mentions(text, word));
  if (other && (isAsked || pairing.joins.some((word) => mentions(text, word)))) {
    const fits = known[one]?.goes_with.includes(other) || known[other]?.goes_with.includes(one);
    return { pairing: fits ? 'together' : 'hardly', tip: known[one]?.tip ?? '' };
  }
  const tip = known[clothes[0] ?? colors[0]]?.tip ?? '';
  if (isAsked && pairing.unseen_words.some((word) => mentions(text, word))) return { pairing: 'unseen', tip };
  if (isAsked && tip) return { pairing: 'alone', tip };

  const topic = topics.find(({ whole, words }) => !whole && words.some((word) => mentions(text, word)));
  if (!topic && isAsked) return { pairing: 'unknown', tip };
  return { topic: (topic ?? topics.at(-1)!).topic };
}

/** The colors that a text names, by the names of the shops' colors. */
export function colorsIn(text: string, all: readonly string[]): string[] {
  const table: Record<string, { words: string[] }> = pairing.colors;
  const words = named(plain(text), table)[0].flatMap((name) => table[name].words);
  return all.filter((color) => mentions(text, color) || words.some((word) => mentions(color, word)));
}
