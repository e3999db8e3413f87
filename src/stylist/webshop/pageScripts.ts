/** What the stylist says of the pictures that were checked, by the ids that the page gave them. */
export type Results = ReadonlyMap<string, { suits: boolean; matchPercent: number }>;

type Facts = { windowHeight: number; windowWidth: number; shopSwitchKey: string; results: Results };

/** Tells the page what its badges need to know. Whether the page listens to swipes already, it knows itself. */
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

/** Tells the page that the result of a tapped picture is there. */
export const readyScript =
  'if (window.variablesForInjectedScript) window.variablesForInjectedScript.dezovUrResultsReady = true; true;';
