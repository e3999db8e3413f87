import { thingsIn } from './clothes/things';
import { inView, outfitsShown, recent } from './shown';
import { mentions } from './text/plainText';
import type { Turn } from './turn';
import { has, isEmpty, type Wish } from './wish/wish';

/** Whether a line changes the outfit that the user has in mind, whatever else it reads like. */

/** "An outfit with …", "make me something", "show me …" */
const newOutfit =
  / (?:an?|another|new|more|other|some|\d) (?:\S+ )?(?:outfit|look) | (?:outfit|look) (?:with|for|around|from|of) | (?:make|show|give) (?:me|us) (?!it |that |the same )/;

/** "Flat shoes, with the olive blouse outfit" */
const thatOutfit = / (?:the|that|this|same) (?!whole |final |full |complete |entire )(?:\S+ ){0,3}(?:outfit|look) /;

/** "Can you use my own boots?" changes the outfits on show, but "an outfit with my boots" asks for others. */
const isOfOutfitsShown = ({ user, act, text, now, beside, before }: Turn) =>
  (act === 'my outfits' || (act === 'outfits' && thatOutfit.test(text))) &&
  outfitsShown(user, before).length > 0 &&
  ((now.wanted.kind ?? beside.kind) !== undefined || / mine /.test(text)) &&
  !newOutfit.test(text);

/** Who asks with these looks for single things, whatever is on show. */
const searching = [
  'show',
  'see',
  'need',
  'find',
  'look for',
  'looking for',
  'buy',
  'shop',
  'have',
  'any',
  'some',
  'sell',
  'just',
  'only',
  'search',
];

/** "Darker", "warmer", "cheaper" */
export const hasManner = ({ tone, season, formality, isCheap }: Wish) =>
  (tone ?? season ?? formality ?? isCheap) !== undefined;

/** "Jeans and a nice top maybe", "warmer shoes", right after outfits: with these, unless they all have some already. */
function isForOutfits({ user, act, typed, text, now, before }: Turn) {
  const { kind = [] } = now.wanted;
  const isAsked = act === 'items' || (act === 'what with' && !mentions(text, ['what', 'which'])); // "and a jacket over it?"
  const at = before.slice(0, inView).findIndex(({ lookIds }) => lookIds);
  const isSince = before.slice(0, Math.max(at, 0)).every(({ itemIds }) => !itemIds); // own things may be shown since
  const looks = isAsked && at >= 0 && isSince ? outfitsShown(user, before.slice(at)) : [];
  const isIn = (name: string) => looks.every(({ items }) => items.some((item) => has(item, { kind: [name] })));
  if (!looks.length || !kind.length || (typed.includes('?') && mentions(text, ['too']))) return false; // "coat and cardigan too warm?"
  if (kind.length > 1 && thingsIn(typed).some(({ isOwn }) => isOwn)) return true; // "my boots, only the coat new"
  const isNews = hasManner(now) || !kind.every(isIn);
  return isNews && (now.occasion ?? now.most) === undefined && !mentions(text, searching);
}

/** "Then put the rust scarf with it", "add them and save this" */
const putting = / (?:put|add) (?:the|my|mine|that|those|them|it|a) /;
/** Not "put it in the dryer". */
const elsewhere = [
  'favorites',
  'basket',
  'cart',
  'suitcase',
  'luggage',
  'list',
  'machine',
  'dryer',
  'freezer',
  'drawer',
];

const isPutIn = ({ act, typed, text }: Turn) =>
  !['care', 'packing', "others' clothes"].includes(act) &&
  putting.test(text) &&
  !typed.includes('?') &&
  !mentions(text, elsewhere);

const taking = ['this one', 'my closet', 'items', 'no', 'different'];

/** "I'll skip the cardigan and use my denim jacket", "my chestnut loafers, I said" */
const isOwnTaken = ({ act, typed, text }: Turn) =>
  taking.includes(act) &&
  (!typed.includes('?') || mentions(text, ['what about', 'how about'])) &&
  !mentions(text, ['show', 'see', 'which', 'list', 'any', 'all']) &&
  thingsIn(typed).some(({ isOwn, isSeveral, traits }) => isOwn && !isSeveral && traits.kind);

/** "Cardigan and T-shirt both, with the black jeans", "no, keep the cardigan" */
const isTogether = ({ act, typed, text, now }: Turn) =>
  !typed.includes('?') &&
  now.wanted.kind !== undefined &&
  ((act === 'together' && mentions(text, ['with', 'both', 'and'])) || mentions(text, ['keep the', 'keep my']));

/** "Is there a red one?", of the beanie in the outfit. */
const isSearch = ({ act, text }: Turn) => act === 'which' && / (?:is|are) there /.test(text);

/** "No coats, no heels" */
const isRefusal = ({ act, now }: Turn) =>
  ['no', 'which', 'remark'].includes(act) && isEmpty(now.wanted) && now.unwanted.some(({ kind }) => kind);

export function isIntoOutfit(turn: Turn): boolean {
  if (isOfOutfitsShown(turn) || isForOutfits(turn)) return true;
  const isSince = (count: number) => turn.before.slice(0, count).some(({ lookIds }) => lookIds);
  return (
    (isSince(recent) && (isPutIn(turn) || isOwnTaken(turn))) ||
    (isSince(inView) && (isRefusal(turn) || isTogether(turn) || isSearch(turn)))
  );
}
