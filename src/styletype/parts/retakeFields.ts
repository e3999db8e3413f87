import type { RetakeData } from '@/analysis/screens';
import type { ProfilePatch } from '@/api/account';
import type { FigureType } from '@/api/handbooks';
import { heightInCm } from '@/general/height';
import { figureTypeOf } from '@/onboarding/figureOptions';
import type { Gender } from '@/state/enums';

/**
 * The answers of a retake as fields of the profile. Unknown ones are left out, so that the profile keeps its values.
 */
export function retakeFields({ height, shape }: RetakeData, gender: Gender, figureTypes: FigureType[]): ProfilePatch {
  const cm = heightInCm(height);
  const figure_type_id = figureTypeOf(shape, gender, figureTypes);
  return {
    ...(cm && { height: cm, body_measurements: { height: cm } }),
    ...(figure_type_id && { figure_type_id }),
  };
}
