import { lazyScreen } from '@/navigation/lazyScreen';

/** The style formula's page without its header, for screens that have one of their own. */
export const MyStyleFormulaV2Content = lazyScreen(async () => ({
  default: (await import('./formulaScreens')).MyStyleFormulaV2Content,
}));
