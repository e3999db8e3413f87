import { createContext, useContext, useEffect, useState } from 'react';
import { platform } from '@/device/platform';
import { fetchRemoteConfig } from '@/device/remoteConfig';
import { retries, withTimeLimit } from '@/general/retries';
import { setAnalyticsUserProperty } from '@/telemetry/analytics';
import { KivAmplitudeAnalyticsPropertiesEnum } from '@/telemetry/userProperties';
import { parseStored } from './keyValue';
import { sharedState, useShared } from './sharedState';
import { type Experiment, experiments } from './tables/experiments';

/** Remote keys that are read one by one, not as part of `readExperiments`. */
export const WARDROBE_V2 = 'wardrobe_v2';
export const NEW_WHITE_PAPER_FLOW = 'new_white_paper_flow';
export const SMARTLOOK_TURNED_OFF = 'smartlook_turned_off';

/**
 * `value` is false until the result has been fetched: wait for `isFetched` before a decision that can't be taken back.
 */
export type TestResult = { value: boolean; isFetched: boolean };
/**
 * `value` is the user's group. It is false for "baseline", and on phones that the experiment doesn't include; the two
 * flags tell the group on every phone.
 */
export type GroupResult = { value: string | false; isFetched: boolean; isVariantA: boolean; isVariantB: boolean };

type ResultOf<Test> = Test extends { kind: 'ab' }
  ? GroupResult
  : Test extends { data: infer Data }
    ? TestResult & { data: Data }
    : TestResult;
export type ExperimentResults = { [Name in keyof typeof experiments]: ResultOf<(typeof experiments)[Name]> };

/** What the remote configuration says about one experiment. The source "default" marks the app's own fallback. */
type TestValue = { source?: string; value?: string; data?: object };

const fallback = '{"source": "default", "value": "baseline"}';
const limitMs = 5_000;
let fetched: Promise<Record<string, string> | null> | undefined;
/** The configuration, once it has been fetched. */
let known: Record<string, string> | undefined;

/**
 * Resolves to the remote configuration's text for a key. The configuration is fetched once per run. Never rejects: if
 * it can't be fetched, resolves to `fallback`.
 */
export async function getRemoteString(key: string): Promise<string> {
  fetched ??= withTimeLimit(retries(fetchRemoteConfig), limitMs).catch(() => null);
  const config = await fetched;
  known = config ?? {};
  return config ? (config[key] ?? '') : fallback;
}

export const notFetched = resultsOf({}, false);
/** The results for users who take part in no experiment. */
export const allOff = resultsOf({}, true);

const results = sharedState(notFetched, { outlastsUser: true });

/** Lets the gallery and tests replace results for the screens inside. */
export const StagedExperiments = createContext<Partial<ExperimentResults> | null>(null);

/**
 * Returns the results of all experiments, as far as they are known. Call `readExperiments` early, so that no screen
 * has to wait for them.
 */
export function useExperiments(): ExperimentResults {
  const found = useShared(results);
  const staged = useContext(StagedExperiments);
  return staged ? { ...found, ...staged } : found;
}

let reading: Promise<ExperimentResults> | undefined;
/** Reads all experiments, once per run, and reports the user's groups to analytics. */
export const readExperiments = () => (reading ??= read());

async function read(): Promise<ExperimentResults> {
  const tests = Object.values(experiments);
  const values = await Promise.all(
    tests.map(async ({ key }) => [key, parseStored<TestValue>(await getRemoteString(key))]),
  );
  const found: Record<string, TestValue | null> = Object.fromEntries(values);
  void setAnalyticsUserProperty(KivAmplitudeAnalyticsPropertiesEnum.activeTestGroups, groupsOf(found));
  results.set(resultsOf(found, true));
  return results.get();
}

function groupsOf(found: Record<string, TestValue | null>): string[] {
  const named = Object.entries(found).filter(
    ([, test]) => test?.source && test.source !== 'default' && 'value' in test,
  );
  return named.map(([key, test]) => `${key}(${test?.value})`);
}

function resultsOf(found: Record<string, TestValue | null>, isFetched: boolean) {
  const results = Object.entries<Experiment>(experiments).map(([name, { key, kind, only, data }]) => {
    const test = found[key];
    const isOn = Boolean(test) && test?.value !== 'baseline' && (!only || only === platform);
    if (kind === 'onOff') return [name, { value: isOn, isFetched }];
    if (kind === 'data') return [name, { value: isOn, isFetched, data: test?.data || data }];
    const flags = { isVariantA: test?.value === 'a', isVariantB: test?.value === 'b' };
    return [name, { value: isOn && (test?.value ?? false), isFetched, ...flags }];
  });
  return Object.fromEntries(results) as ExperimentResults;
}

/** Whether the user has the second version of the wardrobe. Each screen reads this anew. */
export const useWardrobeV2 = () => useRemoteSwitch(WARDROBE_V2);

/** A plain switch: on if the remote text is exactly "true". */
export function useRemoteSwitch(key: string): TestResult {
  const [result, setResult] = useState({ value: known?.[key] === 'true', isFetched: Boolean(known) });
  useEffect(() => {
    void getRemoteString(key).then((text) => setResult({ value: text === 'true', isFetched: true }));
  }, [key]);
  return result;
}
