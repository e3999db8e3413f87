import { defineConfig } from '@playwright/test';
import { cameraFilm } from './journeys/cameraFilm';
import { findChromium } from './scripts/chromium';

/**
 * Chromium makes a page of its own for the menu below the address bar of each window, and a process ahead of the next
 * page: a sixth of the journeys' work. Only the last list of features counts, so the rest is Playwright's own.
 */
const switchedOff = [
  ...['WebUIOmniboxPopup', 'WebUIOmniboxAimPopup', 'WebUIOmniboxFullPopup', 'SpareRendererForSitePerProcess'],
  ...['AvoidUnnecessaryBeforeUnloadCheckSync', 'DestroyProfileOnBrowserClose', 'HttpsUpgrades'],
  ...[
    'HttpsFirstBalancedModeAutoEnable',
    'LensOverlay',
    'MediaRouter',
    'PaintHolding',
    'ThirdPartyStoragePartitioning',
  ],
  ...['SuppressFullscreenFromUnfocusedView', 'AvoidCorsURLLoaderRestartOnRedirect', 'OptimizationHints'],
  ...['NetworkTimeServiceQuerying', 'AimEnabled', 'PreconnectToSearch'],
];

/** The roads that users take, on a small phone with a camera that shows a drawn face. */
export default defineConfig({
  testDir: 'journeys',
  testMatch: '**/*.journey.ts',
  globalSetup: './journeys/setup.ts',
  fullyParallel: true,
  workers: '125%', // of the processor's cores, as a journey waits half of its time
  // time enough for a busy machine: only what fails anyway waits so long
  timeout: 180_000,
  expect: { timeout: 30_000 },
  retries: 1, // npm test tells of those that needed it: they are to be mended, too
  reporter: [['list']],
  outputDir: 'journeys/.results',
  use: {
    viewport: { width: 375, height: 812 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
    locale: 'en-US',
    permissions: ['camera'],
    actionTimeout: 60_000, // a press that never comes to anything needn't wait for the end of the test
    trace: 'on-first-retry', // recording all of them would take a fifth of the time
    launchOptions: {
      executablePath: findChromium(),
      args: [
        `--disable-features=${switchedOff}`,
        '--use-fake-device-for-media-stream',
        '--use-fake-ui-for-media-stream',
        `--use-file-for-fake-video-capture=${cameraFilm('portrait')}`,
      ],
    },
  },
});
