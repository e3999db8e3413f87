import AsyncStorage from '@react-native-async-storage/async-storage';

import { secureGet, secureSet } from '@/device/secure';
import { withTimeLimit } from '../retries';
import { migrate, version } from './migrations';
import { initialState, type RootState, sliceRules } from './rootState';
import { saver } from './saver';
import { type Secrets, secretsOf, withoutTokens, withTokens } from './secrets';

/** Where the state is kept, and its secrets in the secure store. */
const key = 'root';
/** The app starts without what can't be read in this time. */
const limitMs = 5_000;
/** Changes that follow each other are written together. */
const batchMs = 50;

const keptSlices = (Object.keys(sliceRules) as (keyof RootState)[]).filter((name) => sliceRules[name].kept);

/** What the last run kept. A broken record reads as empty, but for the sign-in: that one is kept apart. */
export async function readKeptState(): Promise<Partial<RootState>> {
  const reading = withTimeLimit(
    secureGet(key).catch(() => secureGet(key)),
    limitMs,
  ).catch(() => null);
  const record = await withTimeLimit(AsyncStorage.getItem(key), limitMs).catch(() => 'unreadable');
  if (record === null) return {}; // a new install: an iPhone's secure store outlives the app, and its sign-in is not ours
  const state = parse(record, readSlices) ?? {};
  const tokens = parse(await reading, (known) => known as Secrets);
  return tokens ? withTokens(state, tokens) : state;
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

type Source = { getState: () => RootState; subscribe: (listener: () => void) => unknown };

/** Writes the kept slices whenever one of them has changed. */
export function keepState({ getState, subscribe }: Source) {
  const saveState = saver((text) => AsyncStorage.setItem(key, text));
  const saveSecrets = saver((text) => secureSet(key, text));
  let kept = getState();
  let secrets = '';
  let isDue = false;

  function save() {
    isDue = false;
    kept = getState();
    const state = Object.fromEntries(keptSlices.map((name) => [name, kept[name]]));
    saveState(withoutTokens({ version, state }));
    const newSecrets = JSON.stringify(secretsOf(kept));
    if (newSecrets !== secrets) saveSecrets(newSecrets);
    secrets = newSecrets;
  }

  subscribe(() => {
    const state = getState();
    if (isDue || keptSlices.every((name) => state[name] === kept[name])) return;
    isDue = true;
    setTimeout(save, batchMs);
  });
}
