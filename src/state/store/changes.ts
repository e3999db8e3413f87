import type * as creators from '../actions';
import type { RootState } from './rootState';

type Creator = Extract<(typeof creators)[keyof typeof creators], (...args: never[]) => unknown>;
/** Any action that actions.ts makes. */
export type AppAction = ReturnType<Creator>;
type ActionOf<Type> = Extract<AppAction, { type: Type }>;

/** What each action changes. An action that is missing here is a type error. */
export const changes: {
  [Type in AppAction['type']]: (state: RootState, action: ActionOf<Type>) => Partial<RootState>;
} = {
  addToBasket: ({ basket }, { clothingItem }) => ({
    basket: { clothingItems: { ...basket.clothingItems, [clothingItem.clothing_item_id]: clothingItem } },
  }),
  removeFromBasket({ basket }, { clothingItem }) {
    const { [clothingItem.clothing_item_id]: _removed, ...clothingItems } = basket.clothingItems ?? {};
    return { basket: { clothingItems } };
  },
  clearBasket: () => ({ basket: { clothingItems: {} } }),
  updatefilters: (_, { filters }) => ({ filters: JSON.parse(JSON.stringify(filters)) }),
  setAuthInformation: (_, { token, userId }) => ({ authInformation: { token, userId } }),
  setBodyParams: (_, { figureParams }) => ({ figureParams: { figureParams: { ...figureParams } } }),
  changeLanguage: (_, { language }) => ({ language: { language } }),
  saveLastGeneration: ({ lastGeneration }, { params }) => ({
    lastGeneration: { lastGeneration: { ...lastGeneration.lastGeneration, ...params.lastGeneration } },
  }),
  agreeWithTerms: () => ({ terms: { agree: true } }),
  saveToken: (_, { token }) => ({ token: { token } }),
  setLimitedAction: ({ limitedActions }, { actionType }) => ({
    limitedActions: { ...limitedActions, [actionType]: (limitedActions[actionType] ?? 0) + 1 },
  }),
  toggleDeveloperMode: ({ developerMode }) => ({ developerMode: !developerMode }),
  setApiHost: (_, { host }) => ({ apiHost: host }),
  setFlowParams: ({ flowParams }, { params }) => ({
    flowParams: {
      ...params,
      personalStyleNewOnboardingParams: {
        ...flowParams.personalStyleNewOnboardingParams,
        ...params.personalStyleNewOnboardingParams,
      },
    },
  }),
  setEditPalette: (_, { editPalette }) => ({ editPalette }),
  setAppInstalledRefCode: (_, { refCode }) => ({ refCode }),
  setFCMToken: (_, { token }) => ({ FCMToken: token }),
  showProfileNavBar: (_, { isProfileNavBarVisible }) => ({ isProfileNavBarVisible }),
};
