import { useEffect, useEffectEvent, useRef } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import type { ProfilePatch } from '@/api/account';
import { rememberUser } from '@/api/credentials';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import type { QuizAnswer } from '@/api/records';
import { setAllFilters } from '@/catalog/filterState';
import { useMainFiltersControlsContext } from '@/catalog/useMainFiltersControlsContext';
import { heightInCm } from '@/general/height';
import { strings } from '@/i18n/strings';
import type { Gender } from '@/state/enums';
import { showError } from '@/state/events';
import { sharedState } from '@/state/sharedState';
import { figureTypeOf } from '../figureOptions';

/** The price tiers for each answer about brands, by the option's number. */
const priceTiers = [
  [0, 1],
  [1, 2],
  [1, 2, 3],
  [0, 1, 2],
];

/** The chosen body shape while its figure type isn't known: that takes the reference data. */
const waitingShape = sharedState<number | undefined>(undefined);

/**
 * Returns a function that saves department, height and body shape in the profile, and the preferred prices as filters
 * of the catalog; all other answers belong to the quiz alone. What couldn't be saved in the profile is sent again with
 * each further answer. Resolves to whether the profile has everything.
 */
export function useSaveToProfile() {
  const { gender, profilePatchAsync } = useAccountContext();
  const { figureTypes } = useHandbooksContext();
  const { setAllControls } = useMainFiltersControlsContext();
  const department = useRef<Gender>(undefined);
  /** By the question's name. */
  const unsaved = useRef<Record<string, ProfilePatch>>({});

  /** Tells the user only if the backend refuses the answer that they have just given. */
  async function save(answered: string): Promise<boolean> {
    const isSameUser = rememberUser();
    // each by itself: if the backend refuses one, it still takes the others
    const saves = Object.entries(unsaved.current).map(async ([question, fields]) => {
      const { saved } = await profilePatchAsync(fields, { isPatient: true });
      if (saved && unsaved.current[question] === fields) delete unsaved.current[question];
      if (!saved && question === answered && isSameUser()) showError(strings.somethingWentWrong);
    });
    await Promise.all(saves);
    return Object.keys(unsaved.current).length === 0 && waitingShape.get() === undefined;
  }

  function takeShape(shape: number) {
    const chosenGender = department.current ?? gender;
    const figure_type_id =
      figureTypeOf(shape, chosenGender, figureTypes) ??
      // any type will do: without one, users can't get to the selfie
      figureTypes.find((type) => type.gender === chosenGender)?.figure_type_id;
    waitingShape.set(figure_type_id ? undefined : shape);
    if (figure_type_id) unsaved.current.body_type = { figure_type_id };
  }
  const takeWaitingShape = useEffectEvent(() => {
    const shape = waitingShape.get();
    if (shape === undefined) return;
    takeShape(shape);
    void save('body_type');
  });
  useEffect(() => takeWaitingShape(), [figureTypes]);

  return function saveToProfile(question: string, answer: QuizAnswer): Promise<boolean> {
    if (question === 'gender') {
      department.current = 'FEMALE'; // the quiz continues for no other
      if (gender !== 'FEMALE') unsaved.current.gender = { gender: 'FEMALE' };
    }
    if (question === 'body_type') takeShape(Number(answer));
    if (question === 'height') {
      const height = heightInCm(String(answer));
      unsaved.current.height = { height, body_measurements: { height } };
    }
    if (question === 'brand_preference') {
      const price_tiers = priceTiers[Number(answer)] ?? [];
      setAllFilters({ price_tiers });
      setAllControls({ priceRangeControl: new Set(price_tiers) });
    }
    return save(question);
  };
}
