import { catalogItem } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import { isInSeason } from '../../../content/seasons';
import { wardrobeOf } from '../../../items/closet';
import { goTogether } from '../../../items/matching';
import type { User } from '../../../users';
import type { World } from '../../../world';
import { addLooks, looksOf } from '../../looks/look';
import { composeOutfits, type Outfit, type Wishes } from '../../looks/outfits';
import { isSame, ownPiece, type Piece, shopPiece } from '../../looks/pieces';
import { shopPieces, wishesOf } from '../../looks/taste';
import { listed } from '../script';
import { clothes, has, inNeed, isEmpty, isWelcome, lookStyleOf, type Traits, type Wish, wantedOf } from '../wish/wish';
import { outfitsOf } from './capsule';
import { changeOutfits } from './changedOutfits';
import { isForWeather, isInexpensive, isWornFor, preferably } from './offers';
import { affordable, areWhole, different, idsOf, inOrder, mainFirst, sumOf } from './outfitPrices';
import { inTurn, type Pick, pickItems, type Talk } from './picks';
import { isSamePlace } from './suitability';
import { isInTone } from './tones';

/** The outfits that the stylist puts together for a talk. */

interface Dressed {
  lookIds: number[];
  /** Replaces the usual text if the outfits aren't quite what was asked for. */
  text?: string;
}

/** The same outfit with a trench over it when it rains. */
function rainproof(outfit: Outfit, things: readonly Piece[], { isRainy }: Wish): Outfit {
  const trench = isRainy && things.find((piece) => has(piece, { kind: ['trench'] }));
  return trench ? { ...outfit, pieces: [...outfit.pieces.filter(({ role }) => role !== 'outer'), trench] } : outfit;
}

/** What the outfits have to have: the things to choose from for each place. */
function partsFor(user: User, talk: Talk, given: readonly Piece[], own: readonly Piece[] | undefined) {
  const { wanted } = talk.wish;
  const parts = given.map((piece) => [piece]);
  if (!isEmpty(wanted)) {
    const wish = { ...talk.wish, wanted: { ...clothes, ...wanted } };
    const each = wanted.kind?.map((kind) => wantedOf(wish, kind)) ?? [wanted];
    const things =
      own?.filter((piece) => each.some((traits) => has(piece, traits))) ??
      pickItems(user, 'wish', { ...talk, wish }, 12).flatMap((id) => shopPiece(catalogItem(id)!) ?? []);
    // "a dress and flats" are two parts, but "something blue" is one
    if (wanted.kind) parts.push(...mainFirst.map((role) => things.filter((piece) => piece.role === role)));
    else parts.push(things);
  }
  const placeOf = ([one]: readonly Piece[]) => mainFirst.indexOf(one.role);
  return parts.filter(({ length }) => length).sort((one, other) => placeOf(one) - placeOf(other));
}

/** The things around which outfits begin. "A dress or a skirt" are in turn the first. */
const mainOf = ([first = [], ...others]: readonly Piece[][]) =>
  inTurn([first, ...others.filter(([one]) => first[0] && one && isSamePlace(first[0], one))]);

/** The same outfit with one thing of each part, unless its place is taken by another part. */
function withParts({ pieces, ...outfit }: Outfit, n: number, parts: readonly Piece[][]): Outfit {
  const isOf = (part: readonly Piece[], piece: Piece) => part.some((one) => isSame(one, piece));
  const isFixed = (piece: Piece) => parts.some((part) => isOf(part, piece));
  let worn = pieces;
  for (const part of parts.filter((part) => !worn.some((piece) => isOf(part, piece)))) {
    const free = part.filter((one) => !worn.some((piece) => isFixed(piece) && isSamePlace(one, piece)));
    const others = (one: Piece) => worn.filter((piece) => !isSamePlace(one, piece));
    const matching = preferably(free, (one) => others(one).every((piece) => goTogether(one, piece)), 1);
    const chosen = matching.at(n % (matching.length || 1));
    if (chosen) worn = [chosen, ...others(chosen)];
  }
  return { ...outfit, pieces: worn };
}

/** What is worn in the cold, if an outfit has a place for it. */
const warm: Traits = {
  kind: ['coat', 'sweater', 'boots', 'trousers', 'jeans', 'dress/knitted', 'scarf', 'beanie', 'bag'],
};

