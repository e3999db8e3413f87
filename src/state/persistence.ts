import AsyncStorage from '@react-native-async-storage/async-storage';
import type { UnknownAction } from 'redux';

import { onOtherTab } from '@/device/otherTabs';
import { secureGet, secureSet } from '@/device/secure';
import { sleep, withTimeLimit } from '@/general/retries';
import { migrate, version } from './store/migrations';
import { initialState, type RootState, sliceRules } from './store/rootState';
import { saver } from './store/saver';
import { type Secrets, secretsOf, withoutTokens, withTokens } from './store/secrets';

/** The key of the stored state, and of its secrets in the secure store. */
export const stateKey = 'root';
/** Milliseconds after which the app starts without what can't be read. */
const limitMs = 5_000;
/** Milliseconds until the next attempt to read a sign-in that couldn't be read. */
const pauseMs = 1_000;
/** Milliseconds in which changes are collected, to be written together. */
const batchMs = 50;

const keptSlices = (Object.keys(sliceRules) as (keyof RootState)[]).filter((name) => sliceRules[name].kept);

/**
 * Resolves to what the last run stored. A damaged record counts as empty, but the sign-in survives, as it is stored
 * separately.
 */
export async function readKeptState(): Promise<Partial<RootState>> {
  const reading = withTimeLimit(readSecrets().catch(readSecrets), limitMs);
  reading.catch(() => {}); // a rejection is handled below
  const record = await withTimeLimit(AsyncStorage.getItem(stateKey), limitMs).catch(() => 'unreadable');
  // a new install: an iPhone's secure store outlives the app, and its old sign-in doesn't count
  if (record === null) return {};
  const state = parse(record, readSlices) ?? {};
  return reading.then(
    (secrets) => withSignIn(state, secrets),
    () => ({ ...state, authInformation: { ...state.authInformation, isUnread: true } }),
  );
}

/**
 * Keeps trying to read a sign-in that couldn't be read at the start: a phone's secure store can be locked or hang for
 * a while, but loses nothing. Ends when the sign-in has been read, or when the user has signed in or out by hand.
 */
export async function readSignInLate({ getState, dispatch }: Source) {
  const isUnread = () => getState().authInformation.isUnread;
  while (isUnread()) {
    await sleep(pauseMs);
    const secrets = await withTimeLimit(readSecrets(), limitMs).catch(() => undefined);
    if (secrets !== undefined && isUnread()) dispatch({ type: 'restored', state: withSignIn(getState(), secrets) });
  }
}

/** Resolves to null if there are no secrets, or if they can never be read again. Rejects while that isn't certain. */
const readSecrets = async () => parse(await secureGet(stateKey), (known) => known as Secrets) ?? null;

function withSignIn(state: Partial<RootState>, secrets: Secrets | null): Partial<RootState> {
  if (secrets) return withTokens(state, secrets);
  const { isUnread: _, ...authInformation } = state.authInformation ?? {};
  return { ...state, authInformation };
}

function parse<Result>(text: string | null, read: (json: unknown) => Result): Result | undefined {
  try {
    return text === null ? undefined : read(JSON.parse(text));
  } catch {
    return undefined;
  }
}

type Stored = { version?: number; state: Record<string, unknown> };

function readSlices(record: unknown): Partial<RootState> {
  const stored = record as Stored;
  const state = migrate(stored.state, stored.version);
  const sound = keptSlices.filter((name) => state[name] && typeof state[name] === typeof initialState[name]);
  return Object.fromEntries(sound.map((name) => [name, state[name]]));
}

type Source = {
  getState: () => RootState;
  subscribe: (listener: () => void) => unknown;
  dispatch: (action: UnknownAction) => unknown;
};
type Kept = { secrets: string; record: string };

let isStopped = false;
/** For a browser tab that has fallen behind another one: it must no longer store its state. */
export function stopKeeping() {
  isStopped = true;
}

/** Returns the id of the user whose record this is, or undefined if nobody is signed in. */
export const ownerOf = (record: string) =>
  parse(record, (stored) => (stored as Stored).state.authInformation as RootState['authInformation'])?.userId;

/** Stores the kept slices whenever one of them has changed. */
export function keepState({ getState, subscribe, dispatch }: Source) {
  let kept = getState();
  // a sign-in that was just restored lies in the secure store already
  let keptSecrets = kept.authInformation.token ? JSON.stringify(secretsOf(kept)) : '';
  let isDue = false;

  /** Writes the sign-in first: at the next start it tells whose record this is. */
  const write = saver(async ({ secrets, record }: Kept) => {
    if (secrets !== keptSecrets) await secureSet(stateKey, secrets);
    keptSecrets = secrets;
    await AsyncStorage.setItem(stateKey, record);
  });

  function save() {
    isDue = false;
    kept = getState();
    if (isStopped || kept.authInformation.isUnread) return; // a sign-in that is still unread must not be overwritten
    const state: Partial<RootState> = Object.fromEntries(keptSlices.map((name) => [name, kept[name]]));
    if (state.apiHost === initialState.apiHost) delete state.apiHost; // the app's next version may have another one
    write({ secrets: JSON.stringify(secretsOf(kept)), record: withoutTokens({ version, state }) });
  }

  /** Takes over what another tab of the browser has changed, so that this tab never writes the older values back. */
  onOtherTab((key, record) => {
    const state = getState();
    const theirs = key === stateKey && parse(record, readSlices);
    if (!theirs || theirs.authInformation?.userId !== state.authInformation.userId) return;
    const found = withTokens(theirs, secretsOf(state));
    const isNews = (name: keyof RootState) =>
      name in found && state[name] === kept[name] && JSON.stringify(found[name]) !== JSON.stringify(state[name]);
    const news = Object.fromEntries(keptSlices.filter(isNews).map((name) => [name, found[name]]));
    kept = { ...kept, ...news };
    dispatch({ type: 'restored', state: news });
  });

  subscribe(() => {
    const state = getState();
    if (isDue || keptSlices.every((name) => state[name] === kept[name])) return;
    isDue = true;
    setTimeout(save, batchMs);
  });
}
