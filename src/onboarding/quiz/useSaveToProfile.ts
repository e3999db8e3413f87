import { useEffect, useEffectEvent, useRef } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import type { QuizAnswer } from '@/api/records';
import { figureTypeOf } from '../figureOptions';
import { heightInCm } from './height';

/** Gives the operation that takes height and body shape over into the profile. Other answers are the quiz's alone. */
export function useSaveToProfile() {
  const { gender, profilePatchAsync } = useAccountContext();
  const { figureTypes } = useHandbooksContext();
  /** A shape that was chosen before the reference data came: only that knows its figure type. */
  const waitingShape = useRef<number>(undefined);

  async function saveShape(option: number) {
    const figure_type_id = figureTypeOf(option, gender, figureTypes);
    waitingShape.current = figure_type_id ? undefined : option;
    if (figure_type_id) await profilePatchAsync({ figure_type_id });
  }

  const saveWaitingShape = useEffectEvent(() => {
    if (waitingShape.current !== undefined) void saveShape(waitingShape.current);
  });
  useEffect(() => saveWaitingShape(), [figureTypes]);

  return async function saveToProfile(question: string, answer: QuizAnswer) {
    if (question === 'body_type') await saveShape(Number(answer));
    if (question !== 'height') return;
    const height = heightInCm(String(answer));
    await profilePatchAsync({ height, body_measurements: { height } });
  };
}
