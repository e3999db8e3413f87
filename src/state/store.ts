import { applyMiddleware, legacy_createStore, type UnknownAction } from 'redux';
import { type ThunkDispatch, thunk } from 'redux-thunk';
import type { Profile } from '@/api/account';
import { api } from '@/api/api';
import { keepState, readKeptState, readSignInLate } from './persistence';
import { rootReducer } from './store/rootReducer';
import type { RootState } from './store/rootState';

export type { RootState };
export type Store = ReturnType<typeof createStore>;
export type AppDispatch = Store['dispatch'];

/**
 * The user's profile at the end of the last run. Empty until the state is restored; after that it doesn't change in
 * this run.
 */
export const initUser: Partial<Profile> = {};

/** Creates the app's one store. No screen may read it before `ready` has resolved. `ready` never rejects. */
export function initStore() {
  const store = createStore();
  return { store, ready: restore(store) };
}

/**
 * Redux calls this function legacy because it recommends its toolkit. The toolkit would take a twentieth of the start,
 * for checks that are of no use here.
 */
const createStore = () =>
  legacy_createStore(rootReducer, applyMiddleware<ThunkDispatch<RootState, undefined, UnknownAction>>(thunk));

async function restore(store: Store) {
  const state = await readKeptState();
  store.dispatch({ type: 'restored', state });
  Object.assign(initUser, state.queryEntities?.account);
  const { developerMode, apiHost } = store.getState();
  if (developerMode) api.update({ baseURL: apiHost });
  keepState(store);
  void readSignInLate(store);
}
