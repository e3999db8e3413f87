import { askAhead, started } from './start';

askAhead();

/** The rest is read once the first requests are under way. Then a browser draws the app once, with all that it needs. */
void started.then(async () => {
  /* eslint-disable @typescript-eslint/no-require-imports -- import() would make a file of its own, to be fetched */
  const { registerRootComponent } = require('expo') as typeof import('expo');
  const { Providers, TmpApp } = require('./TmpApp') as typeof import('./TmpApp');
  await Providers.preload().catch(() => {}); // the app tells of it itself
  registerRootComponent(TmpApp);
});
