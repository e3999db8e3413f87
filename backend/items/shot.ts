import { catalogItem, groupTypeOf, roleOf, subcategoryWith } from '../content/catalog';
import type { Score, Shot, UserItem } from '../records';
import type { User } from '../users';
import type { World } from '../world';
import { type OwnGarment, wardrobeOf } from './closet';
import { goTogether } from './matching';
import { verdictFor } from './score';
import { shopItemFor } from './shopItem';

/** A user's garment in the form that replies have. */
export const userItemOf = (garment: OwnGarment): UserItem => ({
  ...garment.picture,
  image_id: garment.image_id,
  is_liked: garment.isKept,
  ml_category: subcategoryWith(garment.subcategoryId)?.subcategory.name ?? '',
  ml_category_group_id: garment.groupId,
  ml_category_group_type_id: groupTypeOf(garment),
  clothing_subcategory_id: garment.subcategoryId,
  look_gen_available: roleOf(garment) !== undefined,
  time_created: garment.time_created,
  classification_context: garment.verdict?.problem
    ? { state: 'FAILED', error_message_localized: garment.verdict.problem }
    : { state: 'SUCCESS' },
  additional_info: garment.info,
});

/** The garment's score for this user. `match` is missing until the verdict is ready. */
function scoreNow({ clock }: World, user: User, garment: OwnGarment): Score | undefined {
  const verdict = verdictFor(user, garment);
  if (!verdict) return undefined;
  const { match, ...score } = verdict;
  const { reads = 0, ...staged } = garment.verdict ?? {};
  if (reads) garment.verdict = { ...staged, reads: reads - 1 };
  const isKnown = !reads && clock.now() >= garment.judged;
  return { ...score, score: staged.score ?? score.score, ...(isKnown && { match: staged.match ?? match }) };
}

/** A garment, and how well it suits its owner. */
export function shotOf(world: World, user: User, garment: OwnGarment): Shot {
  const item = catalogItem(garment.shopItemId ?? 0);
  return {
    image_id: garment.image_id,
    item: userItemOf(garment),
    ...(item && { clothing_item: shopItemFor(user, item) }),
    compatibility: { score_compatibility_v2: scoreNow(world, user, garment) },
    compatible_wardrobe_count: wardrobeOf(user).filter((own) => goTogether(own, garment)).length,
  };
}
