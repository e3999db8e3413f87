import type { Registry } from '@/navigation/registry';

export type StyleFormulaParams = {
  myStyleFormula: undefined;
  outfitsQuestionScreen: undefined;
  outfitsQuestionResultScreen: undefined;
};
export const styleFormulaScreens: Registry<StyleFormulaParams> = {
  myStyleFormula: { load: () => import('./page/MyStyleFormulaScreen') },
  outfitsQuestionScreen: { load: () => import('./questions/OutfitsQuestionsScreen') },
  outfitsQuestionResultScreen: { load: () => import('./questions/OutfitsQuestionsResultScreen') },
};
