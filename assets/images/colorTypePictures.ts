/** The portrait of each color type, by its id. */
export const colorTypePictures: Partial<Record<number, number>> = {
  29: require('./realWinter.png'),
  30: require('./deepWinter.png'),
  31: require('./brightWinter.png'),
  32: require('./coldWinter.png'),
  33: require('./realSummer.png'),
  34: require('./softSummer.png'),
  35: require('./lightSummer.png'),
  36: require('./coldSummer.png'),
  37: require('./realSpring.png'),
  38: require('./lightSpring.png'),
  39: require('./warmSpring.png'),
  40: require('./brightSpring.png'),
  41: require('./realAutumn.png'),
  42: require('./warmAutumn.png'),
  43: require('./softAutumn.png'),
  44: require('./deepAutumn.png'),
};
