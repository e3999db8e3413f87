import { type CatalogItem, catalogItem } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import chatWords from '../../../content/chatWords.json';
import { garmentsForOutfit } from '../chosen';
import { findOwn } from '../closet/ownClothes';
import { areOwnWanted } from '../closet/ownOnly';
import { areInOnePlace } from '../clothes/harmony';
import { fulfills, offeredTo } from '../clothes/offers';
import { type AnyGarment, called } from '../clothes/picks';
import { thingOf, thingsIn, thingWith } from '../clothes/things';
import { isInTone } from '../clothes/tones';
import { isIntoOutfit } from '../intoOutfit';
import { roles } from '../messages';
import { isCounted } from '../pointedAt';
import { itemLines, withText } from '../script';
import { garmentsIn, garmentsOf, newestPictures, outfitsShown, recent } from '../shown';
import { mentions } from '../text/plainText';
import type { Reply, Responder, Turn } from '../turn';
import { goOn, keptWish } from '../wish/keeping';
import { has, isEmpty, kindNear, nameTraits, saysNothing, type Traits } from '../wish/wish';
import { showAlike } from './alike';
import { showCheaper } from './cheaper';
import { showFormer } from './formerPictures';
import { changeOutfits } from './outfitChanges';
import { isOfOne } from './outfitSwap';
import { atPriceOf, showOtherOutfits, showOutfits } from './showOutfits';

/** Shows the things that the user wants to see, and changes what is on show. */

export const showItems: Responder = (turn) => {
  const wish = atPriceOf(turn, 'itemIds');
  if (isEmpty(wish.wanted)) return showOutfits(turn);
  return showCheaper(turn, wish) ?? { lines: itemLines, wish };
};

const areOutfitsMeant = ({ user, before, wish }: Turn) => isEmpty(wish.wanted) || outfitsShown(user, before).length > 0;

/** "No belts", when none are on show: remembers it. */
export function noteRefusal({ user, now, kept, wish, before }: Turn): Reply | undefined {
  const { unwanted, ...others } = now;
  const seen = garmentsIn(user, before);
  const isSeen = unwanted.some((traits) => seen.some((garment) => has(garment, traits)));
  if (!unwanted.length || isSeen || !saysNothing({ ...others, unwanted: [] })) return undefined;
  const refused = [...new Set(unwanted.map((traits) => nameTraits(traits, 'ones')))].join(' or ');
  return { lines: chat.wishes.noted, facts: { refused: [refused] }, wish: { ...kept, unwanted: wish.unwanted } };
}

/** "The sandals are ugly", of the sandals on show, wants others. */
function showOthersOf(turn: Turn): Reply | undefined {
  const { now, kept } = turn;
  const isOfShown = ({ kind = [], ...look }: Traits) =>
    isEmpty(look) && kind.some((name) => kept.wanted.kind?.includes(name)) && isOfOne(turn, kind);
  const kind = now.unwanted.find(isOfShown)?.kind;
  const wish = { ...kept, wanted: { ...kept.wanted, kind } };
  return kind && { lines: withText(itemLines, chat.wishes.others), wish, wantsOthers: true };
}

/** Whether a refusal is about the things on show. "And no bag", of shoes, isn't. */
const isOfKindShown = ({ kept }: Turn, { kind }: Traits) =>
  !kind || areInOnePlace(thingWith({ kind: kind.map(kindNear) }), thingWith({ kind: kept.wanted.kind }));

/** "Warmer", of coats that are all warm already, asks for others. */
function changeItems(turn: Turn): Reply {
  const { user, now, wish, before } = turn;
  const isOfThese = now.unwanted.some((traits) => isOfKindShown(turn, traits));
  const noted = isOfThese ? showOthersOf(turn) : noteRefusal(turn);
  if (noted) return noted;
  const isRight = (item: CatalogItem) => fulfills(item, wish) && isInTone(item, wish);
  const onShow = newestPictures(before)?.itemIds?.flatMap((id) => catalogItem(id) ?? []) ?? [];
  // "not that green", of one, wants to see the others
  if (onShow.length < 2 || !onShow.every(isRight)) return showItems(turn);
  const seen = before.flatMap(({ itemIds = [] }) => itemIds);
  const areMore = offeredTo(user).some((item) => isRight(item) && !seen.includes(item.id));
  const isNamed = !isEmpty(now.wanted) || now.unwanted.length > 0; // "with a zip", of hoodies that all have one
  return { ...showItems(turn), wantsOthers: areMore || !isNamed };
}

/** "What shoes are those?", of an outfit, then "do they come in black?": shows shoes rather than outfits. */
function showLikeThingAsked(turn: Turn): Reply | undefined {
  const { now, kept, before } = turn;
  const last = before.find(({ role }) => role === roles.user);
  const isAsked = newestPictures(before)?.lookIds && ['details', 'price'].includes(last?.act ?? '');
  const thing = isAsked ? last?.things?.find(({ traits }) => traits.kind) : undefined;
  if (!thing || now.wanted.kind || isEmpty(now.wanted)) return undefined;
  const asked = { ...now, wanted: { kind: thing.traits.kind, ...now.wanted } };
  return showItems({ ...turn, now: asked, wish: goOn(kept, asked) });
}

/** "With a cardigan instead", when the user has just looked at the jeans of an outfit. */
function isOfOutfitBefore({ user, now, beside, before }: Turn): boolean {
  const pictures = newestPictures(before.slice(0, recent));
  const [onShow, ...others] = pictures && !pictures.lookIds ? garmentsOf(user, pictures) : [];
  const named = [now.wanted, beside, ...now.unwanted].filter(({ kind }) => kind);
  if (!onShow || !named.length) return false;
  // "do I have flat sandals?", then "white sneakers then"
  if ('image_id' in onShow) return true;
  const isRefusal = isEmpty(now.wanted); // "lose the bag", though hats are on show
  return (!others.length || isRefusal) && !named.some((traits) => areInOnePlace(thingOf(onShow), thingWith(traits)));
}

