import type { Registry } from '@/navigation/registry';

export type QuizStyleFormulaParams = {
  /** The invitation to the quiz has welcomed the user. */
  skipWelcome?: boolean;
  /** Hears that the user has chosen a style type at the quiz's end. */
  handleChange?: () => void;
};

export type StyleFormulaParams = {
  myStyleResults: object;
  quizStyleFormula: QuizStyleFormulaParams | undefined;
  myStyleFormula: undefined;
  outfitsQuestionScreen: undefined;
  outfitsQuestionResultScreen: undefined;
};
export const styleFormulaScreens: Registry<StyleFormulaParams> = {
  myStyleResults: { load: () => import('./results/MyStyleResultsScreen') },
  quizStyleFormula: { load: () => import('./quiz/QuizStyleFormula') },
  myStyleFormula: { load: () => import('./page/MyStyleFormulaScreen') },
  outfitsQuestionScreen: { load: () => import('./questions/OutfitsQuestionsScreen') },
  outfitsQuestionResultScreen: { load: () => import('./questions/OutfitsQuestionsResultScreen') },
};
