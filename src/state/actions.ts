/**
 * Everything that changes the app's own slices of the store: each action has a constant with its type text and one
 * creator. store/changes.ts says what each action does.
 */
import type { Account } from '@/api/account';
import type { ClothingItem } from '@/api/records';
import type { EditPalette, FigureParams, Filters, FlowParams, LastGeneration } from './store/rootState';

export const ACTION_ADD_TO_BASKET = 'addToBasket';
export const addToBasket = (clothingItem: ClothingItem) => ({ type: ACTION_ADD_TO_BASKET, clothingItem }) as const;

export const ACTION_REMOVE_FROM_BASKET = 'removeFromBasket';
export const removeFromBasket = (clothingItem: ClothingItem) =>
  ({ type: ACTION_REMOVE_FROM_BASKET, clothingItem }) as const;

export const ACTION_CLEAR_BASKET = 'clearBasket';
export const clearBasket = () => ({ type: ACTION_CLEAR_BASKET }) as const;

export const ACTION_UPDATE_FILTERS = 'updatefilters';
export const updatePersistentFilters = (filters: Filters) => ({ type: ACTION_UPDATE_FILTERS, filters }) as const;

export const ACTION_SET_AUTH_INFORMATION = 'setAuthInformation';
export const setAuthInformation = (token: string, userId: string) =>
  ({ type: ACTION_SET_AUTH_INFORMATION, token, userId }) as const;

export const ACTION_SET_FIGURE_PARAMS = 'setBodyParams';
export const setBodyParams = (figureParams: FigureParams) =>
  ({ type: ACTION_SET_FIGURE_PARAMS, figureParams }) as const;

export const ACTION_CHANGE_LANGUAGE = 'changeLanguage';
export const changeLanguage = (language: string) => ({ type: ACTION_CHANGE_LANGUAGE, language }) as const;

export const ACTION_SAVE_LAST_GENERATION = 'saveLastGeneration';
export const saveLastGeneration = (params: { lastGeneration?: LastGeneration }) =>
  ({ type: ACTION_SAVE_LAST_GENERATION, params }) as const;

export const ACTION_USER_AGREED_WITH_TERMS = 'agreeWithTerms';
export const userAgreedWithTerms = ({ gender }: { gender: Account['gender'] | null }) =>
  ({ type: ACTION_USER_AGREED_WITH_TERMS, gender }) as const;

export const ACTION_SAVE_TOKEN = 'saveToken';
export const saveToken = ({ token }: { token: string }) => ({ type: ACTION_SAVE_TOKEN, token }) as const;

export const ACTION_ADD_LIMITED_ACTION = 'setLimitedAction';
export const addLimitedAction = (actionType: string) => ({ type: ACTION_ADD_LIMITED_ACTION, actionType }) as const;

export const ACTION_TOGGLE_DEV_MODE = 'toggleDeveloperMode';
export const toggleDeveloperModeAction = () => ({ type: ACTION_TOGGLE_DEV_MODE }) as const;

export const ACTION_SET_API_HOST = 'setApiHost';
export const setApiHost = (host: string) => ({ type: ACTION_SET_API_HOST, host }) as const;

export const ACTION_SET_FLOW_PARAMS = 'setFlowParams';
export const setFlowParams = (params: FlowParams) => ({ type: ACTION_SET_FLOW_PARAMS, params }) as const;

export const ACTION_EDIT_PALETTE = 'setEditPalette';
export const setEditPalette = (editPalette: EditPalette) => ({ type: ACTION_EDIT_PALETTE, editPalette }) as const;

export const ACTION_SET_APP_INSTALLED_REF_CODE = 'setAppInstalledRefCode';
export const setAppInstalledRefCode = (refCode: string | null) =>
  ({ type: ACTION_SET_APP_INSTALLED_REF_CODE, refCode }) as const;

export const ACTION_SET_FCM_TOKEN = 'setFCMToken';
export const setFCMToken = (token: string) => ({ type: ACTION_SET_FCM_TOKEN, token }) as const;

export const ACTION_TOGGLE_PROFILE_NAV_BAR = 'showProfileNavBar';
export const toggleProfileNavBar = (isProfileNavBarVisible: boolean) =>
  ({ type: ACTION_TOGGLE_PROFILE_NAV_BAR, isProfileNavBarVisible }) as const;
