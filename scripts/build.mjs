// Builds the app with Expo, unless nothing has changed since the last build.
import { execFile } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { promisify } from 'node:util';
import { quickenStart } from './quickStart.mjs';
import { root } from './setup.mjs';

const sources = [
  'src',
  'art',
  'assets',
  'public',
  'index.ts',
  'app.json',
  'app.config.js',
  'tsconfig.json',
  'package-lock.json',
];

function* filesOf(name) {
  const full = path.join(root, name);
  if (!existsSync(full)) return;
  const found = statSync(full);
  if (!found.isDirectory()) yield `${name} ${found.size} ${found.mtimeMs}`;
  else for (const inner of readdirSync(full).sort()) yield* filesOf(path.join(name, inner));
}

/**
 * In the browser's build, imports are read once instead of at each use: a tenth less code, and a tenth less time at the
 * start. This only works if no modules import each other, packages included, and if no export ever changes:
 * quickStart.mjs and the linter check that.
 */
const lean = { EXPO_UNSTABLE_LIVE_BINDINGS: 'false' };

const hashOf = (texts) => texts.reduce((hash, text) => hash.update(text), createHash('sha256')).digest('hex');

/** Builds the app for "web", or for "android" and "ios", into a folder. Resolves to Expo's output. */
export async function build(platforms, folder, env = {}, warn = console.warn) {
  const all = { ...process.env, ...env };
  const settings = Object.keys(all)
    .filter((name) => name.startsWith('EXPO_PUBLIC_'))
    .sort()
    .map((name) => `${name}=${all[name]}`);
  // Metro caches code with the settings written into it, in the temporary folder: each set of settings gets its own
  const cache = path.join(root, 'node_modules', '.cache', `metro-${hashOf(settings).slice(0, 8)}`);
  mkdirSync(cache, { recursive: true });

  const stamp = path.join(root, folder, '.built');
  const wanted = hashOf([process.version, ...settings, ...sources.flatMap((name) => [...filesOf(name)])]);
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return 'up to date';
  const asked = platforms.split(' ').flatMap((platform) => ['-p', platform]);
  const { stdout, stderr } = await promisify(execFile)(
    process.execPath,
    ['node_modules/expo/bin/cli', 'export', ...asked, '--output-dir', folder],
    {
      cwd: root,
      env: {
        ...all,
        ...(platforms === 'web' && lean),
        TMPDIR: cache,
        EXPO_NO_TELEMETRY: '1',
        EXPO_OFFLINE: '1',
        CI: '1',
      },
      maxBuffer: 1e8,
    },
  );
  if (platforms === 'web') quickenStart(path.join(root, folder), warn);
  writeFileSync(stamp, wanted);
  return stdout + stderr;
}
