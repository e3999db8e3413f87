/** Pictures for the style course's steps, as paths of the static media. */
export const styleCourseImages = {
  explore: 'hardcoded/frontend/match.png',
  checkMatch: 'hardcoded/frontend/check_clothes_match.png',
  styleYourItems: 'hardcoded/frontend/style_your_items.png',
  howToStyle: 'hardcoded/frontend/how_to_style.png',
  shopping: 'hardcoded/frontend/shopping.png',
};