/** What the user likes, without what doesn't fit the wish or was worn in outfits that they have seen. */
function tasteFor(world: World, user: User, { wish, seenLooks }: Talk): Wishes {
  const taste = wishesOf(world, user);
  const worn = looksOf(user).flatMap(({ look_id, items }) => (seenLooks.has(look_id) ? items : []));
  const against = (piece: Piece) =>
    taste.against(piece) +
    (worn.some((other) => isSame(piece, other)) ? 100 : 0) +
    (isInTone(piece, wish) && isForWeather(piece, wish) ? 0 : 100) +
    (wish.season === 'winter' && !has(piece, warm) ? 60 : 0);
  return { ...taste, against };
}

/** What the stylist has to say of a price limit: that it's kept, in part, or not at all. */
function textForPrice(outfits: readonly Outfit[], most: number): string {
  const sums = outfits.map(({ pieces }) => sumOf(pieces));
  const haveShoes = outfits.every(({ pieces }) => pieces.some(({ role }) => role === 'shoes'));
  const way = Math.min(...sums) > most ? 'too_dear' : haveShoes ? 'affordable' : 'without_shoes';
  return chat.wishes[way]
    .replace('{most}', `${most}`)
    .replace('{least}', `${Math.min(...sums)}`)
    .replace('{sums}', listed(sums.map((sum) => `$${sum}`)));
}

/** What outfits are made of, and what they have to keep to. */
interface Order {
  count: number;
  wish: Wish;
  /** What the user has chosen already. */
  given: readonly Piece[];
  things: readonly Piece[];
  /** Each outfit has one thing of each. */
  parts: readonly Piece[][];
  taste: Wishes;
  style?: number;
  most?: number;
}

function orderFor(world: World, user: User, pick: Pick, talk: Talk, count: number): Order {
  const { garment, garments = garment ? [garment] : [], wish, change } = talk;
  const isOwn = pick === 'wardrobe' || pick === 'wardrobe_with_item';
  const isAround = pick === 'item' || pick === 'wardrobe_with_item';
  const given = (isAround ? garments : change ? (talk.garments ?? []) : []).flatMap(
    (one) => ('image_id' in one ? ownPiece(one) : shopPiece(one)) ?? [],
  );
  const most = isOwn ? undefined : (talk.most ?? wish.most);
  const isCheap = !isOwn && !most && wish.isCheap;
  const all = isOwn ? wardrobeOf(user).flatMap((own) => ownPiece(own) ?? []) : shopPieces(user);
  const things = all.filter(
    (piece) => isWelcome(piece, wish) && (!isCheap || isInexpensive(catalogItem(piece.clothingItemId!)!)),
  );
  const taste = tasteFor(world, user, talk);
  const { season } = wish;
  if (season && given.every((piece) => isInSeason(piece, season))) taste.season = season;
  const style = given.every((piece) => isWornFor(lookStyleOf(wish), piece)) ? lookStyleOf(wish) : undefined;
  const parts = partsFor(user, talk, given, isOwn ? things : undefined);
  const main = mainOf(parts);
  if (main.length) taste.around = main;
  return { count, wish, given, things, parts, taste, style, most };
}

/** `worth`: how much a dollar counts against a thing. */
function compose(order: Order, worth = order.wish.isCheap ? 1 : 0.1): Outfit[] {
  const { count, wish, things, parts, taste, style, most } = order;
  const against = (one: Piece) => taste.against(one) + worth * sumOf([one]);
  const ofStyle = (lookStyleIds?: number[]) =>
    composeOutfits(most ? 4 * count : count, things, { ...taste, lookStyleIds, against });
  const usual = style ? ofStyle([style]) : [];
  // when the user refuses too much of what is usual, other outfits have to do
  const outfits = usual.length ? usual : ofStyle();
  return outfits.map((outfit, n) => rainproof(withParts(outfit, n, parts), things, wish));
}

function outfitsFor(order: Order): Outfit[] {
  const { count, wish, given, parts, style = 1, most } = order;
  if (areWhole(given)) {
    const chosen = { look_style_id: style, title: 'As chosen', pieces: inOrder(given) };
    return Array.from({ length: count }, (_, n) => withParts(chosen, n, parts));
  }
  if (!most) return compose(order);
  const isAsked = (piece: Piece) =>
    (wish.season === 'winter' && piece.role === 'outer') || parts.flat().some((one) => isSame(one, piece));
  return affordable(count, most, isAsked, (worth) => compose(order, worth));
}

