import { type CatalogItem, catalogItem, catalogItems, colorValue, roleOf } from '../../content/catalog';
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
import { fulfillment, readWish } from './wish';

/** What the stylist finds for a user: by their style, their words, or a garment of theirs. */

export type Pick = 'style' | 'wish' | 'item' | 'similar' | 'better' | 'wardrobe';

export interface Talk {
  /** What the user last asked for. */
  wish: string;
  /** The garment they last showed. */
  garment?: OwnGarment;
  /** Items that they have seen in this chat, alone or in outfits. */
  seen: ReadonlySet<number>;
}

const shuffled = (id: number) => ((id * 2654435761) % 2 ** 32) / 2 ** 32;

/** At most so many of a kind, so that a row isn't all skirts. */
function mixed(items: CatalogItem[], ofAKind: number) {
  const counts: Record<number, number> = {};
  return items.filter(
    ({ subcategory: { clothing_subcategory_id: id } }) => (counts[id] = (counts[id] ?? 0) + 1) <= ofAKind,
  );
}

export function pickItems({ profile }: User, pick: Pick, { wish, garment, seen }: Talk, count: number): number[] {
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

  if (garment && pick === 'item')
    return first(
      mixed(
        best(
          offered.filter((item) => suits(item) && goTogether(garment, item)),
          () => 0,
        ),
        2,
      ),
    );
  if (garment && (pick === 'similar' || pick === 'better')) {
    const sameKind = offered.filter((item) => item.subcategory.clothing_subcategory_id === garment.subcategoryId);
    const nearness = (item: CatalogItem) =>
      (item.cut === garment.cut ? 1 : 0) - 4 * colorDistance(colorValue(item.color), colorValue(garment.color));
    return first(best(pick === 'better' ? sameKind.filter(suits) : sameKind, nearness));
  }
  const asked = readWish(wish);
  const named = pick === 'wish' ? offered.filter((item) => fulfillment(asked, item) > 0) : [];
  // what was asked for comes first, then what suits
  if (named.length) return first(best(named, (item) => 2 * fulfillment(asked, item) + (suits(item) ? 1 : 0)));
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
export function makeLooks(
  world: World,
  user: User,
  pick: Pick,
  { wish, garment, seen }: Talk,
  count: number,
): number[] {
  if (pick === 'wardrobe')
    return wardrobeLooks(world, user, 'wardrobe')
      .slice(0, count)
      .map(({ look_id }) => look_id);

  const things = shopPieces(user);
  const wishes: Wishes = wishesOf(world, user);
  const piece = pick === 'item' && garment && ownPiece(garment);
  if (piece) wishes.around = [piece];
  else {
    const asked = readWish(wish);
    wishes.lookStyleIds = asked.lookStyleIds;
    wishes.season = asked.season ?? wishes.season;
    const around = pickItems(user, 'wish', { wish, seen }, count)
      .map((id) => catalogItem(id)!)
      .filter((item) => fulfillment(asked, item) >= 3)
      .map(shopPiece)
      .filter((found) => found !== undefined);
    if (around.length) wishes.around = around;
    else if (asked.colors.length) wishes.palette = asked.colors;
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
