import { moderateScale } from '@/ui/scale';

export const cardWidth = 154;

/** Of a garment's card and of those beside it. */
export const cardSize = { width: moderateScale(cardWidth), height: moderateScale(1.35 * cardWidth) };
