import { catalogItem, groupTypeOf } from '../../content/catalog';
import { shopItemFor } from '../../items/shopItem';
import { outfitPicture } from '../../pictures/outfitPicture';
import type { User } from '../../users';
import type { World } from '../../world';
import { type Look, stateOf } from './look';
import { type Piece, replacementsFor, thingOf } from './pieces';

function shopItem(user: User, { clothingItemId = 0 }: Piece) {
  const item = catalogItem(clothingItemId);
  return item && shopItemFor(user, item);
}

/** A look in the form that replies have. Until it is ready, it has no picture. */
export function lookRecord(world: World, user: User, look: Look) {
  const { look_id, origin, title, look_style_id, time_created, mode, items } = look;
  const state = stateOf(look, world);
  const { preview, coordinates } = outfitPicture(look_id, items.map(thingOf));
  return {
    look_id,
    title,
    author_id: user.profile.user_id,
    look_style_id,
    time_created,
    origin,
    generate_context: { state, mode },
    preview: state === 'SUCCESS' ? preview : { slices_info: [] },
    items: items.map((item, n) => ({
      look_clothing_item_id: item.look_clothing_item_id,
      clothing_item: shopItem(user, item),
      coordinates: coordinates[n],
      replacement_subcategory_ids: replacementsFor(item),
      replacement_ml_category_group_type_id: groupTypeOf(item),
    })),
  };
}
