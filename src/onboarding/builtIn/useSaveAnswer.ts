import { useAccountContext } from '@/api/AccountProvider';
import { useHandbooksContext } from '@/api/HandbooksProvider';
import { setAnalyticsUserProperty } from '@/telemetry/analytics';
import { figureTypeOf } from '../figureOptions';
import { useSaveToProfile } from '../quiz/useSaveToProfile';
import type { Answer, Asking } from './questions';

/** The profile's filters that an answer sets, by the question's name. */
const filtersOf: Partial<Record<string, (answer: number) => object>> = {
  age: (age_group_id) => ({ age_group_id }),
  plus_size: (size) => ({ plus_size: size === 2 }),
  brands: (price_tier_group_id) => ({ price_tier_group_id }),
};

/** Returns a function that saves an answer to the profile and reports it to analytics. */
export function useSaveAnswer() {
  const { gender, profilePatch } = useAccountContext();
  const { figureTypes } = useHandbooksContext();
  const saveToProfile = useSaveToProfile();

  function inWords({ kind, options = [] }: Asking, answer: Answer) {
    if (Array.isArray(answer)) return answer.map((option) => options[option - 1]);
    if (kind === 'height') return answer;
    if (kind === 'genders') return 'Female'; // in every language, as the quiz reports it
    if (kind !== 'figure') return options[answer - 1];
    const id = figureTypeOf(answer, gender, figureTypes);
    return figureTypes.find(({ figure_type_id }) => figure_type_id === id)?.title ?? '';
  }

  return function saveAnswer(question: Asking, answer: Answer) {
    void setAnalyticsUserProperty(question.property, inWords(question, answer));
    const filters = filtersOf[question.name]?.(Number(answer));
    if (filters) void profilePatch({ filters }, { isPatient: true });
    else void saveToProfile(question.name, question.kind === 'height' ? String(answer) : answer);
  };
}
