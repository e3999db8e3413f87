import { type CatalogItem, catalogItem, catalogItems, colorValue, roleOf } from '../../content/catalog';
import { colorTypes } from '../../content/colorTypes';
import { closetOf, type OwnGarment, wardrobeOf } from '../../items/closet';
import { goTogether } from '../../items/matching';
import { colorDistance, scoreOf, speakFor } from '../../items/score';
import { fitsWishes } from '../../items/wishes';
import type { User } from '../../users';
import type { World } from '../../world';
import { addLooks } from '../looks/look';
import { composeOutfits, type Wishes } from '../looks/outfits';
import { ownPiece, shopPiece } from '../looks/pieces';
import { shopPieces, wishesOf } from '../looks/taste';
import { wardrobeLooks } from '../looks/wardrobeLooks';
import { fulfillment, inTone, readWish, readWishes, type Wish } from './wish';

/** What the stylist finds for a user: by their style, their words, or a garment of theirs. */

export type Pick = 'style' | 'wish' | 'item' | 'similar' | 'better' | 'wardrobe';

export interface Talk {
  /** What the user asked for, and before that as long as it was about the same: the newest first. */
  wish: readonly string[];
  /** What they have typed just now. */
  said?: string;
  /** The garment they last showed. */
  garment?: OwnGarment;
  /** Items that they have seen in this chat, alone or in outfits. */
  seen: ReadonlySet<number>;
  seenLooks: ReadonlySet<number>;
}

/** What somebody wants. "Brighter" means the brightest of the colors they named, or else of their own. */
function wishOf({ profile }: User, { wish }: Talk): Wish {
  const read = readWishes(wish);
  const colors = read.colors ?? colorTypes.find(({ id }) => id === profile.color_type_id)?.palette;
  return read.tone && colors ? { ...read, colors: inTone(colors, read.tone, 3) } : read;
}

const isUnwanted = ({ without }: Wish, item: CatalogItem) => without !== undefined && fulfillment(without, item) > 0;

const shuffled = (id: number) => ((id * 2654435761) % 2 ** 32) / 2 ** 32;

/** At most so many of a kind, so that a row isn't all skirts. */
function mixed(items: CatalogItem[], ofAKind: number) {
  const counts: Record<number, number> = {};
  return items.filter(
    ({ subcategory: { clothing_subcategory_id: id } }) => (counts[id] = (counts[id] ?? 0) + 1) <= ofAKind,
  );
}

export function pickItems(user: User, pick: Pick, talk: Talk, count: number): number[] {
  const { profile } = user;
  const { garment, seen } = talk;
  const offered = catalogItems.filter(
    (item) => item.gender === profile.gender && !seen.has(item.id) && fitsWishes(item, profile.filters),
  );
  const suits = (item: CatalogItem) => speakFor(scoreOf(item, profile));
  const best = (items: CatalogItem[], worth: (item: CatalogItem) => number) =>
    items
      .map((item) => ({ item, worth: worth(item) + scoreOf(item, profile).score / 100 + shuffled(item.id) / 4 }))
      .sort((a, b) => b.worth - a.worth)
      .map(({ item }) => item);
  const first = (items: CatalogItem[]) => items.slice(0, count).map(({ id }) => id);

  if (garment && pick === 'item') {
    const company = best(
      offered.filter((item) => suits(item) && goTogether(garment, item)),
      () => 0,
    );
    const { things } = readWish(talk.said ?? '');
    const named = company.filter((item) => fulfillment({ things }, item) > 0);
    return first(named.length ? named : mixed(company, 2));
  }
  if (garment && (pick === 'similar' || pick === 'better')) {
    const sameKind = offered.filter((item) => item.subcategory.clothing_subcategory_id === garment.subcategoryId);
    const nearness = (item: CatalogItem) =>
      (item.cut === garment.cut ? 1 : 0) - 4 * colorDistance(colorValue(item.color), colorValue(garment.color));
    return first(best(pick === 'better' ? sameKind.filter(suits) : sameKind, nearness));
  }
  const asked = wishOf(user, talk);
  const isNamed = (item: CatalogItem) =>
    fulfillment(asked, item) > 0 && !isUnwanted(asked, item) && Boolean(asked.things || item.role);
  const named = pick === 'wish' ? offered.filter(isNamed) : [];
  // what was asked for comes first, then what suits
  const worth = (item: CatalogItem) =>
    2 * fulfillment(asked, item) + (suits(item) ? 1 : 0) - (asked.isCheap ? item.priceTier : 0);
  if (named.length) return first(best(named, worth));
  return first(
    mixed(
      best(
        offered.filter((item) => item.role && suits(item)),
        () => 0,
      ),
      2,
    ),
  );
}

/** New looks: they are still being made when the answer comes. */
export function makeLooks(world: World, user: User, pick: Pick, talk: Talk, count: number): number[] {
  const { garment, seenLooks } = talk;
  if (pick === 'wardrobe') {
    const looks = [...wardrobeLooks(world, user, 'wardrobe_only'), ...wardrobeLooks(world, user, 'wardrobe')];
    const ids = looks.map(({ look_id }) => look_id);
    const others = ids.filter((id) => !seenLooks.has(id));
    return (others.length ? others : ids).slice(0, count);
  }
  const asked = wishOf(user, talk);
  const isWanted = ({ clothingItemId = 0 }) => {
    const item = catalogItem(clothingItemId)!;
    return !isUnwanted(asked, item) && !(asked.isCheap && item.priceTier > 1);
  };
  const things = shopPieces(user).filter(isWanted);
  const wishes: Wishes = wishesOf(world, user);
  const piece = pick === 'item' && garment && ownPiece(garment);
  if (piece) wishes.around = [piece];
  else {
    wishes.lookStyleIds = asked.lookStyleIds;
    wishes.season = asked.season ?? wishes.season;
    const around = pickItems(user, 'wish', talk, count)
      .map((id) => catalogItem(id)!)
      .filter((item) => fulfillment(asked, item) >= 3)
      .map(shopPiece)
      .filter((found) => found !== undefined);
    if (around.length) wishes.around = around;
    else if (asked.colors) wishes.palette = asked.colors;
  }
  const looks = addLooks(world, user, composeOutfits(count, things, wishes), () => ({
    kind: 'asked',
    origin: 'get_inspired',
    basis: 'chat',
  }));
  return looks.map(({ look_id }) => look_id);
}

/** The newest garment and what goes with it, from head to toe; without company, the newest ones. */
export function pickOwn(user: User, count: number): number[] {
  const own = wardrobeOf(user).toReversed();
  const [newest] = own;
  const company = own.filter((garment) => goTogether(newest, garment));
  const isFirstOfItsPlace = (garment: OwnGarment) =>
    company.find((other) => roleOf(other) === roleOf(garment)) === garment;
  const set = [newest, ...company.filter(isFirstOfItsPlace)];
  return (company.length ? set : own).slice(0, count).map(({ image_id }) => image_id);
}

export const garmentWith = (user: User, imageId?: number) =>
  closetOf(user).find(({ image_id }) => image_id === imageId);
