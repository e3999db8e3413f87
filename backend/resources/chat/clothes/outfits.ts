import { catalogItem } from '../../../content/catalog';
import chat from '../../../content/chat.json';
import { wardrobeOf } from '../../../items/closet';
import type { User } from '../../../users';
import type { World } from '../../../world';
import { addLooks, looksOf } from '../../looks/look';
import { composeOutfits, type Outfit, type Wishes } from '../../looks/outfits';
import { isSame, ownPiece, type Piece, shopPiece } from '../../looks/pieces';
import { shopPieces, wishesOf } from '../../looks/taste';
import { wardrobeLooks } from '../../looks/wardrobeLooks';
import { describe, has, isEmpty, isWelcome, lookStyleOf, type Wish } from '../wish/wish';
import { outfitsOf } from './capsule';
import { changeOutfits } from './changedOutfits';
import { isForWeather, isInexpensive, isWornFor } from './offers';
import { affordable, sumOf } from './outfitPrices';
import { type Pick, pickItems, type Talk } from './picks';
import { isInTone } from './tones';

/** The outfits that the stylist puts together for a talk. */

export interface Dressed {
  lookIds: number[];
  /** Replaces the usual text if the outfits aren't quite what was asked for. */
  text?: string;
}

/** The same outfit with a trench over it when it rains. */
function rainproof(outfit: Outfit, things: readonly Piece[], { isRainy }: Wish): Outfit {
  const trench = isRainy && things.find((piece) => has(piece, { kind: ['trench'] }));
  return trench ? { ...outfit, pieces: [...outfit.pieces.filter(({ role }) => role !== 'outer'), trench] } : outfit;
}

/** Looks from the user's own closet for no wish in particular: those that weren't shown yet, if any are left. */
function usualLooks(world: World, user: User, seenLooks: Talk['seenLooks']): number[] {
  const looks = [...wardrobeLooks(world, user, 'wardrobe_only'), ...wardrobeLooks(world, user, 'wardrobe')];
  const ids = looks.map(({ look_id }) => look_id);
  const others = ids.filter((id) => !seenLooks.has(id));
  return others.length ? others : ids;
}

/** The things that have what is wanted, for outfits around them. Undefined if nothing in particular is wanted. */
function thingsWanted(user: User, talk: Talk, own: readonly Piece[] | undefined, count: number): Piece[] | undefined {
  const { wanted } = talk.wish;
  if (isEmpty(wanted)) return undefined;
  if (own) return own.filter((piece) => has(piece, wanted));
  return pickItems(user, 'wish', talk, count)
    .map((id) => shopPiece(catalogItem(id)!))
    .filter((piece) => piece !== undefined);
}

/** What the user likes, without what doesn't fit the wish or was worn in outfits from their closet that they have seen. */
function tasteFor(world: World, user: User, { wish, seenLooks }: Talk, isOwn: boolean): Wishes {
  const taste = wishesOf(world, user);
  const worn = looksOf(user).flatMap(({ look_id, items }) => (isOwn && seenLooks.has(look_id) ? items : []));
  const against = (piece: Piece) =>
    taste.against(piece) +
    (worn.some((other) => isSame(piece, other)) ? 100 : 0) +
    (isInTone(piece, wish) && isForWeather(piece, wish) ? 0 : 100);
  return { ...taste, against };
}

/** What the stylist has to say of outfits that keep to the budget only in part, or not at all. */
function textForPrice(outfits: readonly Outfit[], most: number): string | undefined {
  const least = Math.min(...outfits.map(({ pieces }) => sumOf(pieces)));
  if (least > most) return chat.wishes.too_dear.replace('{most}', `${most}`).replace('{least}', `${least}`);
  const haveShoes = outfits.every(({ pieces }) => pieces.some(({ role }) => role === 'shoes'));
  return haveShoes ? undefined : chat.wishes.without_shoes.replace('{most}', `${most}`);
}

