import { type StyleTypeKey, styleTypeFiles } from '../figures';
import { type GarmentTopic, garmentAdvice } from './advice';
import { course, suitsMe } from './course';
import { illustrations } from './illustrations';
import { wardrobe } from './wardrobe';

/** Pictures made of clothes: see README.md. */

/** Picture files that ship with the app. */
export const assets: Record<string, () => string> = {
  ...wardrobe,
  ...illustrations,
  'assets/images/manyShirtsGradient.png': course.manyShirts,
  'assets/images/coloredTShirtsGradient.png': course.coloredTShirts,
  'assets/images/onboarding/match.jpg': course.match,
  'assets/images/onboarding/judge.jpg': course.check,
  'assets/images/onboarding/style.jpg': course.styleItem,
  'assets/images/onboarding/shopping.jpg': course.shopping,
  'assets/images/Services/suitsMe.png': suitsMe.women,
  'assets/images/Services/suitsMeMen.png': suitsMe.men,
};

/** The numbers of the advice pictures in their file names. Pictures of the other topics are drawn in ../figures. */
const numbers: Record<GarmentTopic, number> = {
  ...{ blouses: 5, blazers: 7, pants: 8, skirts: 9 },
  ...{ dresses: 10, handbags: 11, shoes: 12, jewelry: 14 },
};

const advice = Object.entries(styleTypeFiles).flatMap(([key, [, , folder, extension]]) =>
  Object.entries(numbers).map(([topic, number]): [string, () => string] => [
    `mobile_resource/1/ArchetypeRecommendations/${folder}/${number}.${extension}`,
    () => garmentAdvice(key as StyleTypeKey, topic as GarmentTopic),
  ]),
);

/** Pictures that the app loads from the static media storage. */
export const media: Record<string, () => string> = {
  ...Object.fromEntries(advice),
  'hardcoded/frontend/match.png': course.match,
  'hardcoded/frontend/check_clothes_match.png': course.check,
  'hardcoded/frontend/style_your_items.png': course.styleItem,
  'hardcoded/frontend/how_to_style.png': course.outfits,
  'hardcoded/frontend/shopping.png': course.shopping,
};
