import { ColorValues } from '@/ui/colors';
import type { IconName } from '@/ui/icons/Icon';

/** Icon and color of the occasions that an outfit can be for, by `look_style_id`. */
export const styleDrawings: Record<number, { icon: IconName; color: string }> = {
  1: { icon: 'everyday', color: ColorValues.cosmos },
  2: { icon: 'cafe', color: ColorValues.caper },
  3: { icon: 'work', color: ColorValues.blueChalk },
  4: { icon: 'party', color: ColorValues.tropicalBlue },
  5: { icon: 'sport', color: ColorValues.tequila },
  6: { icon: 'vacation', color: ColorValues.gray32 },
};
