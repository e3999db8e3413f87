import { catalogItem, type Role } from '../../../content/catalog';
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
import { wardrobeLooks } from '../../looks/wardrobeLooks';
import { nameOf } from '../script';
import { describe, has, isEmpty, isWelcome, lookStyleOf, type Wish } from '../wish/wish';
import { outfitsOf } from './capsule';
import { isForWeather, isInexpensive, isWornFor, preferably } from './offers';
import { type Pick, pickItems, type Talk } from './picks';
import { isInTone } from './tones';

/** The outfits that the stylist puts together for a talk. */

export interface Dressed {
  lookIds: number[];
  /** Replaces the usual text if the outfits aren't quite what was asked for. */
  text?: string;
}

/** The price of an outfit: what its things from the shops cost together. */
export const sumOf = (pieces: readonly Piece[]) =>
  pieces.reduce((sum, { clothingItemId = 0 }) => sum + (catalogItem(clothingItemId)?.price ?? 0), 0);

const idsOf = (pieces: readonly Piece[]) => `${pieces.map(({ clothingItemId, imageId }) => clothingItemId ?? imageId)}`;

const different = (outfits: readonly Outfit[]) => [
  ...new Map(outfits.map((outfit) => [idsOf(outfit.pieces), outfit])).values(),
];

/** What an outfit can do without, in this order. */
const extras: Role[] = ['small', 'bag', 'outer'];

/** Outfits within the price limit, if need be without shoes, or else the cheapest ones. */
function affordable(count: number, { most = 0, wanted }: Wish, compose: (worth: number) => Outfit[]): Outfit[] {
  const isAsked = (piece: Piece) => !isEmpty(wanted) && has(piece, wanted);
  const trim = ({ pieces, ...outfit }: Outfit, roles: Role[]): Outfit => ({
    ...outfit,
    pieces: roles.reduce(
      (left, role) => (sumOf(left) > most ? left.filter((piece) => piece.role !== role || isAsked(piece)) : left),
      pieces,
    ),
  });
  const tries = [0, 2, 10, 100].flatMap(compose); // those that suit best come first
  const trimmed = [extras, [...extras, 'shoes' as const]].map((roles) =>
    different(tries.map((outfit) => trim(outfit, roles))),
  );
  const found = trimmed
    .map((outfits) => outfits.filter(({ pieces }) => sumOf(pieces) <= most))
    .find(({ length }) => length);
  return (found ?? trimmed[1].sort((a, b) => sumOf(a.pieces) - sumOf(b.pieces))).slice(0, count);
}

/** The same outfits as before, changed only where the wish asks for it. Empty if that can't be done. */
function changeOutfits(user: User, count: number, things: readonly Piece[], wishes: Wishes, talk: Talk): Outfit[] {
  const { wish, change } = talk;
  const looks = looksOf(user).filter(({ look_id }) => change?.lookIds.includes(look_id));
  const asked = isEmpty(wish.wanted) ? [] : things.filter((piece) => has(piece, wish.wanted));
  const rolesAsked = [...new Set(asked.map(({ role }) => role))];
  const isRight = (piece: Piece) =>
    isWelcome(piece, wish) && (!rolesAsked.includes(piece.role) || has(piece, wish.wanted));

  function rolesFor(worn: Role[]): Role[] {
    const roles = [...new Set([...worn, ...rolesAsked])];
    if (rolesAsked.includes('dress')) return roles.filter((role) => role !== 'top' && role !== 'bottom');
    const isApart = rolesAsked.includes('top') || rolesAsked.includes('bottom');
    return isApart && roles.includes('dress')
      ? [...new Set<Role>(['top', 'bottom', ...roles])].filter((role) => role !== 'dress')
      : roles;
  }

  const changed = Array.from({ length: looks.length && count }, (_, n) => {
    const { items, look_style_id, title } = looks[n % looks.length];
    const worn = items.map(({ look_clothing_item_id, ...piece }): Piece => piece);
    const roles = rolesFor(worn.map(({ role }) => role));
    const isKept = (piece: Piece) => isRight(piece) && !(change?.another && has(piece, change.another));
    const pieces = worn.filter((piece) => roles.includes(piece.role) && isKept(piece));
    for (const role of roles.filter((role) => !pieces.some((piece) => piece.role === role))) {
      const options = things.filter(
        (piece) =>
          piece.role === role &&
          isRight(piece) &&
          !worn.some(({ cut, color }) => piece.cut === cut && piece.color === color) &&
          isInSeason(piece, wishes.season),
      );
      const usual = preferably(options, (piece) => isWornFor(look_style_id, piece), 1);
      const matching = preferably(usual, (piece) => pieces.every((other) => goTogether(piece, other)), 1);
      const cost = (piece: Piece) => wishes.against(piece) + (wish.most ? sumOf([piece]) : 0);
      const best = [...matching].sort((a, b) => cost(a) - cost(b));
      if (best.length) pieces.push(best[n % Math.min(best.length, count)]);
      else if (!extras.includes(role)) return undefined;
    }
    const inOrder = roles.flatMap((role) => pieces.filter((piece) => piece.role === role));
    const news = pieces.filter((piece) => !worn.some((other) => isSame(piece, other)));
    // the same outfit with other shoes is known by its shoes
    const isKnownByOne = looks.length === 1 && news.length === 1;
    return { look_style_id, title: isKnownByOne ? `With ${nameOf(news[0])}` : title, pieces: inOrder };
  }).filter((outfit) => outfit !== undefined);

  const seen = looks.map(({ items }) => idsOf(items));
  // who points at one wants to see that one, even if it's right already
  if (looks.length > 1 && changed.every(({ pieces }) => seen.includes(idsOf(pieces)))) return [];
  return different(changed);
}

