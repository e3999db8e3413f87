import chatWords from '../../content/chatWords.json';
import { told } from './answers/distress';
import { thingsIn } from './clothes/things';
import { lastShown } from './shown';
import { statements } from './text/focus';
import type { Meaning } from './text/meaning';
import { takeSum } from './text/money';
import { phrasesIn } from './text/phrases';
import { mentions, plain, startsWith } from './text/plainText';
import { readWish } from './text/readWish';
import type { Turn } from './turn';
import { excludes, isEmpty, kindIsIn } from './wish/wish';

/** What a text is taken for: its likeliest meaning, unless the wish in it or the talk so far say more. */

/** "Gym stuff" */
const isOfOutfit = ({ text, now }: Turn) =>
  now.occasion !== undefined && isEmpty(now.wanted) && mentions(text, chatWords.outfit_words);

/** "Emerald?", "hm, the long ones", or "a bit fancier": nothing but garments and what they are like. */
export function isBareWish(turn: Turn) {
  const { text, now, isAsked } = turn;
  const isMore = (now.formality ?? now.tone ?? now.isCheap ?? now.most) !== undefined;
  return (
    (!isEmpty(now.wanted) || isMore || isOfOutfit(turn) || (now.occasion && startsWith(text, ['for']))) &&
    !/[^,] okay (?:for me |on me )?,? ?$/.test(text) && // "dark jeans ok?"
    !(isAsked && !isEmpty(now.wanted) && mentions(text, ['or'])) && // "brown or black shoes with it?"
    phrasesIn(plain(takeSum(text).rest)).every(
      ({ phrase, signs }) =>
        signs.some(([field]) => field !== 'nothing') || /^\d+$/.test(phrase) || chatWords.small_words.includes(phrase),
    )
  );
}

/** "Navy or gray", of trousers that they see. */
export const isOfThese = (turn: Turn) =>
  (!turn.isAsked || turn.now.unwanted.length > 0) &&
  !turn.now.wanted.kind &&
  lastShown(turn.before) !== undefined &&
  isBareWish(turn);

/** "Maybe a skirt instead", or "with a blazer", about outfits. */
const isSwap = ({ text, now, before }: Turn) =>
  now.wanted.kind !== undefined &&
  (mentions(text, ['instead', 'instead of']) || startsWith(text, chatWords.swaps)) &&
  lastShown(before) === 'looks';

/** "Just a top, then" */
const isSingle = ({ text, now }: Turn) => now.wanted.kind !== undefined && mentions(text, chatWords.single);

/** "Too young for me" is about what they see. */
const isOfShown = ({ isAsked, now, meanings: [first] }: Turn) =>
  first.meaning === 'suits me' && !isAsked && isEmpty(now.wanted) && (now.tone ?? now.formality) !== undefined;

/** "Sneakers are fine, show me", after "no sneakers". */
const isAllowedAgain = ({ isAsked, text, now, kept, meanings: [first] }: Turn) =>
  !isAsked &&
  (statements.includes(first.meaning) || / (?:is|are|be) (?:fine|okay|ok|alright) /.test(text)) &&
  kept.unwanted.some((traits) => excludes(traits, now.wanted));

/** "I had a dress in mind", "pants are more practical", but not "my sister looks better in a dress". */
const isPreference = ({ isAsked, text, now, before, meanings: [first] }: Turn) =>
  !isAsked &&
  before.length > 0 &&
  statements.includes(first.meaning) &&
  !isEmpty(now.wanted) &&
  mentions(text, chatWords.preferences) &&
  !mentions(text, chatWords.people);

/** "Boots, maybe", about the outfits that they see. */
const isPieceOfOutfit = (turn: Turn) =>
  turn.before[0]?.lookIds !== undefined &&
  !turn.now.wanted.kind?.some((name) =>
    ['accessories', 'bag'].some((place) => name === place || kindIsIn(name, place)),
  ) &&
  !isSingle(turn) &&
  isBareWish(turn) &&
  !mentions(turn.text, ['show']);

/** "Is a silk dress okay?" is about one thing, and not about what goes with it. */
function isOfOneThing({ text, meanings: [first] }: Turn) {
  if (first.meaning !== 'together') return false;
  const [one, ...others] = thingsIn(text).map(({ kind, color }) => `${kind ?? color}`);
  return others.length ? others.every((other) => other === one) : Boolean(one) && !mentions(text, chatWords.pairing);
}

/** "I own band shirts and two jeans, that's the whole list." */
const isInventory = ({ text, aside, isAsked, now }: Turn) =>
  !isAsked &&
  now.wanted.kind !== undefined &&
  startsWith(aside ? plain(aside) : text, ['i own', 'i only own', 'i only have', 'ive only got']);

/** "I'm short, does that cut work for me?" */
const isOfFigure = ({ text, aside, isAsked, now, meanings: [first] }: Turn) =>
  isAsked &&
  first.meaning === 'suits me' &&
  isEmpty(now.wanted) &&
  mentions(`${text}${plain(aside)}`, chatWords.figure);