/** Outfits with as little as possible from the shops, for a closet that has too little in it. */
function completed(user: User, { taste, ...order }: Order): Outfit[] {
  const against = (one: Piece) => taste.against(one) + (one.imageId ? 0 : 100);
  const sold = shopPieces(user).filter((piece) => isWelcome(piece, order.wish));
  return compose({ ...order, things: [...order.things, ...sold], taste: { ...taste, against } }, 0);
}

const haveShoes = (outfits: readonly Outfit[]) =>
  outfits.some(({ pieces }) => pieces.some(({ role }) => role === 'shoes'));

/** Outfits from a closet that has nothing made for the occasion. */
function nearestOwn(world: World, user: User, pick: Pick, talk: Talk, count: number): Outfit[] {
  const wish = inNeed(talk.wish);
  if (!wish) return [];
  const order = orderFor(world, user, pick, { ...talk, wish }, count);
  return outfitsFor({ ...order, things: order.things.filter((piece) => isInTone(piece, wish)) });
}

/** Outfits that the user hasn't seen yet, if there are any left: "two more" aren't the same two again. */
function newOutfits(user: User, order: Order, seenLooks: Talk['seenLooks'], isOwn: boolean): Outfit[] {
  const seen = looksOf(user).flatMap(({ look_id, items }) => (seenLooks.has(look_id) ? idsOf(items) : []));
  const outfits = outfitsFor(isOwn ? { ...order, count: order.count + seen.length } : order);
  return preferably(outfits, ({ pieces }) => !seen.includes(idsOf(pieces)), 1).slice(0, order.count);
}

/** Says in what the outfits from the shops differ from the wish. */
function textFor({ wish, given, parts, most }: Order, outfits: readonly Outfit[], talk: Talk, isUnchanged: boolean) {
  const areDear = !given.length && outfits.every(({ pieces }) => sumOf(pieces) > (most ?? Infinity));
  if (most && (talk.most || areDear)) return textForPrice(outfits, most);
  const isClosest = isUnchanged || (!parts.length && !isEmpty(wish.wanted));
  return isClosest ? chat.wishes.closest : undefined;
}

/** Makes new looks. They are still in the making when the answer comes. */
export function makeLooks(world: World, user: User, pick: Pick, talk: Talk, count: number): Dressed {
  const { change } = talk;
  const add = (outfits: Outfit[], basis: 'closet' | 'chat') =>
    addLooks(world, user, outfits, () => ({ kind: 'asked', origin: 'get_inspired', basis })).map(
      ({ look_id }) => look_id,
    );
  if (pick === 'shown') return { lookIds: add(outfitsOf(talk.garments ?? talk.shown, count), 'closet') };

  const order = orderFor(world, user, pick, talk, count);
  const isOwn = pick === 'wardrobe' || pick === 'wardrobe_with_item';
  const changed = change ? changeOutfits(user, count, { ...order, wishes: order.taste, change }) : [];
  const made = changed.length ? changed : newOutfits(user, order, talk.seenLooks, isOwn);
  const isLacking = !made.length || (isOwn && !haveShoes(made));
  const isOther = order.style !== undefined && made.every(({ look_style_id }) => look_style_id !== order.style);
  const nearest = isOwn && (isLacking || isOther) ? nearestOwn(world, user, pick, talk, count) : [];
  if (haveShoes(nearest)) return { lookIds: add(different(nearest), 'closet'), text: chat.wishes.nearest_own };

  const outfits = different(isLacking ? completed(user, order) : made);
  const areOwn = isOwn && outfits.some(({ pieces }) => pieces.some(({ imageId }) => imageId));
  const lookIds = add(outfits, areOwn ? 'closet' : 'chat');
  if (!lookIds.length) return { lookIds, text: chat.wishes.no_outfit };
  if (isOwn && isLacking) return { lookIds, text: chat.wishes[areOwn ? 'completed' : 'none_own'] };
  const isUnchanged = isLacking || (!changed.length && Boolean(change?.another.length));
  return { lookIds, text: textFor(order, outfits, talk, isUnchanged) };
}