/** Makes new looks. They are still in the making when the answer comes. */
export function makeLooks(world: World, user: User, pick: Pick, talk: Talk, count: number): Dressed {
  const { garment, seenLooks, wish, change } = talk;
  const add = (outfits: Outfit[], basis: 'closet' | 'chat') =>
    addLooks(world, user, outfits, () => ({ kind: 'asked', origin: 'get_inspired', basis })).map(
      ({ look_id }) => look_id,
    );
  if (pick === 'shown') return { lookIds: add(outfitsOf(talk.shown, count), 'closet') };

  const isOwn = pick === 'wardrobe' || pick === 'wardrobe_with_item';
  const isAround = pick === 'item' || pick === 'wardrobe_with_item';
  const center = isAround && garment && ('image_id' in garment ? ownPiece(garment) : shopPiece(garment));
  if (isOwn && !center && !change && describe(wish, 'outfits') === 'outfits')
    return { lookIds: usualLooks(world, user, seenLooks).slice(0, count) };

  const most = isOwn ? undefined : wish.most;
  const isCheap = !isOwn && !most && wish.isCheap;
  const sold = shopPieces(user).filter((piece) => isWelcome(piece, wish));
  const things = isOwn
    ? wardrobeOf(user)
        .flatMap((own) => ownPiece(own) ?? [])
        .filter((piece) => isWelcome(piece, wish))
    : sold.filter((piece) => !isCheap || isInexpensive(catalogItem(piece.clothingItemId!)!));

  const taste = tasteFor(world, user, talk, isOwn);
  if (!center && wish.season) taste.season = wish.season;
  const style = center ? undefined : lookStyleOf(wish);
  const wanted = center ? [center] : thingsWanted(user, talk, isOwn ? things : undefined, count);
  const forRain = things.filter((one) => wish.isRainy && has(one, { kind: ['trench'] }) && isWornFor(style, one));
  const around = [wanted, forRain].find((some) => some?.length);

  // when the user refuses too much of what is usual, other outfits have to do
  const styles = [style ? [style] : undefined, [3, 2], undefined];
  /** `worth`: how much a dollar counts against a thing. */
  const compose = (from: readonly Piece[], worth = isCheap ? 1 : 0.1, malus = (_: Piece) => 0) =>
    styles
      .map((lookStyleIds) => {
        const against = (one: Piece) => taste.against(one) + worth * sumOf([one]) + malus(one);
        return composeOutfits(most ? 4 * count : count, from, { ...taste, around, lookStyleIds, against });
      })
      .find(({ length }) => length) ?? [];
  const changed = change ? changeOutfits(user, count, things, taste, talk) : [];
  const made = most ? () => affordable(count, wish, (worth) => compose(things, worth)) : () => compose(things);
  const found = changed.length ? changed : made();
  const hasShoes = found.some(({ pieces }) => pieces.some(({ role }) => role === 'shoes'));
  const asked = isOwn && !hasShoes ? [] : found;
  // a closet with too little in it is completed from the shops
  const added = (one: Piece) => (one.imageId ? 0 : 100);
  const more = isOwn ? [...things, ...sold] : shopPieces(user);
  const outfits = (asked.length ? asked : compose(more, 0, added)).map((outfit) => rainproof(outfit, things, wish));

  const lookIds = add(outfits, isOwn ? 'closet' : 'chat');
  if (!lookIds.length) return { lookIds, text: chat.wishes.no_outfit };
  if (isOwn && !asked.length) {
    const isAnyOwn = outfits.some(({ pieces }) => pieces.some(({ imageId }) => imageId));
    return { lookIds, text: chat.wishes[isAnyOwn ? 'completed' : 'none_own'] };
  }
  const isClosest = wanted?.length === 0 || !asked.length;
  return { lookIds, text: (most && textForPrice(outfits, most)) || (isClosest ? chat.wishes.closest : undefined) };
}
