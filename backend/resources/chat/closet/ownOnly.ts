import closetWords from '../../../content/closetWords.json';
import { wardrobeOf } from '../../../items/closet';
import { areInOnePlace } from '../clothes/harmony';
import { thingWith } from '../clothes/things';
import { areOwnShown, lastOffer, lastShown, newestPictures, outfitsShown } from '../shown';
import { mentions } from '../text/plainText';
import type { Turn } from '../turn';
import { isEmpty, saysNothing } from '../wish/wish';
import { isListOnShow } from './packingList';

/** "Only from my closet" holds until the user turns to the shops. */

/** What these ask for comes from the shops, unless the user says something else. */
const changing = ['different', 'others', 'dislike', 'circumstances', 'complaint', 'no'];
const shopping = ['items', 'outfits', 'what to wear', 'what with', 'packing', ...changing];

/** Nothing from a shop arrives today, if so much hangs in the closet. */
const enough = 12;
const isForNow = ({ user, act, text }: Turn) =>
  act === 'what to wear' && mentions(text, closetWords.today) && wardrobeOf(user).length >= enough;

const mine = / (?:mine|, my (?:thing|clothes|stuff)) (?:,|$)| no new /;

const telling = ['my closet', 'remark', 'i have'];
const buyingNothing = / (?:not|dont|wont|without|cant) (?:\S+ ){0,3}buy(?:ing)? | buy(?:ing)? nothing /;

const isAskedFor = (turn: Turn) => {
  const { user, act, text, now, before } = turn;
  const isOfThing = now.wanted.kind !== undefined && mentions(text, ['use mine']); // "I have boots like that, use mine"
  // "it's tonight, so only what I own", of outfits
  const isOfOutfits = act === 'my closet' && saysNothing(now) && outfitsShown(user, before).length > 0;
  const said = text.replace(/^ no , /, ' '); // "no, new ones" isn't "no new ones"
  const isTold = (mentions(said, closetWords.own_only) || mine.test(text)) && !isOfThing;
  const isShopping = shopping.includes(act);
  const isQuestion = isShopping && mentions(text, ['what do i have', 'what do i own']); // "I'd rather wear a dress. What do I have?"
  if (telling.includes(act) && buyingNothing.test(text)) return true; // "I don't want to buy anything, I'll wear my blazer"
  return act === 'my outfits' || (isTold && (isShopping || isOfOutfits)) || isQuestion || isForNow(turn);
};

/** "Then show me new ones", "under 80", or yes to "Shall I look in the shops?" */
const turnsToShops = ({ act, text, now, before }: Turn) =>
  mentions(text, closetWords.shops) ||
  (act !== 'packing' && shopping.includes(act) && (now.most ?? now.isCheap) !== undefined) ||
  ((act === 'yes' || (act === 'items' && isEmpty(now.wanted))) && lastOffer(before)?.option_code === 'show_items');

/** Whether the user wants their own clothes: they have said so, or look at them. */
export const areOwnWanted = (turn: Turn) =>
  turn.wish.isOwn ?? (!turnsToShops(turn) && areOwnShown(turn.user, turn.before));

/** "Jeans and a sweater" */
const areForOutfit = ([first, ...others]: string[] = []) =>
  others.some((kind) => !areInOnePlace(thingWith({ kind: [first] }), thingWith({ kind: [kind] })));

const ofOutfits = ['outfit', 'look', 'wear', 'make', 'put together', 'combine', 'dress me'];

/** What a line asks for from the closet, if it reads like something for the shops. */
function actFor({ act, text, now, kept, before }: Turn, isNew: boolean): string {
  const { kind } = now.wanted;
  if (mentions(text, closetWords.unused)) return 'my closet';
  const isOtherDay = now.occasion !== undefined && now.occasion !== kept.occasion;
  if (act === 'circumstances' && isOtherDay && !kind && !isListOnShow(before)) return 'my outfits'; // "Friday is sorted. Now a trip to Scotland"
  if ((act === 'items' || (isNew && act === 'packing')) && areForOutfit(kind)) return 'my outfits';
  const areOutfits = newestPictures(before)?.lookIds !== undefined;
  if (act === 'items' && kind) return areOutfits ? 'different' : 'my closet'; // "black jeans, maybe"
  if (act === 'items') return saysNothing(now) ? 'outfits' : 'different';
  if (act === 'my closet' && kind && areOutfits && mentions(text, ['instead', 'in that outfit'])) return 'different';
  const areItems = lastShown(before) === 'items';
  // "brown shoes, from my closet", after some from the shops
  if (act === 'my outfits' && areItems && kind && !areForOutfit(kind) && !mentions(text, ofOutfits)) return 'my closet';
  if (!isNew || !changing.includes(act)) return act === 'my closet' && isNew ? 'my outfits' : act;
  return areItems ? 'my closet' : 'my outfits';
}

/** The same for what is only about own things on show: "anything in white?", "not a dress", "show me". */
function actOfShown({ act, now, before }: Turn): string {
  if (act === 'my closet' && isEmpty(now.wanted) && now.unwanted.length) return 'different';
  if (act !== 'items' || now.wanted.kind || (saysNothing(now) && lastOffer(before))) return act;
  return saysNothing(now) ? 'outfits' : 'different';
}

export function withOwnOnly(turn: Turn): Turn {
  const { user, kept, wish, before } = turn;
  const isAsked = isAskedFor(turn);
  if (isAsked || (kept.isOwn && !turnsToShops(turn))) {
    const isNew = isAsked && (saysNothing(turn.now) || !areOwnShown(user, before));
    return { ...turn, act: actFor(turn, isNew), kept: { ...kept, isOwn: true }, wish: { ...wish, isOwn: true } };
  }
  if (!kept.isOwn) return areOwnWanted(turn) ? { ...turn, act: actOfShown(turn) } : turn;
  const { isOwn: _, ...others } = wish;
  const act = turn.act === 'my closet' ? 'items' : turn.act; // "no, new ones from the shops"
  return { ...turn, act, kept: { ...kept, isOwn: undefined }, wish: others };
}
