import { moderateScale } from '@/ui/scale';

export const cardWidth = 154;

/** The size of a garment's card, and of the cards beside it. */
export const cardSize = { width: moderateScale(cardWidth), height: moderateScale(1.35 * cardWidth) };
