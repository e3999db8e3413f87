import { colorNames } from '../../../content/catalog';
import catalog from '../../../content/catalog.json';
import chatWords from '../../../content/chatWords.json';
import { kindIsIn, type Trait } from '../wish/wish';
import { phrasesOf, plain } from './plainText';

/** What a phrase means for a wish; "nothing", if it only looks like a wish: "tie my shoes". */
export type Sign = [
  field: Trait | 'occasion' | 'formality' | 'season' | 'rain' | 'tone' | 'isCheap' | 'near face' | 'any' | 'nothing',
  name: string,
];

const {
  kinds,
  colors,
  shapes,
  materials,
  prints,
  occasions,
  formality,
  seasons,
  tones,
  cheap,
  near_face,
  any,
  no_wish,
} = chatWords;
const wordsOf = (table: Record<string, { words: string[] }>) =>
  Object.entries(table).map(([name, { words }]): [string, string[]] => [name, words]);

/** Without the colors whose names mostly mean something else. */
const shopColors = colorNames.filter((name) => !chatWords.not_colors.includes(name));

function collectSigns() {
  const tables: [Sign[0], [name: string, words: string[]][]][] = [
    [
      'kind',
      [...wordsOf(kinds), ...Object.entries(catalog.cuts).map(([cut, { name }]): [string, string[]] => [cut, [name]])],
    ],
    [
      'color',
      [
        ['', [...chatWords.own_colors, ...chatWords.those_colors]],
        ...wordsOf(colors),
        ...shopColors.map((name): [string, string[]] => [name, [name]]),
      ],
    ],
    ['shape', Object.entries(shapes)],
    ['material', Object.entries(materials)],
    ['print', Object.entries(prints)],
    ['occasion', wordsOf(occasions)],
    ['formality', wordsOf(formality)],
    ['season', Object.entries(seasons)],
    ['rain', [['', chatWords.rain]]],
    ['tone', Object.entries(tones)],
    ['isCheap', [['', cheap]]],
    ['near face', [['', near_face]]],
    ['any', Object.entries(any)],
    ['nothing', [['', no_wish]]],
  ];
  const signs = new Map<string, Sign[]>();
  for (const [field, table] of tables)
    for (const [name, words] of table)
      for (const phrase of words.map((word) => plain(word).trim())) {
        const known = signs.get(phrase) ?? [];
        if (!known.some(([other]) => other === field)) signs.set(phrase, [...known, [field, name]]);
      }
  return signs;
}
const signs = collectSigns();

export interface Phrase {
  phrase: string;
  signs: readonly Sign[];
}

const kindIn = ({ signs }: Phrase) => signs.find(([field]) => field === 'kind')?.[1];

/** Two words for one thing are one phrase: a "turtleneck sweater" is a turtleneck. */
function joined(phrases: readonly Phrase[]): Phrase[] {
  const found: Phrase[] = [];
  for (const next of phrases) {
    const [last] = found.slice(-1);
    // "too much brown" tells of no price
    if (last?.phrase === 'too much' && next.signs.some(([field]) => field === 'kind' || field === 'color'))
      found.splice(-1, 1, { phrase: 'too', signs: [] });
    const [one, other] = [last && kindIn(last), kindIn(next)];
    const narrower = one && other && (kindIsIn(one, other) ? last : kindIsIn(other, one) ? next : undefined);
    if (narrower) found.splice(-1, 1, { phrase: `${last.phrase} ${next.phrase}`, signs: narrower.signs });
    else found.push(next);
  }
  return found;
}

const isLook = ({ phrase, signs }: Phrase) =>
  ['one', 'ones'].includes(phrase) || signs.some(([field]) => field === 'kind' || field === 'color');
const links = ['and', 'or', 'vs', 'versus'];

/** Mushroom and sand are colors beside a garment or another color: "the mushroom one", "sand or navy?" */
const withColorNames = (phrases: readonly Phrase[]): Phrase[] =>
  phrases.map((word, n) => {
    if (!chatWords.not_colors.includes(word.phrase)) return word;
    const color: Sign = ['color', word.phrase];
    const [before, after] = [phrases[n - 1], phrases[n + 1]].map((next) => next && links.includes(next.phrase));
    const near = [before && phrases[n - 2], after ? phrases[n + 2] : phrases[n + 1]];
    return near.some((next) => next && isLook(next)) ? { ...word, signs: [color] } : word;
  });

/** The words of a plain text; "light blue" stays whole, since it isn't "blue". */
export const phrasesIn = (text: string): Phrase[] =>
  withColorNames(
    joined(phrasesOf(text.trim().split(' '), signs).map((phrase) => ({ phrase, signs: signs.get(phrase) ?? [] }))),
  );
