// Builds the app with Expo, and leaves out what stands already.
import { execFile } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { promisify } from 'node:util';
import { root } from './setup.mjs';

const sources = ['src', 'assets', 'index.ts', 'app.json', 'tsconfig.json', 'package-lock.json'];

function* filesOf(name) {
  const full = path.join(root, name);
  if (!existsSync(full)) return;
  const found = statSync(full);
  if (!found.isDirectory()) yield `${name} ${found.size} ${found.mtimeMs}`;
  else for (const inner of readdirSync(full).sort()) yield* filesOf(path.join(name, inner));
}

/** Changes with every source file and every setting that goes into the bundle. */
function fingerprint() {
  const hash = createHash('sha256').update(process.version);
  for (const name of sources) for (const file of filesOf(name)) hash.update(file);
  for (const name of Object.keys(process.env).sort())
    if (name.startsWith('EXPO_PUBLIC_')) hash.update(`${name}=${process.env[name]}`);
  return hash.digest('hex');
}

/** Exports the app for "web", "android" or "ios" into a folder; answers Expo's own words. */
export async function build(platform, folder, env = {}) {
  const stamp = path.join(root, folder, '.built');
  const wanted = `${fingerprint()} ${JSON.stringify(env)}`;
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return 'up to date';
  const { stdout, stderr } = await promisify(execFile)(
    process.execPath,
    ['node_modules/expo/bin/cli', 'export', '-p', platform, '--output-dir', folder],
    {
      cwd: root,
      env: { ...process.env, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', CI: '1', ...env },
      maxBuffer: 1e8,
    },
  );
  writeFileSync(stamp, wanted);
  return stdout + stderr;
}
