import chatWords from '../../../content/chatWords.json';
import closetWords from '../../../content/closetWords.json';
import type { Reading } from '../reading/read';
import { pricesIn } from '../text/money';
import { type Phrase, phrasesIn } from '../text/phrases';
import { mentions, plain } from '../text/plainText';
import { isEmpty, isTrait, type Traits, type Wish } from './wish';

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

function withPrices(now: Wish, { act }: Reading, typed: string, { budget }: Wish): Wish {
  const { isCheap = now.isCheap, ...prices } = pricesIn(typed);
  const limit = prices.most ? { ...prices, isCheap: undefined } : isCheap && { isCheap };
  if (!limit) return now;
  // "boots under 100", or "under 100, please" to what is on show, is only for that. Everything else is for all that
  // comes, until another sum is named
  const isOfThese = now.wanted.kind || act === 'different' || mentions(plain(typed), closetWords.pronouns);
  const isForAll = mentions(plain(typed), chatWords.budget) || (prices.most && (budget ?? !isOfThese));
  return { ...now, ...limit, ...(isForAll && { budget: limit }) };
}

/** "With pockets", "in size 40" */
function detailsIn(typed: string): Traits {
  const text = plain(typed);
  const detail = Object.entries(chatWords.details).flatMap(([name, { words }]) => (mentions(text, words) ? name : []));
  return detail.length ? { detail } : {};
}

/** "Those trousers look tight" refuses tight trousers, but "that dress, no" only what is shown. */
function asRefusal({ wanted, unwanted, ...now }: Wish): Wish {
  const { kind: _, ...look } = wanted;
  return { ...now, wanted: {}, unwanted: isEmpty(look) ? unwanted : [...unwanted, wanted] };
}

const opposites: Partial<Record<string, string>> = chatWords.opposites;
const tooMuch = / (?:(something|maybe) )?(?:a )?(?:bit|little|all|too) (?:too |so )?(\S+(?<!er)) /;

/** "That's a bit dark" wants it lighter. But "something a bit dark" is a wish. */
function oppositeIn(typed: string): Partial<Wish> {
  const [, wishing, word] = tooMuch.exec(plain(typed)) ?? [];
  if (wishing || !word) return {};
  const signs = phrasesIn(word).flatMap((phrase) => phrase.signs);
  const [field, name = ''] = signs.find(([sign]) => sign === 'tone' || sign === 'formality') ?? [];
  return field && opposites[name] ? { [field]: opposites[name] } : {};
}

/** What comes before an occasion that is only a likeness, "I look like a rugby player", or the past of a thing. */
const likeness = / (?:look|looking|looked|feel|feeling|felt) (?:\S+ ){0,2}like (?!.* (?:at|for) (?:\S+ )?$)[^,]*$/;
const past = / from (?:(?:my|his|her|our|the|a|last|first|old) )*$/;
/** "Mine are all work bags" tells of what sort the bags are. */
const description = / (?:is|are|was|were|its|theyre|im|that(?= an? | my )) (?!there )(?:[^\s,]+ ){0,3}$/;

/** Whether the line names that occasion only in passing, not as what the clothes are for. */
function isInPassing(typed: string, occasion: Wish['occasion']) {
  const phrases = phrasesIn(plain(typed));
  const isThing = (phrase?: Phrase) => phrase?.signs.some(([field]) => isTrait(field));
  const places = phrases.flatMap(({ signs }, n) => (signs.some(([, name]) => name === occasion) ? n : []));
  return (
    places.length > 0 &&
    places.every((n) => {
      const before = ` ${phrases
        .slice(0, n)
        .map(({ phrase }) => phrase)
        .join(' ')} `;
      const isSort = isThing(phrases[n + 1]) && description.test(before);
      return isSort || likeness.test(before) || past.test(before);
    })
  );
}

export function wishHeard(reading: Reading, typed: string, kept: Wish): Wish {
  const { act, now } = reading;
  const { isPlace, ...others } = now;
  if (isInPassing(typed, now.occasion)) delete others.occasion;
  const { isCheap: _, ...unpriced } = others;
  const heard = buying.includes(act) ? withPrices(others, reading, typed, kept) : unpriced;
  if (['different', 'dislike'].includes(act)) Object.assign(heard, oppositeIn(typed));
  if (act === 'dislike') return asRefusal(heard);
  if (showing.includes(act)) heard.wanted = { ...heard.wanted, ...detailsIn(typed) };
  // "the wedding is in a restaurant", but a dinner at the weekend is a dinner
  const { occasion, ...elsewhere } = heard;
  const isAtIt = isPlace && kept.occasion && !['the weekend', 'a vacation', 'every day'].includes(kept.occasion);
  return act === 'circumstances' && isAtIt ? elsewhere : heard;
}
