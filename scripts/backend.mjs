// Starts the local backend as a process of its own and ends with it.
import { spawn } from 'node:child_process';
import { root } from './setup.mjs';

export function startBackend(env = {}) {
  const server = spawn(process.execPath, ['--import', 'tsx', 'backend/index.ts'], {
    cwd: root,
    stdio: 'inherit',
    env: { UV_THREADPOOL_SIZE: '8', ...process.env, ...env },
  });
  server.on('exit', (code) => process.exit(code ?? 1));
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal));
  // npm, ended by a signal, leaves its script behind: stop when the parent is gone
  const parent = process.ppid;
  setInterval(() => process.ppid !== parent && server.kill(), 500).unref();
  return server;
}
