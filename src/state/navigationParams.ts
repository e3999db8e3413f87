import { sharedState, useShared, whenUserChanges } from './sharedState';

/** What one screen leaves for another to find. */
export type NavigationParams = {
  scrollToCosmetics?: boolean;
  /** The sheet for adding an item is open over the wardrobe's item screen. */
  services?: boolean | null;
  /** The wardrobe's item screen shows a placeholder for its navigation bar. */
  isNavbarHidden?: boolean;
  /** The check whether an item suits began in the wardrobe, which then has to refresh. */
  isDezovUrStartedFromWardrobe?: boolean;
  isDezovUrFromIntroduction?: boolean | null;
  showAskToRate?: boolean;
};

// a guest who signs in to an account of theirs takes these along: their onboarding may be under way
const params = sharedState<NavigationParams>({}, { outlastsUser: true });
const editFlow = sharedState('Style Profile', { outlastsUser: true });
whenUserChanges(({ hasSignedOut }) => {
  if (hasSignedOut) params.reset();
});

/** Lays the given params over those that are there. */
export const setNavigationParams = (added: NavigationParams) => params.set((old) => ({ ...old, ...added }));
const setStyleFormulaEditFlow = (flow: string) => editFlow.set(flow);

/** What screens of different tabs share while the app runs. */
export const useNavigationParamsContext = () => ({
  navigationParams: useShared(params),
  setNavigationParams,
  /** Where the style formula is being edited, for analytics. */
  styleFormulaEditFlow: useShared(editFlow),
  setStyleFormulaEditFlow,
});
