import type { UnknownAction } from 'redux';

import { settings } from '@/settings';
import { queryChanges } from '../queryState';
import { changes } from './changes';
import { initialState, type RootState, sliceRules } from './rootState';

const allChanges: Record<string, (state: RootState, action: never) => Partial<RootState>> = {
  ...changes,
  ...queryChanges,
  restored: (_, { state }: { state: Partial<RootState> }) => state,
  USER_LOGOUT: afterSignOut,
};

export function rootReducer(state = initialState, action: UnknownAction): RootState {
  const change = Object.hasOwn(allChanges, action.type) ? allChanges[action.type] : undefined;
  return change ? { ...state, ...change(state, action as never) } : state;
}

/**
 * Clears the state for the next user, but keeps what belongs to the phone: its push token, developer settings and
 * reference data.
 */
function afterSignOut(state: RootState): Partial<RootState> {
  const cleared = Object.entries(initialState).filter(
    ([name]) => sliceRules[name as keyof RootState].atSignOut === 'clear',
  );
  const { mlCategories, accuracy } = state.queryEntities;
  return {
    ...Object.fromEntries(cleared),
    // the first user has none: nothing changes, and nothing has to be written before the first screen
    queryEntities: mlCategories || accuracy ? { mlCategories, accuracy } : initialState.queryEntities,
    apiHost: state.apiHost || settings.apiHost,
    refCode: null,
  };
}
