import chat from '../../../content/chat.json';
import chatWords from '../../../content/chatWords.json';
import closetWords from '../../../content/closetWords.json';
import { findOwn, showOwnOutfits } from '../closet/ownClothes';
import { sumOf } from '../clothes/outfitPrices';
import { inDialogue, itemLines, outfitLines, toMeaning, withText } from '../script';
import { areOwnShown, garmentForOutfit, lastShown, newestPictures, outfitsShown, placeIn } from '../shown';
import { mentions } from '../text/plainText';
import type { Reply, Responder, Turn } from '../turn';
import { goOn } from '../wish/keeping';
import { atOtherPrice, isEmpty, saysNothing, type Wish } from '../wish/wish';

/** Shows what the user wants to see: outfits or single garments. */

/** A price limit for an outfit doesn't hold for a single garment, and the other way round. */
export function atPrice({ now, wish, before }: Turn, things: 'lookIds' | 'itemIds'): Wish {
  const shown = newestPictures(before);
  return !shown || shown[things] || (now.most ?? now.isCheap) ? wish : atOtherPrice(wish);
}

export const showItems: Responder = (turn) => {
  const { now, kept } = turn;
  const wish = atPrice(turn, 'itemIds');
  if (isEmpty(wish.wanted))
    return saysNothing(now) && !wish.occasion ? { lines: toMeaning('which kind') } : showOutfits(turn);
  const isCheapest = kept.isCheap && now.isCheap && !now.wanted.kind;
  return { lines: isCheapest ? withText(itemLines, chat.wishes.cheapest) : itemLines, wish };
};

const withIt = [...chatWords.it.map((it) => `with ${it}`), 'around it', 'that as an outfit', 'it as an outfit'];

export const showOutfits: Responder = (turn) => {
  const { text, now, before } = turn;
  const garment = garmentForOutfit(turn);
  // "can you show me the whole outfit?", about a blazer
  const isWhole = lastShown(before) === 'items' && mentions(text, closetWords.whole_outfit);
  if (garment && !now.wanted.kind && (isWhole || mentions(text, withIt)))
    return { lines: inDialogue('item_advice', 'outfits')!, garment, wish: atPrice(turn, 'lookIds') };
  // "make an outfit of those"
  if (saysNothing(now) && newestPictures(before)?.garmentIds) return showOwnOutfits(turn);
  return { lines: outfitLines, wish: { ...atPrice(turn, 'lookIds'), wanted: now.wanted } };
};

/** "Another top" is no refusal of tops. */
const replaceable = ['top', 'bottoms', 'shoes', 'bag'];

/** Changes the outfits that the user sees, or the one that the user points at. */
function changeOutfits(turn: Turn): Reply {
  const { user, text, now, kept, before } = turn;
  const looks = outfitsShown(user, before);
  // "other shoes, please", or "can I change the bag?"
  const isOther = mentions(text, ['other', 'another', 'different', 'change the', 'swap the', 'replace the']);
  const another = [...now.unwanted, ...(isOther ? [now.wanted] : [])].find(
    ({ kind, ...traits }) => isEmpty(traits) && replaceable.includes(`${kind}`),
  );
  const news = {
    ...now,
    wanted: now.wanted === another ? {} : now.wanted,
    unwanted: now.unwanted.filter((traits) => traits !== another),
  };
  let wish = goOn(kept, news);
  // who refuses skirts gets an outfit with anything else there
  const { kind, ...traits } = wish.wanted;
  if (!now.wanted.kind && kind?.every((name) => chatWords.places.includes(name))) wish = { ...wish, wanted: traits };
  if (now.isCheap && kept.isCheap && looks.length)
    wish = { ...wish, most: 10 * Math.ceil(Math.min(...looks.map(({ items }) => sumOf(items))) / 15) };
  const isOwn = areOwnShown(user, before);
  const reply = isOwn
    ? { ...showOwnOutfits({ ...turn, now: news, wish }), wantsOthers: true }
    : { ...showOutfits(turn), wish };
  const { wanted, unwanted, ...others } = news;
  const isOfThings = isEmpty(others) && (another ?? wanted.kind ?? unwanted.length);
  const place = placeIn(text);
  const pointedAt = place === undefined ? undefined : looks.at(place);
  const lookIds = (pointedAt ? [pointedAt] : looks).map(({ look_id }) => look_id);
  return { ...reply, change: isOfThings && looks.length ? { lookIds, another } : undefined };
}

const areOutfitsMeant = ({ before, wish }: Turn) => lastShown(before) === 'looks' || isEmpty(wish.wanted);

/** "In navy, maybe": shows the same again with that change. */
export const changeShown: Responder = (turn) => {
  const { user, text, now, wish, before } = turn;
  if (!saysNothing(now)) {
    const isPriceOfOne = now.most !== undefined && now.wanted.kind; // "60 for the dress"
    if (areOutfitsMeant(turn) && !isPriceOfOne) return changeOutfits(turn);
    // "do I own one?", then "show me some, not too expensive": their own things have no price
    const areNewMeant = now.most ?? now.isCheap ?? mentions(text, closetWords.new_ones);
    return areOwnShown(user, before) && !areNewMeant
      ? findOwn({ ...turn, now: { ...now, wanted: wish.wanted } })
      : showItems(turn);
  }
  const others = showOthers(turn);
  return lastShown(before) ? { ...others, lines: withText(others.lines, chat.wishes.unread) } : others;
};

/** "More", or "not my style". */
export const showOthers: Responder = (turn) => {
  const { now, wish, kept, before } = turn;
  if (!lastShown(before) && isEmpty(wish.wanted) && !wish.occasion) return { lines: toMeaning('which kind') };
  if (areOutfitsMeant(turn) && !saysNothing(now)) return { ...changeOutfits(turn), wantsOthers: true };
  if (areOutfitsMeant(turn) && areOwnShown(turn.user, before)) return { ...showOwnOutfits(turn), wantsOthers: true };
  return {
    lines: areOutfitsMeant(turn) ? outfitLines : itemLines,
    wish: saysNothing(now) ? kept : wish,
    wantsOthers: true,
  };
};
