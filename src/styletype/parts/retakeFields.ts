import type { RetakeData } from '@/analysis/screens';
import type { ProfilePatch } from '@/api/account';
import type { FigureType } from '@/api/handbooks';
import { heightInCm } from '@/general/height';
import { figureTypeOf } from '@/onboarding/figureOptions';
import type { Gender } from '@/state/enums';

/** What a retake has asked for, as the profile keeps it. What isn't known stays as it is there. */
export function retakeFields({ height, shape }: RetakeData, gender: Gender, figureTypes: FigureType[]): ProfilePatch {
  const cm = heightInCm(height);
  const figure_type_id = figureTypeOf(shape, gender, figureTypes);
  return {
    ...(cm && { height: cm, body_measurements: { height: cm } }),
    ...(figure_type_id && { figure_type_id }),
  };
}
