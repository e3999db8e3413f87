import { catalogItem } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import closetWords from '../../../content/closetWords.json';
import type { User } from '../../../users';
import { findOwn } from '../closet/ownClothes';
import { fulfills, offeredTo } from '../clothes/offers';
import { isInTone } from '../clothes/tones';
import { roles } from '../messages';
import { itemLines, toMeaning, withText } from '../script';
import { areOwnShown, garmentsIn, lastShown, newestPictures, outfitsShown } from '../shown';
import { mentions } from '../text/plainText';
import type { Responder, Turn } from '../turn';
import { goOn, keptWish } from '../wish/keeping';
import { excludes, has, isEmpty, saysNothing, type Traits } from '../wish/wish';
import { changeOutfits } from './outfitChanges';
import { atPriceOf, showOtherOutfits, showOutfits } from './showOutfits';

/** Shows the things that the user wants to see, and changes what is on show. */

export const showItems: Responder = (turn) => {
  const { now, kept } = turn;
  const wish = atPriceOf(turn, 'itemIds');
  if (isEmpty(wish.wanted))
    return saysNothing(now) && !wish.occasion ? { lines: toMeaning('which kind') } : showOutfits(turn);
  const isCheapest = kept.isCheap && now.isCheap && !now.wanted.kind;
  return { lines: isCheapest ? withText(itemLines, chat.wishes.cheapest) : itemLines, wish };
};

/** After "do you have ties?", "knitted ones" is about ties, even if there are none. */
const isSold = (user: User, { kind }: Traits) => !kind || offeredTo(user).some((item) => has(item, { kind }));
const areOutfitsMeant = ({ user, before, wish, kept }: Turn) =>
  isEmpty(wish.wanted) || (outfitsShown(user, before).length > 0 && isSold(user, kept.wanted));

/** "Warmer", of coats that are all warm already, asks for others. */
function changeItems(turn: Turn) {
  const { user, wish, before } = turn;
  const isRight = (id: number) => fulfills(catalogItem(id)!, wish) && isInTone(catalogItem(id)!, wish);
  if (!newestPictures(before)?.itemIds?.every(isRight)) return showItems(turn);
  const seen = before.flatMap(({ itemIds = [] }) => itemIds);
  const areMore = offeredTo(user).some(({ id }) => isRight(id) && !seen.includes(id));
  return areMore ? { ...showItems(turn), wantsOthers: true } : { lines: chat.wishes.already, wish };
}

/** "What does the sweater cost?", then "do you have one like it under 80?": the sweater rather than the outfits. */
function inTheirPlace(turn: Turn): Turn {
  const last = turn.before.find(({ role }) => role === roles.user);
  const isAsked = last && ['details', 'price'].includes(last.act ?? '');
  const [garment] = isAsked ? garmentsIn(turn.user, [last]) : [];
  const kind = garment ? [garment.cut] : isAsked && last.things?.find(({ traits }) => traits.kind)?.traits.kind;
  const isOfIt = mentions(turn.text, closetWords.pronouns) || !isEmpty(turn.now.wanted); // "in blue?"
  const isRefused = kind && turn.now.unwanted.some((traits) => excludes(traits, { kind })); // "I'd go without it"
  if (!kind || turn.now.wanted.kind || !isOfIt || isRefused) return turn;
  const now = { ...turn.now, wanted: { kind, ...turn.now.wanted } };
  return { ...turn, now, wish: goOn(turn.kept, now) };
}

/** "The first outfit, but with flats", though coats were shown since: goes on where the outfits were. */
function backToOutfits(turn: Turn): Turn {
  const at = turn.before.findIndex(({ lookIds }) => lookIds);
  if (at < 0 || !mentions(turn.text, ['outfit'])) return turn;
  const before = turn.before.slice(at);
  const kept = keptWish(before);
  return { ...turn, before, kept, wish: goOn(kept, turn.now) };
}

/** "In navy, maybe": shows the same again with that change. */
export const changeShown: Responder = (asked) => {
  const turn = backToOutfits(inTheirPlace(asked));
  const { user, now, wish, before } = turn;
  if (now.wanted.kind && !asked.now.wanted.kind) return showItems(turn);
  if (saysNothing(now)) {
    const others = showOthers(turn);
    return lastShown(before) ? { ...others, lines: withText(others.lines, chat.wishes.unread) } : others;
  }
  const isPriceOfOne = now.most && now.wanted.kind; // "shoes under 80"
  if (areOutfitsMeant(turn) && !isPriceOfOne) return changeOutfits(turn);
  if (now.most ?? now.isCheap) return showItems(turn); // the user's own things have no price
  return areOwnShown(user, before) ? findOwn({ ...turn, now: { ...now, wanted: wish.wanted } }) : changeItems(turn);
};

/** "More", or "not my style". */
export const showOthers: Responder = (turn) =>
  areOutfitsMeant(turn)
    ? showOtherOutfits(turn)
    : { lines: withText(itemLines, chat.wishes.others), wish: turn.kept, wantsOthers: true };
