import type { Registry } from '@/navigation/registry';

export type StyleFormulaParams = { myStyleFormula: undefined };
export const styleFormulaScreens: Registry<StyleFormulaParams> = {
  myStyleFormula: { load: () => import('./page/MyStyleFormulaScreen') },
};
