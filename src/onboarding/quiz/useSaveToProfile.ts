import { useEffect, useEffectEvent, useRef } from 'react';
import type { ProfilePatch } from '@/api/account';
import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import type { QuizAnswer } from '@/api/records';
import { setAllFilters } from '@/catalog/filterState';
import { useMainFiltersControlsContext } from '@/catalog/useMainFiltersControlsContext';
import { heightInCm } from '@/general/height';
import { whenUserChanges } from '@/state/sharedState';
import { figureTypeOf } from '../figureOptions';

type Answers = { shape?: number; height?: number };

/** The price tiers that go with each answer about brands, by its number. */
const priceTiers = [
  [0, 1],
  [1, 2],
  [1, 2, 3],
  [0, 1, 2],
];

/**
 * Gives the operation that takes height and body shape over into the profile, and the wanted prices into the catalog;
 * other answers are the quiz's alone. What couldn't be saved goes out again with each further answer. It tells whether
 * the profile has all by then.
 */
export function useSaveToProfile() {
  const { gender, profilePatchAsync } = useAccountContext();
  const { figureTypes } = useHandbooksContext();
  const { setAllControls } = useMainFiltersControlsContext();
  const unsaved = useRef<Answers>({});
  // the page may be drawn once more for the next user before it closes
  useEffect(() => whenUserChanges(() => void (unsaved.current = {})), []);

  async function save(): Promise<boolean> {
    const { shape, height } = unsaved.current;
    // a shape that was chosen before the reference data came waits for it: only that knows its figure type
    const figure_type_id = shape === undefined ? undefined : figureTypeOf(shape, gender, figureTypes);
    const patch: ProfilePatch = {
      ...(figure_type_id && { figure_type_id }),
      ...(height && { height, body_measurements: { height } }),
    };
    const isSaved = Object.keys(patch).length === 0 || (await profilePatchAsync(patch)).saved;
    const now = unsaved.current; // the user may have gone back and changed them
    if (isSaved && figure_type_id && now.shape === shape) delete now.shape;
    if (isSaved && now.height === height) delete now.height;
    return now.shape === undefined && now.height === undefined;
  }

  const saveWaitingShape = useEffectEvent(() => {
    if (unsaved.current.shape !== undefined) void save();
  });
  useEffect(() => saveWaitingShape(), [figureTypes]);

  return function saveToProfile(question: string, answer: QuizAnswer) {
    if (question === 'body_type') unsaved.current.shape = Number(answer);
    if (question === 'height') unsaved.current.height = heightInCm(String(answer));
    if (question === 'brand_preference') {
      const price_tiers = priceTiers[Number(answer)] ?? [];
      setAllFilters({ price_tiers });
      setAllControls({ priceRangeControl: new Set(price_tiers) });
    }
    return save();
  };
}
