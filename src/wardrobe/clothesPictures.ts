/** Clothes side by side, on a transparent background. */
export const clothesPictures = {
  FEMALE: require('../../assets/images/wardrobe_clothes_transparent.png'),
  MALE: require('../../assets/images/men/wardrobe_clothes_transparent.png'),
};
