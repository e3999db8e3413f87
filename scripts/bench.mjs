// npm run bench: how long it takes on a slow phone until the first screen can be used, for a new and for a returning
// user, compared with a blank Expo page in the same run; then how the longest lists scroll.
import { execFileSync, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { drawAhead } from './backend.mjs';
import { lists, scroll } from './benchScroll.mjs';
import { ensureChromium, ensurePackages, root } from './setup.mjs';

ensurePackages();
const { chromium } = await import('@playwright/test');
const { build } = await import('./build.mjs');
const rounds = Number(process.argv[2] ?? 15);

const pictures = once(drawAhead(), 'exit'); // a backend that still draws would take the browser's time
await build('web', 'dist-web');
execFileSync(
  process.execPath,
  [path.join(root, 'node_modules/expo/bin/cli'), 'export', '-p', 'web', '--output-dir', path.join(root, 'dist-blank')],
  {
    cwd: path.join(root, 'scripts/blankPage'),
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', CI: '1' },
  },
);

await pictures;

/** Serves a built page with a backend of its own. Both pages are served alike, so that only their content differs. */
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

/** What shows that a page can be used. The app's tab bar doesn't count: it may be there before the home screen. */
const firstText = '#root [dir]';
const firstButton = '[role=button], [role=checkbox]';

/**
 * Runs in the page. Reports when the first element of this kind is visible and nothing covers it. It does so by a line
 * in the console, since the test is still running other scripts in the page.
 */
function watchForUse(kind) {
  const look = () => {
    const target = document.querySelector(kind);
    const box = target?.getBoundingClientRect();
    const top = box?.width && document.elementFromPoint(box.x + box.width / 2, box.y + box.height / 2);
    if (top && (target.contains(top) || top.contains(target))) console.debug(`usable ${performance.now()}`);
    else requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
}

const [blank, app] = [
  await serve('dist-blank', Number(process.env.PORT ?? 8180)),
  await serve('dist-web', Number(process.env.PORT ?? 8180) + 1),
];
const browser = await chromium.launch({ executablePath: ensureChromium() || undefined });
const newPhone = () =>
  browser.newContext({ viewport: { width: 375, height: 812 }, deviceScaleFactor: 2, isMobile: true, hasTouch: true });

/** Milliseconds until the page can be used. Empties the browser's cache first, as all code is new after an update. */
async function timeOf(phone, { url }, kind) {
  const page = await phone.newPage();
  const devTools = await phone.newCDPSession(page);
  await devTools.send('Network.clearBrowserCache');
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.addInitScript(watchForUse, kind);
  const told = page.waitForEvent('console', (message) => message.text().startsWith('usable '));
  await page.goto(url, { waitUntil: 'commit' });
  const time = Number((await told).text().slice('usable '.length));
  await page.close();
  return time;
}

async function signIn(phone) {
  const page = await phone.newPage();
  const press = (name) => page.getByRole('button', { name, exact: true }).tap();
  await page.goto(app.url);
  await press('Have an account? sign in');
  await page.getByPlaceholder('Email').fill('ann@example.com');
  await press('Continue');
  await page.getByPlaceholder('Password').fill('password1');
  await press('Continue');
  await page.getByRole('tab', { name: 'Profile' }).waitFor();
  await page.waitForFunction(() => localStorage.getItem('root')?.includes('"agree":true'));
  await page.close();
}

const known = await newPhone();
await signIn(known);
const times = { 'blank page': [], 'first start': [], "returning user's home": [] };
for (let round = 0; round <= rounds; round++) {
  const fresh = await newPhone();
  const inTurn = [
    await timeOf(fresh, blank, firstText),
    await timeOf(fresh, app, firstButton),
    await timeOf(known, app, firstButton),
  ];
  if (round) Object.values(times).forEach((list, n) => list.push(inTurn[n])); // the first round only warms up
  await fresh.close();
}

const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
const base = median(times['blank page']);
for (const [name, list] of Object.entries(times))
  console.log(`${name.padEnd(22)} ${median(list).toFixed(0).padStart(5)} ms  ${(median(list) / base).toFixed(2)}`);

for (const list of lists) {
  const { usual, longest, blank, growth } = await scroll(known, app.url, list);
  const text = `a frame takes ${usual} ms, the longest ${longest}; blank ${blank} %; memory +${growth} MB`;
  console.log(`${list.name}: ${text}`);
}
await browser.close();
blank.stop();
app.stop();
