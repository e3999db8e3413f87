/** Emblems of brands, four for each price range. */
export const fastFashionLogos: number[] = [
  require('./brands/Velmira.png'),
  require('./brands/Oddleaf.png'),
  require('./brands/Torvane.png'),
  require('./brands/Lumiro.png'),
];
export const premiumLogos: number[] = [
  require('./brands/Kastelle.png'),
  require('./brands/Nidora.png'),
  require('./brands/Fernholt.png'),
  require('./brands/Solvik.png'),
];
export const luxuryLogos: number[] = [
  require('./brands/Mirento.png'),
  require('./brands/Aldrine.png'),
  require('./brands/Pavonia.png'),
  require('./brands/Quillen.png'),
];
