import AsyncStorage from '@react-native-async-storage/async-storage';
import type { UnknownAction } from 'redux';

import { onOtherTab } from '@/device/otherTabs';
import { secureGet, secureSet } from '@/device/secure';
import { sleep, withTimeLimit } from '@/general/retries';
import { migrate, version } from './store/migrations';
import { initialState, type RootState, sliceRules } from './store/rootState';
import { saver } from './store/saver';
import { type Secrets, secretsOf, withoutTokens, withTokens } from './store/secrets';

/** Where the state is kept, and its secrets in the secure store. */
export const stateKey = 'root';
/** The app starts without what can't be read in this time. */
const limitMs = 5_000;
/** Before the next try to read a sign-in that can't be read. */
const pauseMs = 1_000;
/** Changes that follow each other are written together. */
const batchMs = 50;

const keptSlices = (Object.keys(sliceRules) as (keyof RootState)[]).filter((name) => sliceRules[name].kept);

/** What the last run kept. A broken record reads as empty, but for the sign-in: that one is kept apart. */
export async function readKeptState(): Promise<Partial<RootState>> {
  const reading = withTimeLimit(readSecrets().catch(readSecrets), limitMs);
  reading.catch(() => {}); // it is looked at below
  const record = await withTimeLimit(AsyncStorage.getItem(stateKey), limitMs).catch(() => 'unreadable');
  if (record === null) return {}; // a new install: an iPhone's secure store outlives the app, and its sign-in is not ours
  const state = parse(record, readSlices) ?? {};
  return reading.then(
    (secrets) => withSignIn(state, secrets),
    () => ({ ...state, authInformation: { ...state.authInformation, isUnread: true } }),
  );
}

/**
 * A phone's secure store can be locked or hang for a while. What it holds isn't lost: the app asks again until it gets
 * the sign-in, or the user has signed in or out by hand.
 */
export async function readSignInLate({ getState, dispatch }: Source) {
  const isUnread = () => getState().authInformation.isUnread;
  while (isUnread()) {
    await sleep(pauseMs);
    const secrets = await withTimeLimit(readSecrets(), limitMs).catch(() => undefined);
    if (secrets !== undefined && isUnread()) dispatch({ type: 'restored', state: withSignIn(getState(), secrets) });
  }
}

/** null: there are none, or they can never be read again. Fails while nobody can tell. */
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
/** For a tab of the browser that has fallen behind another one: what it knows is written no more. */
export function stopKeeping() {
  isStopped = true;
}

/** Whose record it is; nothing while nobody is signed in. */
export const ownerOf = (record: string) =>
  parse(record, (stored) => (stored as Stored).state.authInformation as RootState['authInformation'])?.userId;

/** Writes the kept slices whenever one of them has changed. */
export function keepState({ getState, subscribe, dispatch }: Source) {
  let kept = getState();
  let keptSecrets = '';
  let isDue = false;

  /** The sign-in goes first: it tells at the next start whose record it is. */
  const write = saver(async ({ secrets, record }: Kept) => {
    if (secrets !== keptSecrets) await secureSet(stateKey, secrets);
    keptSecrets = secrets;
    await AsyncStorage.setItem(stateKey, record);
  });

  function save() {
    isDue = false;
    kept = getState();
    if (isStopped || kept.authInformation.isUnread) return; // nothing may take its place
    const state: Partial<RootState> = Object.fromEntries(keptSlices.map((name) => [name, kept[name]]));
    if (state.apiHost === initialState.apiHost) delete state.apiHost; // the next version of the app may have another one
    write({ secrets: JSON.stringify(secretsOf(kept)), record: withoutTokens({ version, state }) });
  }

  /** What another tab of the browser has changed shows here, too, and is never written back as it was. */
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
