// npm run dev: the app with hot reload. Expo's server has the usual port, the backend the next one.
import { spawn } from 'node:child_process';
import { ensurePackages, root } from './setup.mjs';

ensurePackages();
const { drawAhead, startBackend } = await import('./backend.mjs');
drawAhead();
const port = Number(process.env.PORT ?? 8600);
const backend = `http://localhost:${port + 1}`;
startBackend({ PORT: String(port + 1), WEB_ROOT: '' });
const metro = spawn(process.execPath, ['node_modules/expo/bin/cli', 'start', '--port', String(port)], {
  cwd: root,
  stdio: 'inherit',
  env: {
    EXPO_NO_TELEMETRY: '1',
    EXPO_OFFLINE: '1',
    EXPO_PUBLIC_API_HOST: `${backend}/api/`,
    EXPO_PUBLIC_STATIC_MEDIA_URL: `${backend}/static`,
    EXPO_PUBLIC_OUTSIDE_URL: `${backend}/outside`,
    EXPO_PUBLIC_SITE_URL: `${backend}/site`,
    ...process.env,
  },
});
process.on('exit', () => metro.kill());
metro.on('exit', () => process.exit());
