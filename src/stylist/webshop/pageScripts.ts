/** The results for the checked pictures, by the ids that the page has given them. */
export type Results = ReadonlyMap<string, { suits: boolean; matchPercent: number }>;

type Facts = { windowHeight: number; windowWidth: number; shopSwitchKey: string; results: Results };

/**
 * Passes the page the data for its badges. Only the page knows whether it listens to swipes already, so that value
 * stays.
 */
export function factsScript({ results, ...facts }: Facts) {
  const found = [...results.values()];
  const record = JSON.stringify({
    ...facts,
    arrayOfKeysOfMap: [...results.keys()],
    arrayOfSuitsValuesOfMap: found.map(({ suits }) => String(suits)),
    arrayOfMatchPercentValuesOfMap: found.map(({ matchPercent }) => matchPercent),
  });
  return `window.variablesForInjectedScript = {
  ...${record},
  isTouchEventListenersExist: Boolean(window.variablesForInjectedScript?.isTouchEventListenersExist),
};
true;`;
}

/** Tells the page that the result for a tapped picture is there. */
export const readyScript =
  'if (window.variablesForInjectedScript) window.variablesForInjectedScript.dezovUrResultsReady = true; true;';
