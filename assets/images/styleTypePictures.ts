/** The picture on top of each style type's description, by its id. */
export const styleTypePictures: Partial<Record<number, number>> = {
  38: require('./archetype_romantic.jpg'),
  39: require('./archetype_gamine.jpg'),
  40: require('./archetype_dramatic.jpg'),
  41: require('./archetype_natural.jpg'),
  42: require('./archetype_romantic_gamin.jpg'),
  43: require('./archetype_romantic_dramatic.jpg'),
  44: require('./archetype_romantic_natural.jpg'),
  45: require('./archetype_dramatic_gamine.jpg'),
  46: require('./archetype_gamine_natural.jpg'),
  47: require('./archetype_dramatic_natural.jpg'),
  48: require('./archetype_gamine_classic.jpg'),
  49: require('./archetype_classic_romantic.jpg'),
  50: require('./archetype_dramatic_classic.jpg'),
  51: require('./archetype_classic_natural.jpg'),
  52: require('./archetype_gamine.jpg'),
  53: require('./archetype_dramatic.jpg'),
  54: require('./archetype_natural.jpg'),
  55: require('./archetype_dramatic_gamine.jpg'),
  56: require('./archetype_gamine_natural.jpg'),
  57: require('./archetype_dramatic_natural.jpg'),
  58: require('./archetype_gamine_classic.jpg'),
  59: require('./archetype_dramatic_classic.jpg'),
  60: require('./archetype_classic_natural.jpg'),
};
/** For any other id. */
export const unknownStyleTypePicture: number = require('./archetype_dramatic_classic.jpg');
