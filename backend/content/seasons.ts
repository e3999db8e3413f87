import { type Garment, materialOf } from './catalog';
import type catalog from './catalog.json';

export type Season = 'winter' | 'summer';
export const otherSeason = { winter: 'summer', summer: 'winter' } as const;
/** Straw is only known from what users tell: the shops have none. */
type Word = keyof typeof catalog.cuts | keyof typeof catalog.materials | 'straw';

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
  'glasses/catEye': 'summer',
  'glasses/square': 'summer',
  linen: 'summer',
  'linen jersey': 'summer',
  canvas: 'summer',
  straw: 'summer',
};

/** Summer clothes from March to August. */
export function seasonOn(time: number): Season {
  const month = new Date(time).getMonth();
  return month >= 2 && month < 8 ? 'summer' : 'winter';
}

const seasonIn = (word = '') => seasons[word as Word];

/** The cut decides; if it is worn all year, the material does. */
export const isInSeason = (garment: Garment, season: Season) =>
  (seasonIn(garment.cut) ?? seasonIn(materialOf(garment)) ?? season) === season;

/** 1 for what is only worn in that season, 0 for what is worn all year, -1 for what belongs to the other season. */
export const seasonality = (garment: Garment, season: Season) =>
  Number(isInSeason(garment, season)) - Number(isInSeason(garment, otherSeason[season]));
