import { createStorage, parseStored } from '@/state/keyValue';
import type { Answer } from './questions';

/** By the question's `id`. */
export type Answers = Partial<Record<string, Answer>>;

const position = createStorage('onboardingV2slide');
const answers = createStorage('onboardingAnswersV2');

/** The page where the user left off, and their answers. Both are stored on the phone only. */
export async function readProgress(slides: number): Promise<{ page: number; answers: Answers }> {
  const [page, given] = await Promise.all([position.getItem().catch(() => null), answers.getItem().catch(() => null)]);
  return { page: Math.min(Number(page) || 0, slides - 1), answers: parseStored<Answers>(given) ?? {} };
}

export const keepPage = (page: number) => void position.setItem(String(page));
export const keepAnswers = (given: Answers) => void answers.setItem(JSON.stringify(given));
