import shops from '../content/shops.json';
import { pictureAddress } from '../pictures/pictures';
import type { Profile } from '../users';

type Shop = (typeof shops.partners)[number];

const partnerOf = ({ serves: _, static_resource, ...partner }: Shop) => ({
  ...partner,
  ...(static_resource && { static_resource: static_resource.map(({ uri }) => ({ uri: pictureAddress(uri) })) }),
});

export const partners = shops.partners.map(partnerOf);

/** The price tiers behind each price tier group. */
export const priceTiersOf: Record<number, readonly number[]> = { 1: [0, 1], 2: [0, 1, 2], 3: [1, 2], 4: [1, 2, 3] };

/** The shops that have something for a user with these filters: price, age and size. */
export function partnersFor(filters?: Profile['filters']) {
  const { price_tier_group_id: group, age_group_id: age, plus_size: plusSize } = filters ?? {};
  const tiers = group ? priceTiersOf[group] : undefined;
  return shops.partners
    .filter(
      ({ is_visible, serves }) =>
        is_visible &&
        (!tiers || serves.price_tiers.some((tier) => tiers.includes(tier))) &&
        (!age || serves.age_group_ids.includes(age)) &&
        (!plusSize || serves.plus_size),
    )
    .map(partnerOf);
}
