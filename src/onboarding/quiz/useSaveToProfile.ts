import { useEffect, useEffectEvent, useRef } from 'react';
import type { ProfilePatch } from '@/api/account';
import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import type { QuizAnswer } from '@/api/records';
import { setAllFilters } from '@/catalog/filterState';
import { useMainFiltersControlsContext } from '@/catalog/useMainFiltersControlsContext';
import { heightInCm } from '@/general/height';
import type { Gender } from '@/state/enums';
import { sharedState } from '@/state/sharedState';
import { figureTypeOf } from '../figureOptions';

/** The price tiers that go with each answer about brands, by its number. */
const priceTiers = [
  [0, 1],
  [1, 2],
  [1, 2, 3],
  [0, 1, 2],
];

/** A body shape whose figure type isn't known yet: only the reference data tells it. */
const waitingShape = sharedState<number | undefined>(undefined);

/**
 * Returns a function that takes department, height and body shape over into the profile, and the wanted prices into the
 * catalog; other answers are the quiz's alone. It resolves to whether the profile has all that was answered so far, as
 * soon as the backend has decided.
 */
export function useSaveToProfile() {
  const { gender, profilePatchAsync } = useAccountContext();
  const { figureTypes } = useHandbooksContext();
  const { setAllControls } = useMainFiltersControlsContext();
  const department = useRef<Gender>(undefined);
  /** The newest save for each question. */
  const saves = useRef<Record<string, Promise<boolean>>>({});

  function save(question: string, patch: ProfilePatch) {
    saves.current[question] = profilePatchAsync(patch, { isPatient: true }).then(({ saved }) => saved);
  }

  function saveShape(shape: number) {
    const chosenGender = department.current ?? gender;
    const figure_type_id =
      figureTypeOf(shape, chosenGender, figureTypes) ??
      figureTypes.find((type) => type.gender === chosenGender)?.figure_type_id; // without any, nobody gets to the selfie
    waitingShape.set(figure_type_id ? undefined : shape);
    if (figure_type_id) save('body_type', { figure_type_id });
  }
  const saveWaitingShape = useEffectEvent(() => {
    const shape = waitingShape.get();
    if (shape !== undefined) saveShape(shape);
  });
  useEffect(() => saveWaitingShape(), [figureTypes]);

  return async function saveToProfile(question: string, answer: QuizAnswer): Promise<boolean> {
    if (question === 'gender') {
      department.current = 'FEMALE'; // the quiz goes on for no other
      if (gender !== 'FEMALE') save(question, { gender: 'FEMALE' });
    }
    if (question === 'body_type') saveShape(Number(answer));
    if (question === 'height') {
      const height = heightInCm(String(answer));
      save(question, { height, body_measurements: { height } });
    }
    if (question === 'brand_preference') {
      const price_tiers = priceTiers[Number(answer)] ?? [];
      setAllFilters({ price_tiers });
      setAllControls({ priceRangeControl: new Set(price_tiers) });
    }
    const areSaved = await Promise.all(Object.values(saves.current));
    return areSaved.every(Boolean) && waitingShape.get() === undefined;
  };
}