/** "The first outfit, but with flats", though coats were shown since: goes on where the outfits were. */
function backToOutfits(turn: Turn): Turn {
  const at = turn.before.slice(0, recent).findIndex(({ lookIds }) => lookIds);
  if (at < 0) return turn;
  const before = turn.before.slice(at);
  const kept = keptWish(before);
  // "my white sneakers" may have been shown since
  return { ...turn, before, kept, wish: goOn(kept, turn.now), forOutfit: garmentsForOutfit(turn) };
}

const isOfOutfits = (turn: Turn) => mentions(turn.text, ['outfit']) || isIntoOutfit(turn) || isOfOutfitBefore(turn);

/** Puts things into the outfits that were shown last. */
export const putInOutfit = (turn: Turn, its: readonly AnyGarment[]) => changeOutfits(backToOutfits(turn), its);

/** "The denim ones", after Bermuda shorts, are shorts. */
const broadly = (kind: string) => kind.split('/')[0];

/** Whether a line names a thing only by its looks: "the black ones", "use mine", "green", "something longer". */
function isStandIn({ typed, text, now, before }: Turn): boolean {
  if ([now.wanted, ...now.unwanted].some(({ kind }) => kind)) return false;
  if (/\bones?\b|\bmine\b/i.test(typed)) return true;
  const last = before.find(({ role }) => role === roles.user);
  const isOfPiece = last?.act === 'different' && last.things?.length === 1; // "that jumper is too short"
  if (isOfPiece && !isEmpty(now.wanted) && mentions(text, ['something'])) return true;
  return now.wanted.color !== undefined && (typed.split(' ').length < 4 || mentions(text, ['what about', 'how about']));
}

/** "The black ones", after "with boots": of outfits, the thing that was asked for last. */
export function withKindOfOnes(turn: Turn): Turn {
  const { user, now, before } = turn;
  if (!isStandIn(turn) || isCounted(turn) || !outfitsShown(user, before).length) return turn;
  const thing = before.find(({ role }) => role === roles.user)?.things?.find(({ traits }) => traits.kind);
  const kind = keptWish(before).wanted.kind?.slice(-1) ?? thing?.traits.kind?.map(broadly);
  if (!kind) return turn;
  const asked = { ...now, wanted: { ...now.wanted, kind } };
  return { ...turn, now: asked, wish: goOn(turn.kept, asked) };
}

const puttingIn = / (?:put|swap|add|use|take|with|wear|include) (?:it|that|them|those|these|mine)(?: one)? /;

/** "The tobacco ones are cute, put them in the outfit": what is named before, or else the first thing on show. */
function putIn({ user, text, before }: Turn): AnyGarment[] {
  const [said] = text.split(puttingIn);
  if (said === text) return [];
  const { itemIds, garmentIds } = newestPictures(before.slice(0, recent)) ?? {};
  const row = garmentsOf(user, { itemIds, garmentIds });
  const named = thingsIn(said).flatMap(({ traits }) => called(row, traits).slice(0, 1));
  return named.length || !mentions(text, ['outfit']) ? named : row.slice(0, 1);
}

/** "I meant single things, like a top", "I meant just the shoes", after outfits. */
const alone = [
  ...['single', 'separate', 'separately', 'by itself', 'on its own'],
  ...['meant just', 'mean just', 'meant only', 'mean only', 'only meant', 'just meant'],
];

/** "Show me a trouser suit then" */
const showing = / (?:show|find|get) (?:me|us) (?:an?|some) (?!(?:\S+ ){0,2}(?:outfit|look) )/;

/** "In navy, maybe": shows the same again with that change. */
export const changeShown: Responder = (asked) => {
  const its = putIn(asked);
  const found = showAlike(asked) ?? (its.length ? putInOutfit(asked, its) : showLikeThingAsked(asked));
  if (found) return found;
  const turn = isOfOutfits(asked) ? backToOutfits(asked) : asked;
  const { text, now, wish } = turn;
  if (saysNothing(now) && isEmpty(turn.beside)) return showFormer(turn) ?? showUnread(turn);
  const isSingle = now.wanted.kind && (now.most ?? (mentions(text, alone) || showing.test(text))); // "shoes under 80"
  if (areOutfitsMeant(turn) && !isSingle) return changeOutfits(withKindOfOnes(turn));
  if (now.most ?? now.isCheap) return showItems(turn); // the user's own things have no price
  if (areOwnWanted(turn)) return findOwn({ ...turn, now: { ...now, wanted: wish.wanted } });
  return areOutfitsMeant(turn) ? showItems(turn) : changeItems(turn);
};

/** A wish of which nothing was understood. "Nicer" is none: it only wants others. */
function showUnread(turn: Turn): Reply {
  const others = showOthers(turn);
  if (mentions(turn.text, chatWords.judging)) return others;
  return { ...others, lines: withText(others.lines, chat.wishes.unread) };
}

/** "More", or "not my style". */
export const showOthers: Responder = (turn) => {
  if (areOutfitsMeant(turn)) return showOtherOutfits(turn);
  if (turn.wish.isOwn) return findOwn({ ...turn, now: { ...turn.now, wanted: turn.kept.wanted } });
  return { lines: withText(itemLines, chat.wishes.others), wish: turn.kept, wantsOthers: true };
};