/** "Is gray bad near my face?" */
const isOfFace = ({ text, now }: Turn) =>
  now.wanted.color !== undefined &&
  `${now.wanted.kind}` === 'near your face' &&
  startsWith(text, ['is', 'are', 'does', 'do', 'can i', 'could i', 'should i', 'will', 'would']);

/** "With a tie or without?" */
const isWithOrWithout = ({ text, now, meanings: [first] }: Turn) =>
  first.meaning === 'which' && !isEmpty(now.wanted) && mentions(text, ['or without', 'or none', 'or no']);

/** "Can you do that under 150?" */
const isPriceOfShown = ({ now, before }: Turn) =>
  now.most !== undefined && isEmpty(now.wanted) && !now.occasion && lastShown(before) !== undefined;

/** "What about weddings?" */
const isOtherOccasion = ({ text, now }: Turn) =>
  now.occasion !== undefined &&
  isEmpty(now.wanted) &&
  startsWith(text, ['what about', 'how about', 'next', 'moving on', 'different topic']);

/** "And for the flight?", when they have seen polo shirts for dinner. */
const isNextOccasion = ({ text, now, kept }: Turn) =>
  now.occasion !== undefined && now.occasion !== kept.occasion && isEmpty(now.wanted) && text.startsWith(' and for ');

/** "My daughter has a violin exam, she's 12." */
function isOfChild({ text, aside }: Turn) {
  const all = `${text}${plain(aside)}`;
  const isChild = / (?:daughter|son|kid|niece|nephew|grandson|granddaughter|girl|boy) /.test(all);
  return isChild && / (?:shes|hes|theyre|is) (?:\d|1[0-4]) (?:,| *$|year)/.test(all);
}

const loss =
  / (?:wife|husband|partner|mother|mom|mum|father|dad|brother|sister|son|daughter|friend|grand\w+|uncle|aunt|dog|cat) (?:\S+ ){0,3}(?:died|passed away|is dying|has cancer) | (?:widow|widower|late husband|late wife) /;

/** Whether a kind word, or an "I see", is right for most of what it can mean. */
function isRemark({ isAsked, meanings }: Turn) {
  const worthOf = (meaning: Meaning) => (meaning === 'remark' ? 1 : told.includes(meaning) ? 0.7 : 0);
  return !isAsked && meanings.reduce((sum, one) => sum + one.chance * worthOf(one.meaning), 0) > meanings[0].chance;
}

/** "Haha, fair. Thanks a million, talk soon!" */
function farewellIn({ isAsked, meanings }: Turn): Meaning | undefined {
  const found = meanings.filter(({ meaning }) => meaning === 'bye' || meaning === 'thanks');
  return !isAsked && found[0].chance + found[1].chance > 0.4 ? found[0].meaning : undefined;
}

/** "Shirts for the navy blazer" */
function isForThing({ text, now }: Turn) {
  const [, other = ''] = / for (?:the|my|this|that) (.*)/.exec(text) ?? [];
  return now.wanted.kind !== undefined && readWish(other).wanted.kind !== undefined;
}

export function intentOf(turn: Turn): Meaning {
  const { isAsked, now, meanings } = turn;
  const [{ meaning, chance }] = meanings;
  if (isOfFace(turn)) return 'suits me';
  if (isSwap(turn) || isPriceOfShown(turn)) return 'different';
  if (meaning === 'items' && isForThing(turn)) return 'what with';
  if (isSingle(turn) && meaning === 'different' && !mentions(turn.text, ['with', 'outfit', 'look'])) return 'items';
  if (isOfShown(turn) || isAllowedAgain(turn) || isPreference(turn) || isPieceOfOutfit(turn)) return 'different';
  if (isNextOccasion(turn)) return 'outfits';
  if (chance < 0.9 && isBareWish(turn)) return now.wanted.kind ? 'items' : isOfOutfit(turn) ? 'outfits' : 'different';
  if (meaning === 'which' && isOfThese(turn)) return 'different'; // "either green or blue"
  if (isInventory(turn)) return 'i have';
  if (isOfFigure(turn)) return 'my shape';
  if (isOfOneThing(turn) || isWithOrWithout(turn)) return 'allowed';
  if (isOfChild(turn)) return 'children';
  if (isOtherOccasion(turn)) return 'what to wear';
  const farewell = farewellIn(turn);
  if (farewell) return farewell;
  if (isRemark(turn)) return loss.test(turn.text) ? 'bad day' : 'remark';
  // "what's a good bag for books?" is about a bag
  if (meaning === 'off topic' && now.wanted.kind && isAsked) return 'items';
  // "I don't want to show up in sneakers"
  if (meaning === 'allowed' && !isAsked && now.unwanted.length) return 'different';
  // "a wedding in June, dresses please"
  return meaning === 'what to wear' && now.wanted.kind && !isAsked ? 'items' : meaning;
}
