// npm start: serves the app and its backend on one port.
import { ensurePackages } from './setup.mjs';

ensurePackages();
const { build } = await import('./build.mjs');
const { drawAhead, startBackend } = await import('./backend.mjs');
drawAhead();
await build('web', 'dist-web').catch((failure) => {
  console.error(failure.stdout ?? '', failure.stderr ?? failure);
  process.exit(1);
});
startBackend({ WEB_ROOT: 'dist-web' });
