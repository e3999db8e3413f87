import chatWords from '../../../content/chatWords.json';
import {
  entriesOf,
  excludes,
  isEmpty,
  isStrict,
  isTrait,
  kindIsIn,
  type Traits,
  type Wish,
  withoutRefused,
} from '../wish/wish';
import { type Part, refined } from './parts';
import { type Phrase, phrasesIn, type Sign } from './phrases';
import { plain } from './plainText';

const wordsOf = ({ phrases }: Part) => phrases.map(({ phrase }) => phrase).join(' ');

/** Adds what only several words mean together, "any color" or "near my face": the reader takes them one by one. */
function withWholePhrases(part: Part): Part {
  const isWhole = ([field]: Sign) => field === 'any' || field === 'near face';
  const whole = phrasesIn(wordsOf(part)).filter(({ signs }) => signs.some(isWhole));
  const isRead = part.phrases.some((phrase) => phrase.isRead);
  return { ...part, phrases: [...part.phrases, ...whole.map((phrase) => ({ ...phrase, isRead }))] };
}

const opposites: Partial<Record<string, string>> = chatWords.opposites;

/** Up to 42 it's Celsius. Between cold and warm, any clothes will do. */
function seasonAt(degrees: number): Wish['season'] {
  const celsius = degrees > 42 ? (degrees - 32) / 1.8 : degrees;
  if (celsius < 14) return 'winter';
  return celsius > 19 ? 'summer' : undefined;
}

export function traitsIn({ phrases }: Part): Traits {
  const traits: Traits = {};
  const kinds = phrases.filter(({ signs }) => signs.some(([field]) => field === 'kind'));
  // "a jacket on top" asks for no top
  const isThere = ({ phrase }: Phrase) => chatWords.worn_there.includes(phrase);
  const worn = kinds.length > 1 ? phrases.filter((one) => !isThere(one)) : phrases;
  // "the beige ones, done! And a bag?" asks for any bag
  const first = worn.findIndex((phrase) => phrase === kinds[0]);
  const named = worn.filter((_, n) => n >= first || !['one', 'ones'].includes(worn[n + 1].phrase));
  for (const [field, name] of named.flatMap(({ signs }) => signs))
    if (isTrait(field) && name) traits[field] = [...new Set([...(traits[field] ?? []), name])];
    else if (field === 'any' && isTrait(name))
      traits[name] = []; // whatever it was before
    else if (field === 'near face') traits.kind = ['near your face'];
  return traits;
}

/** The weather, and how the clothes should look. Of what is refused, the opposite is meant. */
function circumstancesIn({ phrases, isRefused }: Part): Partial<Wish> {
  const found: Partial<Wish> = {};
  // "snow, in April" is cold
  const isMonth = ({ phrase }: Phrase) => chatWords.months.includes(phrase);
  const byWeight = [...phrases.filter(isMonth), ...phrases.filter((phrase) => !isMonth(phrase))];
  const isOfYear = byWeight.some(isMonth); // "no coat, it's June"
  for (const [field, name] of byWeight.flatMap(({ signs }) => signs))
    if (field === 'isCheap') found.isCheap = true;
    else if (field === 'rain') Object.assign(found, { isRainy: !isRefused || undefined });
    else if (field === 'any' && name === 'price')
      Object.assign(found, { isCheap: isRefused || undefined, most: undefined, budget: undefined });
    else if (field === 'formality' || field === 'season' || field === 'tone')
      Object.assign(found, {
        [field]: isRefused && !(field === 'season' && isOfYear) ? (opposites[name] ?? name) : name,
      });
  return found;
}

const occasionPlaces = chatWords.occasion_places.map((place) => plain(place).trim());

/** What it's for: "a date, in a bar" is a date. */
function occasionIn(parts: readonly Part[]): Partial<Wish> {
  const named = parts.flatMap(({ phrases, isRefused }) =>
    phrases.flatMap(({ phrase, signs }) => {
      const occasion = signs.find(([field]) => field === 'occasion')?.[1] as Wish['occasion'];
      return occasion ? { occasion, isRefused, isPlace: occasionPlaces.includes(phrase) } : [];
    }),
  );
  if (!named.length) return {};
  const meant = named.filter(({ isRefused }) => !isRefused);
  const last = meant.find(isStrict) ?? meant.findLast(({ isPlace }) => !isPlace) ?? meant[0];
  return last ? { occasion: last.occasion, isPlace: last.isPlace || undefined } : { notFor: named[0].occasion };
}

const lengths = ['short', 'knee-length', 'long'];

/** The last word counts: "not a dress. Or maybe yes, a long one". */
function addUp(parts: readonly Part[]): Pick<Wish, 'wanted' | 'unwanted'> {
  let wanted: Traits = {};
  let unwanted: Traits[] = [];
  let last: Traits = {};
  for (const part of parts) {
    const named = traitsIn(part);
    if (isEmpty(named)) continue;
    // "not a dress, or maybe yes, a long one"
    if (!named.kind && last.kind && part.phrases.some(({ phrase }) => ['one', 'ones'].includes(phrase)))
      named.kind = last.kind;
    last = named;
    if (part.isRefused) {
      wanted = withoutRefused(wanted, named);
      unwanted.push(named);
      continue;
    }
    unwanted = unwanted.filter((refused) => !excludes(refused, named));
    if (named.shape?.some((name) => lengths.includes(name)))
      wanted = { ...wanted, shape: wanted.shape?.filter((name) => !lengths.includes(name)) }; // "so long. Anything shorter?"
    for (const [trait, names] of entriesOf(named))
      wanted = { ...wanted, [trait]: [...new Set([...(wanted[trait] ?? []), ...names])] };
  }
  return { wanted, unwanted };
}

/** Reads what the user wants from a text without what the reader tells of it. */
export const readWish = (said: string): Wish => wishOf([{ phrases: phrasesIn(plain(said)), isRefused: false }], said);

export function wishOf(given: readonly Part[], said: string): Wish {
  const parts = refined(given.map(withWholePhrases));
  const wish: Wish = Object.assign({}, ...parts.map(circumstancesIn), occasionIn(parts), addUp(parts));
  // "shoes, maybe loafers"
  const { kind } = wish.wanted;
  if (kind && kind.length > 1)
    wish.wanted.kind = kind.filter(
      (place) => !chatWords.places.includes(place) || !kind.some((name) => kindIsIn(name, place)),
    );
  // "in gold or tan"
  const { color, material } = wish.wanted;
  const metals = material?.filter((name) => name in chatWords.colors);
  if (color?.length && metals?.length)
    Object.assign(wish.wanted, { color: [...metals, ...color], material: undefined });
  const degrees = /(-?\d+) ?(?:°|degree)/.exec(said)?.[1];
  const season = degrees ? seasonAt(Number(degrees)) : undefined;
  return season ? { ...wish, season } : wish;
}
