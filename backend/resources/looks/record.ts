import { catalogItem, groupTypeOf } from '../../content/catalog';
import { outfitName } from '../../pictures/names';
import { withHeight } from '../../pictures/pictures';
import { shopItemFor } from '../../items/shopItem';
import type { User } from '../../users';
import type { World } from '../../world';
import { type Look, stateOf } from './look';
import { type Piece, replacementsFor, thingOf } from './pieces';

function shopItem(user: User, { clothingItemId = 0 }: Piece) {
  const item = catalogItem(clothingItemId);
  return item && shopItemFor(user, item);
}

/** A look as replies have it. There is nothing to see before it's ready. */
export function lookRecord(world: World, user: User, look: Look) {
  const { look_id, origin, title, look_style_id, time_created, mode, items } = look;
  const state = stateOf(look, world);
  return {
    look_id,
    title,
    author_id: user.profile.user_id,
    look_style_id,
    time_created,
    origin,
    generate_context: { state, mode },
    preview: state === 'SUCCESS' ? withHeight(outfitName(look_id, items.map(thingOf)), 1) : { slices_info: [] },
    items: items.map((item) => ({
      look_clothing_item_id: item.look_clothing_item_id,
      clothing_item: shopItem(user, item),
      coordinates: item.coordinates,
      replacement_subcategory_ids: replacementsFor(item),
      replacement_ml_category_group_type_id: groupTypeOf(item),
    })),
  };
}
