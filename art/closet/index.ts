import { course } from './course';
import { illustrations } from './illustrations';
import { wardrobe } from './wardrobe';

/** Pictures made of clothes: see README.md. */

/** Picture files that ship with the app. */
export const assets: Record<string, () => string> = {
  ...wardrobe,
  ...illustrations,
  'assets/images/manyShirtsGradient.png': course.manyShirts,
  'assets/images/coloredTShirtsGradient.png': course.coloredTShirts,
};

/** Read from the static media storage. */
export const media: Record<string, () => string> = {
  'hardcoded/frontend/match.png': course.match,
  'hardcoded/frontend/check_clothes_match.png': course.check,
  'hardcoded/frontend/style_your_items.png': course.styleItem,
  'hardcoded/frontend/how_to_style.png': course.outfits,
  'hardcoded/frontend/shopping.png': course.shopping,
};
