// npm run bench: how long the first usable screen takes on a slow phone, against a blank Expo page in the same run.
import { execFileSync, spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { ensureChromium, ensurePackages, root } from './setup.mjs';

ensurePackages();
const { chromium } = await import('@playwright/test');
const { build } = await import('./build.mjs');
const rounds = Number(process.argv[2] ?? 15);

await build('web', 'dist-web');
execFileSync(
  process.execPath,
  [path.join(root, 'node_modules/expo/bin/cli'), 'export', '-p', 'web', '--output-dir', path.join(root, 'dist-blank')],
  {
    cwd: path.join(root, 'scripts/blankPage'),
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', CI: '1' },
  },
);

/** Both pages come from the same backend, so that only what is in them differs. */
async function serve(folder, port) {
  const data = mkdtempSync(path.join(tmpdir(), 'orvelle-'));
  const server = spawn(process.execPath, ['--import', 'tsx', 'backend/index.ts'], {
    cwd: root,
    env: { ...process.env, PORT: String(port), DATA_DIR: data, WEB_ROOT: folder },
    stdio: 'ignore',
  });
  const url = `http://localhost:${port}`;
  const answers = () =>
    fetch(`${url}/api/health`).then(
      () => true,
      () => false,
    );
  while (!(await answers())) await new Promise((resume) => setTimeout(resume, 50));
  const stop = () => {
    server.kill();
    rmSync(data, { recursive: true, force: true });
  };
  return { url, stop };
}

/**
 * In the page: tells when something can be read, or pressed where there is a button, with nothing lying over it. By a line
 * in the console, as whoever asks the page has it run further scripts meanwhile.
 */
function watchForUse() {
  const look = () => {
    const target = document.querySelector('[role=button], [role=checkbox]') ?? document.querySelector('#root [dir]');
    const box = target?.getBoundingClientRect();
    const top = box?.width && document.elementFromPoint(box.x + box.width / 2, box.y + box.height / 2);
    if (top && (target.contains(top) || top.contains(target))) console.debug(`usable ${performance.now()}`);
    else requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
}

const pages = { blank: await serve('dist-blank', 8180), app: await serve('dist-web', 8181) };
const browser = await chromium.launch({ executablePath: ensureChromium() || undefined });
const times = { blank: [], app: [] };
for (let round = 0; round <= rounds; round++)
  for (const [name, { url }] of Object.entries(pages)) {
    const context = await browser.newContext({
      viewport: { width: 375, height: 812 },
      deviceScaleFactor: 2,
      isMobile: true,
      hasTouch: true,
    });
    const page = await context.newPage();
    const devTools = await context.newCDPSession(page);
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    await page.addInitScript(watchForUse);
    const told = page.waitForEvent('console', (message) => message.text().startsWith('usable '));
    await page.goto(url, { waitUntil: 'commit' });
    const time = Number((await told).text().slice('usable '.length));
    if (round) times[name].push(time); // the first round only warms up
    await context.close();
  }
await browser.close();
for (const { stop } of Object.values(pages)) stop();

const median = (values) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];
const [blank, app] = [median(times.blank), median(times.app)];
console.log(`blank page ${blank.toFixed(0)} ms, Orvelle ${app.toFixed(0)} ms, ratio ${(app / blank).toFixed(2)}`);
