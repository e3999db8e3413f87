import { type Garment, materialOf } from './catalog';
import type catalog from './catalog.json';

export type Season = 'winter' | 'summer';
type Word = keyof typeof catalog.cuts | keyof typeof catalog.materials;

/** Cuts and materials that are worn in one half of the year only. */
const seasons: Partial<Record<Word, Season>> = {
  'knitwear/cable': 'winter',
  'knitwear/rollNeck': 'winter',
  'knitwear/vNeck': 'winter',
  'polo/knitted': 'winter',
  'cardigan/long': 'winter',
  'cardigan/short': 'winter',
  'jacket/biker': 'winter',
  'jacket/bomber': 'winter',
  'coat/straight': 'winter',
  'coat/wrap': 'winter',
  'coat/trench': 'winter',
  'boots/chelsea': 'winter',
  'boots/laceUp': 'winter',
  'boots/kneeHigh': 'winter',
  'scarf/wool': 'winter',
  'hat/beanie': 'winter',
  wool: 'winter',
  lambswool: 'winter',
  'merino wool': 'winter',
  alpaca: 'winter',
  'shirt/camp': 'summer',
  'shorts/bermuda': 'summer',
  'shorts/denim': 'summer',
  'shorts/running': 'summer',
  'heels/sandal': 'summer',
  'hat/fedora': 'summer',
  linen: 'summer',
  'linen jersey': 'summer',
  canvas: 'summer',
};
const seasonIn = (word = '') => seasons[word as Word];

/** The cut decides; if it is worn all year, the material does. */
export const isInSeason = (garment: Garment, season: Season) =>
  (seasonIn(garment.cut) ?? seasonIn(materialOf(garment)) ?? season) === season;
