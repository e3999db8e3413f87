/* eslint-disable @typescript-eslint/no-require-imports -- the order counts, and import() would make files to be fetched */

require('expo/src/Expo.fx'); // what Expo sets up, without its bridge to native code
const { askAhead, started } = require('./start') as typeof import('./start');

askAhead();

/**
 * Reads the rest of the code when the first requests are on their way. Then a browser renders the app once, with all
 * that it needs.
 */
void started.then(async () => {
  const { createElement } = require('react') as typeof import('react');
  const { createRoot } = require('react-dom/client') as typeof import('react-dom/client');
  const { Providers, TmpApp } = require('./TmpApp') as typeof import('./TmpApp');
  await Providers.preload().catch(() => {}); // the app itself shows this error
  const root = document.getElementById('root');
  if (root) createRoot(root).render(createElement(TmpApp));
});
