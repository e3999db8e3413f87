import { colorNames } from '../../content/catalog';
import catalog from '../../content/catalog.json';
import chatWords from '../../content/chatWords.json';
import { takeSum } from './money';
import { phrasesOf, plain } from './plainText';
import { kindIsIn, type Trait, type Wish } from './wish';

/** What a word or phrase says of a wish. "refusal" turns what follows into its opposite, up to a "turn". */
type Sign = [
  field:
    | Trait
    | 'occasion'
    | 'formality'
    | 'season'
    | 'tone'
    | 'isCheap'
    | 'refusal'
    | 'dislike'
    | 'anew'
    | 'any'
    | 'turn'
    | 'nothing',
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
  refusals,
  dislikes,
  anew,
  any,
  turns,
  no_wish,
} = chatWords;
const opposites: Partial<Record<string, string>> = chatWords.opposites;

const wordsOf = (table: Record<string, { words: string[] }>) =>
  Object.entries(table).map(([name, { words }]): [string, string[]] => [name, words]);

/** Some colors of the shops are too often something else. */
const shopColors = colorNames.filter((name) => !chatWords.not_colors.includes(name));

function collectSigns() {
  const tables: [Sign[0], [name: string, words: string[]][]][] = [
    [
      'kind',
      [...wordsOf(kinds), ...Object.entries(catalog.cuts).map(([cut, { name }]): [string, string[]] => [cut, [name]])],
    ],
    ['color', [...wordsOf(colors), ...shopColors.map((name): [string, string[]] => [name, [name]])]],
    ['shape', Object.entries(shapes)],
    ['material', Object.entries(materials)],
    ['print', Object.entries(prints)],
    ['occasion', wordsOf(occasions)],
    ['formality', wordsOf(formality)],
    ['season', Object.entries(seasons)],
    ['tone', Object.entries(tones)],
    ['isCheap', [['', cheap]]],
    ['refusal', [['', refusals]]],
    ['dislike', [['', dislikes]]],
    ['anew', [['', anew]]],
    ['any', Object.entries(any)],
    ['turn', [['', turns]]],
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

interface Phrase {
  phrase: string;
  signs: readonly Sign[];
}

/** The words of a plain text; "light blue" stays whole, since it isn't "blue". */
export const phrasesIn = (text: string): Phrase[] =>
  phrasesOf(text.trim().split(' '), signs).map((phrase) => ({ phrase, signs: signs.get(phrase) ?? [] }));

/** Up to 35 it's Celsius, and up to 15 it's cold. */
function seasonAt(degrees: number): Wish['season'] {
  const celsius = degrees > 35 ? (degrees - 32) / 1.8 : degrees;
  return celsius > 15 ? 'summer' : 'winter';
}

/** Reads what somebody wants in what they say. */
export function readWish(said: string): Wish {
  const wish: Wish = { wanted: {}, unwanted: [] };
  const { rest, most } = takeSum(said);
  // "no skirts, dresses or heels" is one refusal
  const phrases = phrasesIn(plain(rest).replace(/(?<! no) ,(?! an? )(?=[^,]* or )/g, ''));
  let refused: Wish['unwanted'][number] | undefined;
  for (const [n, { signs }] of phrases.entries())
    for (const [field, name] of signs) {
      if (field === 'nothing' || (refused && field === 'dislike')) continue; // "that aren't ugly"
      const isMatter = chatWords.matters.includes(phrases[n + 1]?.phrase);
      if (isMatter && (refused || field === 'refusal')) continue; // "no lipstick advice", "no problem"
      if (field === 'refusal') wish.unwanted.push((refused = {}));
      else if (field === 'turn') refused = undefined;
      else if (field === 'anew') {
        // "teal might be nice, actually" takes nothing back
        if (phrases.slice(n + 1).some((later) => later.signs.length)) Object.assign(wish, { wanted: {}, unwanted: [] });
      } else if (field === 'any') {
        if (name === 'price') Object.assign(wish, { isCheap: undefined, most: undefined });
        else wish.wanted[name as Trait] = []; // whatever it was before
      } else if (field === 'dislike') {
        wish.unwanted.push(wish.wanted); // "white is boring"
        wish.wanted = {};
      } else if (field === 'isCheap') wish.isCheap = true;
      else if (field === 'occasion' && wish.occasion && phrases.slice(n - 2, n).some(({ phrase }) => phrase === 'at'))
        continue; // "a barbecue at my boss's place"
      else if (field === 'occasion' || field === 'formality' || field === 'season' || field === 'tone') {
        const isMeant = !refused || phrases[n + 1]?.phrase === 'enough'; // "not warm enough"
        const meant = isMeant ? name : (opposites[name] ?? name);
        // "not for work" is for no occasion
        Object.assign(wish, { [field]: refused && field === 'occasion' ? undefined : meant });
      } else {
        const traits = refused ?? wish.wanted;
        traits[field] = [...new Set([...(traits[field] ?? []), name])];
      }
    }
  // "shoes, maybe loafers"
  const { kind } = wish.wanted;
  if (kind && kind.length > 1)
    wish.wanted.kind = kind.filter(
      (place) => !chatWords.places.includes(place) || !kind.some((name) => kindIsIn(name, place)),
    );
  wish.unwanted = wish.unwanted.filter((traits) => Object.keys(traits).length);
  if (most) Object.assign(wish, { most, isCheap: undefined });
  const degrees = /(-?\d+) ?(?:°|degrees)/.exec(said)?.[1];
  if (degrees) wish.season = seasonAt(Number(degrees));
  return wish;
}
