import { createContext, useContext, useEffect, useState } from 'react';
import { platform } from '@/device/platform';
import { fetchRemoteConfig } from '@/device/remoteConfig';
import { setAnalyticsUserProperty } from '@/telemetry/KivAnalytics';
import { KivAmplitudeAnalyticsPropertiesEnum } from '@/telemetry/userProperties';
import { parseStored } from './keyValue';
import { retries, withTimeLimit } from '@/general/retries';
import { sharedState, useShared } from './sharedState';
import { type Experiment, experiments } from './tables/experiments';

/** Remote keys that are read on their own. */
export const WARDROBE_V2 = 'wardrobe_v2';
export const NEW_WHITE_PAPER_FLOW = 'new_white_paper_flow';
export const SMARTLOOK_TURNED_OFF = 'smartlook_turned_off';

/** Every result reads as off until it is fetched: wait for `isFetched` before a decision that can't be taken back. */
export type TestResult = { value: boolean; isFetched: boolean };
/** `value` is the user's group, false for "baseline". The two flags hold on every phone, `value` may not. */
export type GroupResult = { value: string | false; isFetched: boolean; isVariantA: boolean; isVariantB: boolean };

type ResultOf<Test> = Test extends { kind: 'ab' }
  ? GroupResult
  : Test extends { data: infer Data }
    ? TestResult & { data: Data }
    : TestResult;
export type ExperimentResults = { [Name in keyof typeof experiments]: ResultOf<(typeof experiments)[Name]> };

/** What the configuration says of one experiment. The source "default" marks the app's own fallback. */
type TestValue = { source?: string; value?: string; data?: object };

const fallback = '{"source": "default", "value": "baseline"}';
const limitMs = 5_000;
let fetched: Promise<Record<string, string> | null> | undefined;
/** The configuration, once it has come. */
let known: Record<string, string> | undefined;

/** The remote configuration's text for a key, fetched once in a run. Never fails: then it answers the fallback. */
export async function getRemoteString(key: string): Promise<string> {
  fetched ??= withTimeLimit(retries(fetchRemoteConfig), limitMs).catch(() => null);
  const config = await fetched;
  known = config ?? {};
  return config ? (config[key] ?? '') : fallback;
}

export const notFetched = resultsOf({}, false);
/** As for users who take part in none. */
export const allOff = resultsOf({}, true);

const results = sharedState(notFetched, { outlastsUser: true });

/** For the gallery and tests: the screens inside see these in place of their own. */
export const StagedExperiments = createContext<Partial<ExperimentResults> | null>(null);

/** The results of all experiments, as far as they are known: read them early, and no screen has to wait for them. */
export function useExperiments(): ExperimentResults {
  const found = useShared(results);
  const staged = useContext(StagedExperiments);
  return staged ? { ...found, ...staged } : found;
}

let reading: Promise<ExperimentResults> | undefined;
/** Reads all experiments, once in a run, and tells analytics which groups the user is in. */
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

/** Whether the user has the second wardrobe. Each screen reads it anew. */
export const useWardrobeV2 = () => useRemoteSwitch(WARDROBE_V2);

/** A plain switch: on when the remote text is exactly "true". */
export function useRemoteSwitch(key: string): TestResult {
  const [result, setResult] = useState({ value: known?.[key] === 'true', isFetched: Boolean(known) });
  useEffect(() => {
    void getRemoteString(key).then((text) => setResult({ value: text === 'true', isFetched: true }));
  }, [key]);
  return result;
}