/** The same outfit with a trench over it when it rains. */
function rainproof(outfit: Outfit, things: readonly Piece[], { isRainy }: Wish): Outfit {
  const trench = isRainy && things.find((piece) => has(piece, { kind: ['trench'] }));
  return trench ? { ...outfit, pieces: [...outfit.pieces.filter(({ role }) => role !== 'outer'), trench] } : outfit;
}

/** New looks: they are still being made when the answer comes. */
export function makeLooks(world: World, user: User, pick: Pick, talk: Talk, count: number): Dressed {
  const { garment, seenLooks, wish, change } = talk;
  if (pick === 'shown') {
    const outfits = outfitsOf(talk.shown, count);
    const looks = addLooks(world, user, outfits, () => ({ kind: 'asked', origin: 'get_inspired', basis: 'closet' }));
    return { lookIds: looks.map(({ look_id }) => look_id) };
  }
  const isOwn = pick === 'wardrobe' || pick === 'wardrobe_with_item';
  const isAround = pick === 'item' || pick === 'wardrobe_with_item';
  const piece = isAround && garment && ('image_id' in garment ? ownPiece(garment) : shopPiece(garment));
  if (isOwn && !piece && !change && describe(wish, 'outfits') === 'outfits') {
    const looks = [...wardrobeLooks(world, user, 'wardrobe_only'), ...wardrobeLooks(world, user, 'wardrobe')];
    const ids = looks.map(({ look_id }) => look_id);
    const others = ids.filter((id) => !seenLooks.has(id));
    return { lookIds: (others.length ? others : ids).slice(0, count) };
  }
  const own = wardrobeOf(user).map(ownPiece);
  const all = isOwn ? own.filter((piece) => piece !== undefined) : shopPieces(user);
  const most = isOwn ? undefined : wish.most;
  const isCheap = !isOwn && !most && wish.isCheap;
  const things = all.filter(
    (piece) => isWelcome(piece, wish) && (!isCheap || isInexpensive(catalogItem(piece.clothingItemId!)!)),
  );
  const wishes = wishesOf(world, user);
  const worn = looksOf(user).flatMap(({ look_id, items }) => (isOwn && seenLooks.has(look_id) ? items : []));
  const { against: usual } = wishes;
  wishes.against = (one) =>
    usual(one) +
    (worn.some((other) => isSame(one, other)) ? 100 : 0) +
    (isInTone(one, wish) && isForWeather(one, wish) ? 0 : 100);
  if (piece) wishes.around = [piece];
  else {
    wishes.season = wish.season ?? wishes.season;
    if (isOwn) wishes.around = things.filter((one) => has(one, wish.wanted));
    else if (!isEmpty(wish.wanted))
      wishes.around = pickItems(user, 'wish', talk, count)
        .map((id) => shopPiece(catalogItem(id)!))
        .filter((found) => found !== undefined);
  }
  const isLacking = wishes.around?.length === 0;
  if (isLacking || (isOwn && !piece && isEmpty(wish.wanted))) wishes.around = undefined;

  const style = piece ? undefined : lookStyleOf(wish);
  const forRain = things.filter((one) => wish.isRainy && has(one, { kind: ['trench'] }) && isWornFor(style, one));
  if (!wishes.around && forRain.length) wishes.around = forRain;
  // when they refuse too much of what is usual, other outfits have to do
  const styles = [style ? [style] : undefined, [3, 2], undefined];
  /** `worth`: how much a dollar counts against a thing. */
  const composeFrom = (from: readonly Piece[], worth = isCheap ? 1 : 0.1, malus = (_: Piece) => 0) =>
    styles
      .map((lookStyleIds) => {
        const against = (one: Piece) => wishes.against(one) + worth * sumOf([one]) + malus(one);
        return composeOutfits(most ? 4 * count : count, from, { ...wishes, lookStyleIds, against });
      })
      .find(({ length }) => length) ?? [];
  const compose = (from: readonly Piece[]) =>
    most ? affordable(count, wish, (worth) => composeFrom(from, worth)) : composeFrom(from);
  const changed = change ? changeOutfits(user, count, things, wishes, talk) : [];
  const found = changed.length ? changed : compose(things);
  const hasShoes = found.some(({ pieces }) => pieces.some(({ role }) => role === 'shoes'));
  const asked = isOwn && !hasShoes ? [] : found;
  // who has little in the closet gets the rest from the shops
  const added = (one: Piece) => (one.imageId ? 0 : 100);
  const more = isOwn ? [...things, ...shopPieces(user).filter((one) => isWelcome(one, wish))] : all;
  const outfits = (asked.length ? asked : composeFrom(more, 0, added)).map((outfit) => rainproof(outfit, things, wish));
  const lookIds = addLooks(world, user, outfits, () => ({
    kind: 'asked',
    origin: 'get_inspired',
    basis: isOwn ? 'closet' : 'chat',
  })).map(({ look_id }) => look_id);

  const least = Math.min(...outfits.map(({ pieces }) => sumOf(pieces)));
  if (!lookIds.length) return { lookIds, text: chat.wishes.no_outfit };
  if (most && least > most)
    return { lookIds, text: chat.wishes.too_dear.replace('{most}', `${most}`).replace('{least}', `${least}`) };
  if (isOwn && !asked.length) {
    const isAnyOwn = outfits.some(({ pieces }) => pieces.some(({ imageId }) => imageId));
    return { lookIds, text: chat.wishes[isAnyOwn ? 'completed' : 'none_own'] };
  }
  if (most && outfits.some(({ pieces }) => !pieces.some(({ role }) => role === 'shoes')))
    return { lookIds, text: chat.wishes.without_shoes.replace('{most}', `${most}`) };
  return { lookIds, text: isLacking || !asked.length ? chat.wishes.closest : undefined };
}
