import { useGarments } from '@/wardrobe/useGarments';
import type { MatchedGarment } from '../screens';

/** What of the user's closet goes with a garment, with an item of a shop, or with both. */
export function useMatches({ image_id, clothing_item_id }: MatchedGarment) {
  const question = { matching_clothing_item_id: clothing_item_id, matching_user_clothing_item_id: image_id };
  return useGarments(image_id || clothing_item_id ? { is_liked: true, ...question } : null);
}
