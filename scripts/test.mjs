// npm test: runs all checks, most of them side by side. The last line says how many have passed and failed.
import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import path from 'node:path';
import { ensureChromium, ensurePackages, root } from './setup.mjs';
import { writeTwinsCheck } from './webTwins.mjs';

ensurePackages();
const chromium = ensureChromium();
const { build } = await import('./build.mjs');
const results = path.join(root, 'node_modules', '.test-results');
rmSync(results, { recursive: true, force: true });
mkdirSync(results, { recursive: true });

function run(command, args, env = {}) {
  return new Promise((done, fail) => {
    let said = '';
    const child = spawn(command, args, { cwd: root, env: { ...process.env, FORCE_COLOR: '0', ...env } });
    const hear = (text) => (said += text);
    child.stdout.on('data', hear);
    child.stderr.on('data', hear);
    child.on('exit', (code) => (code === 0 ? done(said) : fail(said)));
  });
}
const tool = (name, ...args) => run(path.join('node_modules', '.bin', name), args);
const read = (name) => JSON.parse(readFileSync(path.join(results, name), 'utf8'));

let passed = 0;
let failed = 0;
/** Runs a step and prints its result. It counts as one check, or as many as `count` finds in its report. */
async function step(name, work, count) {
  const start = Date.now();
  let said = '';
  let good = true;
  try {
    said = await work();
  } catch (failure) {
    good = false;
    said = failure.stdout ? failure.stdout + failure.stderr : String(failure.stack ?? failure);
  }
  let [yes, no] = good ? [1, 0] : [0, 1];
  try {
    if (count) [yes, no] = count();
  } catch {
    // there is no report, as the step itself has failed
  }
  if (!good && no === 0) no = 1;
  passed += yes;
  failed += no;
  const seconds = ((Date.now() - start) / 1000).toFixed(1);
  console.log(`${no ? '✗' : '✓'} ${name} (${count ? `${yes} passed, ${no} failed, ` : ''}${seconds} s)`);
  if (no) console.log(said);
}

/** A build that only warns that the app would be slow fails here. */
const refuse = (warning) => {
  throw new Error(warning);
};
const webBuild = step('web build', () => build('web', 'dist-test', { EXPO_PUBLIC_GALLERY: '1' }, refuse));

/** Runs Jest with the settings of jest.config.js. */
function jest(name, report, args = [], env = {}) {
  const list = ['--json', `--outputFile=${path.join(results, report)}`, ...args];
  return step(
    name,
    () => run(path.join('node_modules', '.bin', 'jest'), list, env),
    () => {
      const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = read(report);
      return [numPassedTests, numFailedTests + numRuntimeErrorTestSuites];
    },
  );
}

const checks = [
  step('format and order of imports', () => tool('biome', 'check', '.')),
  step('lint', () => tool('eslint', '.', '--cache', '--max-warnings=0')),
  step('structure', () => run(process.execPath, ['scripts/structure.mjs'])),
  step('types', () => tool('tsc', '--noEmit', '--incremental')),
  step('types of the browser’s own files', () => tool('tsc', '--noEmit', '-p', writeTwinsCheck())),
  jest('unit tests, component tests as on an iPhone', 'iphone.json'),
];
await webBuild;
await Promise.all(checks);
const builds = (async () => {
  await step('Android build', () => build('android', 'dist-android'));
  await step('iOS build', () => build('ios', 'dist-ios'));
  const few = ['--selectProjects', 'app', '--maxWorkers=2']; // the browser journeys run at the same time
  await jest('component tests as on an Android phone', 'android.json', few, { PHONE: 'android' });
})();
await step(
  'browser journeys',
  () =>
    run(path.join('node_modules', '.bin', 'playwright'), ['test', '--reporter=list,json'], {
      CHROMIUM: chromium,
      PLAYWRIGHT_JSON_OUTPUT_NAME: path.join(results, 'journeys.json'),
    }),
  () => {
    const { expected, flaky, unexpected } = read('journeys.json').stats;
    if (flaky) console.log(`! ${flaky} of the browser journeys passed only at the second try`);
    return [expected + flaky, unexpected];
  },
);
await builds;
console.log(`${passed} passed, ${failed} failed`);
process.exitCode = failed ? 1 : 0;
