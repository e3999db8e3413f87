/* eslint-disable @typescript-eslint/no-require-imports -- the order counts */

require('expo/src/Expo.fx'); // what Expo sets up, without its bridge to native code
const { askAhead } = require('./start') as typeof import('./start');

// Most of the code arrives and runs after the first requests were sent. scripts/quickStart.mjs makes the page load what
// this file imports late, so that it is already on its way.
void askAhead()
  .then(() => import('./draw.web'))
  .then(({ draw }) => draw());
