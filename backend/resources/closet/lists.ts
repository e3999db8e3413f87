import type { Context } from 'hono';
import { catalogItem, groupTypeOf } from '../../content/catalog';
import { queryList } from '../../general/lists';
import { closetOf, type OwnGarment, wardrobeOf } from '../../items/closet';
import { goTogether } from '../../items/matching';
import { userItemOf } from '../../items/shot';
import type { Env } from '../../resource';
import type { User } from '../../users';

export const newestFirst = (garments: OwnGarment[]) => garments.toReversed();

/** The garments of a user that the query asks for, newest first. */
export function garmentsFor(c: Context<Env>): OwnGarment[] {
  const { user } = c.var;
  const { is_liked, item_origin, ml_category, matching_user_clothing_item_id, matching_clothing_item_id } =
    c.req.query();
  const own = closetOf(user).find(({ image_id }) => String(image_id) === matching_user_clothing_item_id);
  const model = own ?? catalogItem(Number(matching_clothing_item_id));
  const isAsked = matching_user_clothing_item_id || matching_clothing_item_id;

  const has = (name: string, valueOf: (garment: OwnGarment) => unknown) => {
    const wanted = queryList(c, name);
    return (garment: OwnGarment) => !wanted.length || wanted.includes(String(valueOf(garment)));
  };
  const tests = [
    has('ml_category_group_id', ({ groupId }) => groupId),
    has('ml_category_group_type_id', groupTypeOf),
    has('creation_flows', ({ flow }) => flow),
    // not `has`, as a category's name may contain commas
    (garment: OwnGarment) => !ml_category || userItemOf(garment).ml_category === ml_category,
    (garment: OwnGarment) => !is_liked || garment.isKept === (is_liked === 'true'),
    // "photo" means everything that doesn't come from a shop, whatever its origin is called
    (garment: OwnGarment) =>
      !item_origin || (item_origin === 'photo' ? !garment.shopItemId : garment.info.item_origin === item_origin),
    (garment: OwnGarment) => !isAsked || (model !== undefined && goTogether(garment, model)),
  ];
  const fitting = newestFirst(closetOf(user).filter((garment) => tests.every((test) => test(garment))));
  return own && c.req.query('include_matching_item') === 'true' ? [own, ...fitting] : fitting;
}

const shownInCollection = 10;

/** A garment with those that go with it. */
export function collectionOf(user: User, garment: OwnGarment) {
  const matching = newestFirst(wardrobeOf(user)).filter((other) => goTogether(other, garment));
  return {
    item: userItemOf(garment),
    matching_items: matching.slice(0, shownInCollection).map(userItemOf),
    matching_count: matching.length,
  };
}
