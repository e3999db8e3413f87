import { fork, spawn } from 'node:child_process';
import { setPriority } from 'node:os';
import { root } from './setup.mjs';

const threads = { UV_THREADPOOL_SIZE: '8' };

/**
 * Draws the first screens' pictures in the background. They are kept, so the next time this has nothing to do. Returns
 * the process that draws.
 */
export function drawAhead() {
  const options = { cwd: root, execArgv: ['--import', 'tsx'], env: { ...threads, ...process.env } };
  const artist = fork('backend/pictures/drawAhead.ts', options);
  setPriority(artist.pid, 10); // the build comes first
  return artist;
}

/** Starts the local backend as a process of its own. When one of the two processes ends, so does the other. */
export function startBackend(env = {}) {
  const server = spawn(process.execPath, ['--import', 'tsx', 'backend/index.ts'], {
    cwd: root,
    stdio: 'inherit',
    env: { ...threads, ...process.env, ...env },
  });
  server.on('exit', (code) => process.exit(code ?? 1));
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal));
  // when npm is ended by a signal, this script goes on without it: it ends once its parent process is gone
  const parent = process.ppid;
  setInterval(() => process.ppid !== parent && server.kill(), 500).unref();
  return server;
}
