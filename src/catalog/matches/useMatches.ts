import { useGarments } from '@/wardrobe/useGarments';
import type { MatchedGarment } from '../screens';

/**
 * The garments of the user's closet that go with a garment, with an item of a shop, or with both. None if neither is
 * given.
 */
export function useMatches({ image_id, clothing_item_id }: MatchedGarment) {
  const question = { matching_clothing_item_id: clothing_item_id, matching_user_clothing_item_id: image_id };
  const isAsked = Boolean(image_id || clothing_item_id);
  const garments = useGarments(isAsked ? { is_liked: true, ...question } : null);
  return isAsked ? garments : { ...garments, state: 'ready' as const };
}
