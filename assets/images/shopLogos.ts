/** Emblems of shops, by the kind of brands that somebody prefers. */
export const highStreetShops: number[] = [
  require('./brands/Velmira.png'),
  require('./brands/Oddleaf.png'),
  require('./brands/Torvane.png'),
  require('./brands/Lumiro.png'),
  require('./brands/Linterby.png'),
  require('./brands/Fidelow.png'),
  require('./brands/Kaprine.png'),
];
export const luxuryShops: number[] = [
  require('./brands/Mirento.png'),
  require('./brands/Aldrine.png'),
  require('./brands/Pavonia.png'),
  require('./brands/Quillen.png'),
  require('./brands/Zephrine.png'),
  require('./brands/Wilderby.png'),
];
export const midPriceShops: number[] = [
  require('./brands/Velmira.png'),
  require('./brands/Oddleaf.png'),
  require('./brands/Solvik.png'),
  require('./brands/Fernholt.png'),
  require('./brands/Nidora.png'),
  require('./brands/Tamberry.png'),
];
