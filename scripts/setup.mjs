// Needs nothing but Node itself, as it installs the packages.
import { execFileSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import path from 'node:path';
import { findChromium } from './chromium.js';

export const root = path.resolve(import.meta.dirname, '..');
const environment = { ...process.env, EXPO_NO_TELEMETRY: '1' };

export function run(command, args, env = {}) {
  execFileSync(command, args, { cwd: root, stdio: 'inherit', env: { ...environment, ...env } });
}

/** Installs the packages if npm's list of what it has installed is missing, or older than the lock file. */
export function ensurePackages() {
  const changed = (name) => statSync(path.join(root, name), { throwIfNoEntry: false })?.mtimeMs ?? 0;
  if (changed('node_modules/.package-lock.json') >= changed('package-lock.json')) return;
  console.log('Installing packages …');
  run('npm', ['ci', '--include=dev', '--no-audit', '--no-fund', '--prefer-offline', '--loglevel=error']);
}

/** Finds a Chromium for the browser tests, or installs one. Returns its path; "" means Playwright's own. */
export function ensureChromium() {
  const found = findChromium();
  if (found) return found;
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium …');
    const quiet = { DEBIAN_FRONTEND: 'noninteractive' };
    run('apt-get', ['update', '-qq'], quiet);
    run('apt-get', ['install', '-y', '-qq', '--no-install-recommends', 'chromium', 'fonts-dejavu-core'], quiet);
    return findChromium() ?? '';
  }
  run('npx', ['playwright', 'install', 'chromium']);
  return '';
}
