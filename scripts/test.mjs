// npm test: runs all checks, most of them side by side. The last line says how many have passed and failed.
import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { getPriority, setPriority } from 'node:os';
import path from 'node:path';
import { ensureChromium, ensurePackages, root } from './setup.mjs';
import { writeTwinsCheck } from './webTwins.mjs';

// more room for short-lived objects: a tenth less work for Jest
process.env.NODE_OPTIONS = `--max-semi-space-size=128 ${process.env.NODE_OPTIONS ?? ''}`;
ensurePackages();
const chromium = ensureChromium();
const { build } = await import('./build.mjs');
const results = path.join(root, 'node_modules', '.test-results');
rmSync(results, { recursive: true, force: true });
mkdirSync(results, { recursive: true });

/**
 * The browser journeys take longest, and have to wait for the web build. So these two have the processor first, with
 * lint, which has a single thread. All else takes what they leave: 5 means a third of their share.
 */
function run(command, args, { env = {}, isFirst = false } = {}) {
  return new Promise((done, fail) => {
    let said = '';
    const child = spawn(command, args, { cwd: root, env: { ...process.env, FORCE_COLOR: '0', ...env } });
    if (!isFirst) setPriority(child.pid, Math.min(getPriority() + 5, 19));
    const hear = (text) => (said += text);
    child.stdout.on('data', hear);
    child.stderr.on('data', hear);
    child.on('exit', (code) => (code === 0 ? done(said) : fail(said)));
  });
}
const bin = (name) => path.join('node_modules', '.bin', name);
const tool = (name, ...args) => run(bin(name), args);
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
    () => run(bin('jest'), list, { env }),
    () => {
      const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = read(report);
      return [numPassedTests, numFailedTests + numRuntimeErrorTestSuites];
    },
  );
}

async function unitTests() {
  await jest('unit tests, component tests as on an iPhone', 'iphone.json');
  // with the code that the first run has translated
  await jest('component tests as on an Android phone', 'android.json', ['--selectProjects', 'app'], {
    PHONE: 'android',
  });
}

const journeys = () =>
  step(
    'browser journeys',
    () =>
      run(bin('playwright'), ['test', '--reporter=list,json'], {
        isFirst: true,
        env: { CHROMIUM: chromium, PLAYWRIGHT_JSON_OUTPUT_NAME: path.join(results, 'journeys.json') },
      }),
    () => {
      const { expected, flaky, unexpected } = read('journeys.json').stats;
      if (flaky) console.log(`! ${flaky} of the browser journeys passed only at the second try`);
      return [expected + flaky, unexpected];
    },
  );

const buildPhones = `import('./scripts/build.mjs').then(({ build }) => build('android ios', 'dist-phones'))`;
const phoneBuilds = () => step('Android and iOS builds', () => run(process.execPath, ['-e', buildPhones]));

const checks = () =>
  Promise.all([
    step('format and order of imports', () => tool('biome', 'check', '.')),
    step('structure', () => run(process.execPath, ['scripts/structure.mjs'])),
    step('types', () => tool('tsc', '--noEmit', '--incremental', '-p', writeTwinsCheck())),
    step('lint', () => run(bin('eslint'), ['.', '--cache', '--max-warnings=0'], { isFirst: true })),
  ]);

await Promise.all([webBuild.then(journeys), webBuild.then(phoneBuilds), unitTests(), checks()]);
console.log(`${passed} passed, ${failed} failed`);
process.exitCode = failed ? 1 : 0;
