import { type CatalogItem } from '../content/catalog';
import { currencyOf, inCurrency } from '../content/prices';
import { shopPage } from '../outside/shops';
import { garmentPicture } from '../pictures/pictures';
import type { ClothingItem } from '../records';
import { likesOf } from '../resources/likes';
import type { User } from '../users';
import { wardrobeOf } from './closet';
import { goTogether } from './matching';
import { verdictFor } from './score';

/** The address of the item's page. So that the app meets both, item 1004 has none, and 1008 has it in another field. */
function pageOf(item: CatalogItem): Pick<ClothingItem, 'partner_side_url' | 'partner_side_info'> {
  const url = shopPage(item);
  if (item.id === 1004) return { partner_side_url: null };
  return item.id === 1008 ? { partner_side_url: null, partner_side_info: { url } } : { partner_side_url: url };
}

/** An item of a shop as one user sees it. */
export function shopItemFor(user: User, item: CatalogItem): ClothingItem {
  const { id, subcategory, price, oldPrice } = item;
  const currency = currencyOf(item);
  const own = wardrobeOf(user).find(({ shopItemId }) => shopItemId === id);
  return {
    clothing_item_id: id,
    title: item.title,
    description: item.description,
    brand: { brand_id: item.brand.brand_id, title: item.brand.title },
    images: [garmentPicture(item)],
    clothing_category_id: subcategory.clothing_category_id,
    clothing_subcategory_id: subcategory.clothing_subcategory_id,
    ml_category: subcategory.name,
    price,
    local_price: inCurrency(price, currency),
    local_price_currency_id: currency,
    ...(oldPrice && { old_price: oldPrice, local_old_price: inCurrency(oldPrice, currency) }),
    is_liked: likesOf(user).clothingItems.includes(id),
    in_wardrobe: own !== undefined,
    ...(own && { shot_id: own.image_id }),
    is_in_trend: item.isInTrend,
    look_gen_available: item.lookGenAvailable,
    partner_id: item.partner.partner_id,
    ...pageOf(item),
  };
}

/** How many garments in the user's wardrobe go with the item. */
export const matchesInWardrobe = (user: User, item: CatalogItem) =>
  wardrobeOf(user).filter((own) => goTogether(own, item)).length;

/** The same, plus what only its own page shows: how well it suits the user, and what they have to wear with it. */
export const wholeShopItemFor = (user: User, item: CatalogItem) => ({
  ...shopItemFor(user, item),
  compatibility: { score_compatibility_v2: verdictFor(user, item) },
  compatible_wardrobe_items: matchesInWardrobe(user, item),
});
