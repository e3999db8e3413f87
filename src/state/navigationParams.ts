import { sharedState, useShared, whenUserChanges } from './sharedState';

/** Values that one screen leaves for another. */
export type NavigationParams = {
  scrollToCosmetics?: boolean;
  /** The sheet for adding an item is open over the wardrobe's item screen. */
  services?: boolean | null;
  /** The wardrobe's item screen shows a placeholder for its navigation bar. */
  isNavbarHidden?: boolean;
  /** The check whether an item suits the user began in the wardrobe, which must reload afterwards. */
  isDezovUrStartedFromWardrobe?: boolean;
  isDezovUrFromIntroduction?: boolean | null;
  showAskToRate?: boolean;
};

// kept when a guest signs in to an existing account: their onboarding may still be going on
const params = sharedState<NavigationParams>({}, { outlastsUser: true });
const editFlow = sharedState('Style Profile', { outlastsUser: true });
whenUserChanges(({ hasSignedOut }) => {
  if (hasSignedOut) params.reset();
});

/** Merges the given params into the existing ones. */
export const setNavigationParams = (added: NavigationParams) => params.set((old) => ({ ...old, ...added }));
const setStyleFormulaEditFlow = (flow: string) => editFlow.set(flow);

/** State that screens in different tabs share while the app runs. */
export const useNavigationParamsContext = () => ({
  navigationParams: useShared(params),
  setNavigationParams,
  /** Where the style formula is being edited, for analytics. */
  styleFormulaEditFlow: useShared(editFlow),
  setStyleFormulaEditFlow,
});
