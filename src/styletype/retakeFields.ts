import type { RetakeData } from '@/analysis/screens';
import type { ProfilePatch } from '@/api/account';
import type { FigureType } from '@/api/handbooks';
import { convertFTAndInchToCM } from '@/general/units';
import { figureTypeOf } from '@/onboarding/figureOptions';
import type { Gender } from '@/state/enums';

/** Less than this is a height in feet. */
const leastCm = 60;

/** Whole centimetres of "178" or of "5.10", which is 5 ft 10 in; undefined where nothing was given. */
export function heightInCm(height: string): number | undefined {
  const [whole, inch] = height.split('.').map(Number);
  if (!whole) return undefined;
  return whole < leastCm ? Math.trunc(convertFTAndInchToCM({ ft: whole, inch: inch || 0 })) : whole;
}

/** What a retake has asked for, as the profile keeps it. What isn't known stays as it is there. */
export function retakeFields({ height, shape }: RetakeData, gender: Gender, figureTypes: FigureType[]): ProfilePatch {
  const cm = heightInCm(height);
  const figure_type_id = figureTypeOf(shape, gender, figureTypes);
  return {
    ...(cm && { height: cm, body_measurements: { height: cm } }),
    ...(figure_type_id && { figure_type_id }),
  };
}
