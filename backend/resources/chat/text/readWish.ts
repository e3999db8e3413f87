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
import { takeSum } from './money';
import { type Part, partsOf } from './parts';
import { mentions, plain } from './plainText';

const opposites: Partial<Record<string, string>> = chatWords.opposites;

/** Up to 35 it's Celsius, and up to 15 it's cold. */
function seasonAt(degrees: number): Wish['season'] {
  const celsius = degrees > 35 ? (degrees - 32) / 1.8 : degrees;
  return celsius > 15 ? 'summer' : 'winter';
}

function traitsIn({ phrases, isBeside }: Part): Traits {
  const traits: Traits = {};
  if (isBeside) return traits;
  const kinds = phrases.filter(({ signs }) => signs.some(([field]) => field === 'kind'));
  // "a jacket on top" asks for no top
  const named = kinds.length > 1 ? phrases.filter(({ phrase }) => !chatWords.worn_there.includes(phrase)) : phrases;
  for (const [field, name] of named.flatMap(({ signs }) => signs))
    if (isTrait(field) && name) traits[field] = [...new Set([...(traits[field] ?? []), name])];
    else if (field === 'any' && isTrait(name))
      traits[name] = []; // whatever it was before
    else if (field === 'near face') traits.kind = ['near your face'];
  return traits;
}

/** Where, when, and how the garment is worn. */
function circumstancesIn({ phrases, isRefused }: Part): Partial<Wish> {
  const found: Partial<Wish> = {};
  const text = phrases.map(({ phrase }) => phrase).join(' ');
  for (const [n, { signs }] of phrases.entries())
    for (const [field, name] of signs) {
      if (field === 'isCheap') found.isCheap = true;
      else if (field === 'rain') Object.assign(found, { isRainy: !isRefused || undefined });
      else if (field === 'any' && name === 'price' && isRefused) found.isCheap = true;
      else if (field === 'any' && name === 'price')
        Object.assign(found, { isCheap: undefined, most: undefined, budget: undefined });
      else if (field === 'formality' || field === 'season' || field === 'tone') {
        // "not warm enough", "it is a bit cold"
        const isComplaint = field === 'season' && phrases[0].phrase.endsWith('a bit');
        const isMeant = !isRefused || isComplaint || phrases[n + 1]?.phrase === 'enough';
        // "it's usually warm there" asks for the opposite of "something warm"
        const isWeather = name === 'winter' && /\b(?:its|it gets?|itll be|weather)\b.* warm/.test(text);
        Object.assign(found, { [field]: isMeant !== isWeather ? name : (opposites[name] ?? name) });
      }
    }
  return found;
}

/** What it's for: "a date, in a bar" is a date, and "a barbecue at my boss's place" a barbecue. */
function occasionIn(parts: readonly Part[]): Partial<Wish> {
  const named = parts.flatMap(({ phrases, isRefused }) =>
    phrases.flatMap(({ phrase, signs }, n) => {
      const occasion = signs.find(([field]) => field === 'occasion')?.[1] as Wish['occasion'];
      const isAt = phrases.slice(Math.max(0, n - 2), n).some((one) => one.phrase === 'at');
      return occasion ? { occasion, isRefused, isPlace: isAt || chatWords.occasion_places.includes(phrase) } : [];
    }),
  );
  if (!named.length) return {};
  const meant = named.filter(({ isRefused }) => !isRefused);
  const occasions = meant.filter(({ isPlace }) => !isPlace);
  const [last] = [meant.find(isStrict), occasions.at(-1), meant.at(-1)].filter(Boolean);
  return last ? { occasion: last.occasion } : { notFor: named[0].occasion };
}

/** "That green one. Shoes?" asks for no green shoes. */
const isPointing = ({ phrases }: Part) =>
  /^(?:\S+ ){0,3}(?:that|this|the) .*ones?$/.test(phrases.map(({ phrase }) => phrase).join(' '));

const lengths = ['short', 'knee-length', 'long'];

/** The last word counts: "not a dress. Or maybe yes, a long one". */
function addUp(parts: readonly Part[]): Pick<Wish, 'wanted' | 'unwanted'> {
  let wanted: Traits = {};
  let unwanted: Traits[] = [];
  for (const part of parts) {
    const named = traitsIn(part);
    const isOther = parts.some((other) => other !== part && !other.isRefused && traitsIn(other).kind);
    if (isEmpty(named) || (!named.kind && isOther && isPointing(part))) continue;
    if (part.isRefused && Object.keys(named).join() === 'shape' && wanted.shape) continue; // "short sleeves, not long ones"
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
  // "too short, something longer"
  const isOfLength = ({ shape = [], ...others }: Traits) =>
    isEmpty(others) && shape.every((name) => lengths.includes(name));
  const isLengthNamed = wanted.shape?.some((name) => lengths.includes(name));
  unwanted = unwanted.filter((refused) => !isLengthNamed || !isOfLength(refused));
  // "I prefer cardigans to sweaters"
  return { wanted, unwanted: unwanted.filter((refused) => isEmpty(wanted) || !excludes(refused, wanted)) };
}

/** Reads what the user wants from a typed text. */
export function readWish(said: string): Wish {
  const { rest, ...sums } = takeSum(said);
  const parts = partsOf(plain(rest));
  const wish: Wish = Object.assign({}, ...parts.map(circumstancesIn), occasionIn(parts), addUp(parts));
  // "shoes, maybe loafers"
  const { kind } = wish.wanted;
  if (kind && kind.length > 1)
    wish.wanted.kind = kind.filter(
      (place) => !chatWords.places.includes(place) || !kind.some((name) => kindIsIn(name, place)),
    );
  if (sums.most) Object.assign(wish, { ...sums, isCheap: undefined });
  // "shoes, budget is 120" is for the shoes, but "I have 80 and need shoes" is for all that comes
  const ofThemselves = wish.most ? (wish.wanted.kind ? chatWords.own_money : chatWords.budget) : chatWords.poor;
  if ((wish.most ?? wish.isCheap) && mentions(plain(said), ofThemselves))
    wish.budget = wish.most ? { most: wish.most } : { isCheap: true };
  const degrees = /(-?\d+) ?(?:°|degrees)/.exec(said)?.[1];
  if (degrees) wish.season = seasonAt(Number(degrees));
  return wish;
}
