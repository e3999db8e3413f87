import type { CatalogItem } from '../content/catalog';
import { priceTiersOf } from '../reference/partners';
import type { Profile } from '../users';

/** Whether an item passes the user's own filters: price, age, size, and what they never wear. */
export const fitsWishes = (
  { priceTier, partner, plusSize, subcategory }: CatalogItem,
  { price_tier_group_id: group, age_group_id: age, plus_size, excluded_subcategory_ids: excluded }: Profile['filters'],
) =>
  (!group || priceTiersOf[group].includes(priceTier)) &&
  (!age || partner.serves.age_group_ids.includes(age)) &&
  (!plus_size || plusSize) &&
  !excluded.includes(subcategory.clothing_subcategory_id);
