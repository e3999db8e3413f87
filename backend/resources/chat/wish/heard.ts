import { catalogItems } from '../../../content/catalog';
import chatWords from '../../../content/chatWords.json';
import closetWords from '../../../content/closetWords.json';
import type { Reading } from '../reading/read';
import { type Prices, pricesIn, sumAlone } from '../text/money';
import { phrasesIn } from '../text/phrases';
import { mentions, plain } from '../text/plainText';
import { has, isEmpty, noWish, type Traits, type Wish } from './wish';

/** What the user wants by a line, given what the line is for. */

/** Who asks for a thing can name its details. */
const showing = ['items', 'different', 'yes'];

/** Elsewhere, a sum is only a part of the story: "it cost 59". */
const buying = [
  'items',
  'outfits',
  'different',
  'others',
  'circumstances',
  'dislike',
  'what to wear',
  'what with',
  "others' clothes",
  'basics',
  'packing',
  'complaint',
  'yes',
];

const anyPrice: Partial<Wish> = { least: undefined, most: undefined, budget: undefined, isCheap: undefined };

function withPrices(now: Wish, act: string, typed: string, { budget, ...kept }: Wish, prices: Prices): Wish {
  const { isCheap = now.isCheap, most = kept.most && sumAlone(typed) } = prices;
  const { least } = now.wanted.kind || kept.wanted.kind ? prices : {}; // an outfit may always cost less
  const limit = (most ?? least) ? { least, most, isCheap: undefined } : isCheap && { isCheap };
  if (!limit) return now;
  // "boots under 100", or "under 100, please" to what is on show, is only for that. Everything else is for all that
  // comes, until another sum is named
  const isOfThese =
    now.wanted.kind ||
    act === 'different' ||
    (act === 'yes' && kept.wanted.kind) ||
    mentions(plain(typed), closetWords.pronouns);
  const isForAll = mentions(plain(typed), chatWords.budget) || (most && (budget ?? !isOfThese));
  return { ...now, ...limit, ...(isForAll && { budget: { ...budget, ...limit } }) };
}

/** "With pockets", "in size 40" */
export function detailsIn(typed: string): Traits {
  const text = plain(typed);
  const detail = Object.entries(chatWords.details).flatMap(([name, { words }]) => (mentions(text, words) ? name : []));
  return detail.length ? { detail } : {};
}

/** "Those trousers look tight" refuses tight trousers, but "that dress, no" only what is shown. "I hate skirts. Jeans!" wants jeans. */
function asRefusal(wish: Wish): Wish {
  const { wanted, unwanted, ...now } = wish;
  if (unwanted.length) return wish;
  const { kind: _, ...look } = wanted;
  return { ...now, wanted: {}, unwanted: isEmpty(look) ? unwanted : [...unwanted, wanted] };
}

const opposites: Partial<Record<string, string>> = chatWords.opposites;
const tooMuch = / (?:(something|maybe) )?(?:a )?(?:bit|little|all|too) (?:too |so )?(\S+(?<!er)) /;

/** "That's a bit dark" wants it lighter, "the skirt is too short" a longer one. But "something a bit dark" is a wish. */
function withOpposite(wish: Wish, typed: string, kept: Wish): Wish {
  const [, wishing, word = ''] = tooMuch.exec(plain(typed)) ?? [];
  const signs = wishing ? [] : phrasesIn(word).flatMap((phrase) => phrase.signs);
  const [field, name = ''] = signs.find(([sign]) => ['tone', 'formality', 'shape'].includes(sign)) ?? [];
  const opposite = opposites[name];
  if (!field || !opposite) return wish;
  if (field !== 'shape') return { ...wish, [field]: opposite };
  const kind = wish.wanted.kind ?? wish.unwanted.find((traits) => traits.kind)?.kind ?? kept.wanted.kind;
  const wanted = { ...wish.wanted, ...(kind && { kind }), shape: [opposite] };
  const isTold = wish.wanted.shape && !wish.wanted.shape.includes(name); // "not too long"
  // a coat isn't tight or loose
  if (!kind || isTold || !catalogItems.some((item) => has(item, wanted))) return wish;
  return { ...wish, wanted, unwanted: wish.unwanted.filter(({ shape }) => !shape?.includes(name)) };
}

/** "The wedding is in a restaurant", but a dinner at the weekend is a dinner. */
const isPlaceOf = ({ isPlace }: Wish, { occasion }: Wish) =>
  isPlace && occasion && !['the weekend', 'a vacation', 'a trip', 'every day'].includes(occasion);

/** `seen`: the prices of what is on show. */
function withPriceHeard({ act, now }: Reading, typed: string, kept: Wish, seen: readonly number[]): Wish {
  const prices = pricesIn(typed, seen);
  if (prices.isAny) return { ...now, ...anyPrice };
  if (buying.includes(act)) return withPrices(now, act, typed, kept, prices);
  const { isCheap: _, ...unpriced } = now;
  return unpriced;
}

export function wishHeard(reading: Reading, typed: string, kept: Wish, seen: readonly number[]): Wish {
  const { act, now } = reading;
  if (act === 'parting' || act === 'keeping') return noWish; // "the jeans can go" refuses no others
  const { isPlace: _, ...heard } = withPriceHeard(reading, typed, kept, seen);
  if (act === 'dislike') return withOpposite(asRefusal(heard), typed, kept);
  if (act === 'circumstances' && isPlaceOf(now, kept)) delete heard.occasion;
  const wish = showing.includes(act) ? { ...heard, wanted: { ...heard.wanted, ...detailsIn(typed) } } : heard;
  return act === 'different' ? withOpposite(wish, typed, kept) : wish;
}
