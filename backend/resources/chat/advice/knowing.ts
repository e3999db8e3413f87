import chatWords from '../../../content/chatWords.json';
import { takeUpOffer } from '../answers/shownBefore';
import { ownToStyle, showOwnAround } from '../closet/ownClothes';
import { withinReach } from '../clothes/offers';
import { itemLines, outfitLines, withOffer, withText } from '../script';
import { lastOffer } from '../shown';
import type { Meaning } from '../text/meaning';
import { startsWith } from '../text/plainText';
import { readWish } from '../text/readWish';
import type { Reply, Turn } from '../turn';
import { circumstances } from '../wish/keeping';
import { atOtherPrice, isEmpty, kindIsIn, saysNothing, type Wish } from '../wish/wish';
import { type Advice, verbatim } from './advice';
import { fittingAdvice, wantsToSee } from './fitting';

/** Answers a question about a particular thing, and shows or offers the clothes that the advice leads to. */

/** Clothes of a kind, or else outfits. */
function wishOf({ show }: Advice, { user, now, wish, kept }: Turn): Wish | undefined {
  if (!show) return undefined;
  const { unwanted, ...shown } = readWish(show);
  const [[kind], [asked]] = [shown.wanted.kind ?? [''], now.wanted.kind ?? ['']];
  // "a green dress that hides my belly" stays green
  const isSame = kind === asked || kindIsIn(kind, asked);
  const led = {
    ...(now.occasion && !now.most ? atOtherPrice(wish) : wish),
    ...shown,
    wanted: { ...(kind && isSame && now.wanted), ...shown.wanted },
  };
  const offered = circumstances.filter((name) => shown[name] !== undefined && shown[name] !== wish[name]);
  return withinReach(user, led, kept, new Set()) && { ...led, offered };
}

/** Whether the stylist has just said that. */
const isSaid = ({ text }: Advice, before: Turn['before']) =>
  before.slice(0, 3).some(({ line = '' }) => (Array.isArray(text) ? text : Object.values(text).flat()).includes(line));

/** A user who is looking at coats needs no offer of coats. */
function isSeen({ kept, before }: Turn, { wanted }: Wish) {
  const [held = '', led = ''] = [kept.wanted.kind?.[0], wanted.kind?.[0]];
  return before.slice(0, 6).some(({ itemIds }) => itemIds) && (held === led || kindIsIn(held, led));
}

/** `likeness`: how sure it has to be at least that the advice fits. */
export function giveAdvice(turn: Turn, typed: string, meaning: Meaning, likeness = 0): Reply | undefined {
  const { now, kept, before } = turn;
  const advice = fittingAdvice(turn, typed, meaning, likeness);
  if (!advice) return undefined;
  // "what do I wear for that?" takes up what she has offered with it
  if (isSaid(advice, before)) return meaning === 'what to wear' && lastOffer(before) ? takeUpOffer(turn) : undefined;
  const isWish = wantsToSee(turn, meaning);
  const wish = wishOf(advice, turn);
  const { text } = advice;
  // "what do I wear for gardening?" has done with the scarves
  if (!wish)
    return isWish && !saysNothing(now) && (likeness < verbatim || startsWith(turn.text, chatWords.requests))
      ? undefined
      : { lines: [{ text }], wish: meaning === 'what to wear' ? { ...kept, wanted: {} } : kept };
  if (!isWish && isSeen(turn, wish)) return { lines: [{ text }], wish: kept };
  const own = ownToStyle(turn);
  if (own) {
    const around = showOwnAround(turn, own);
    return { ...around, lines: withText(around.lines, text) };
  }
  const things = isEmpty(wish.wanted) ? 'looks' : 'clothes';
  if (!isWish && meaning !== 'what with') return { lines: withOffer({ text, offer: things }), wish };
  return { lines: [{ text }, ...(things === 'looks' ? outfitLines : itemLines)], wish };
}
