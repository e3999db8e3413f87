import { defineConfig } from '@playwright/test';
import { cameraFilm } from './journeys/cameraFilm';
import { findChromium } from './scripts/chromium';

/** The roads that users take, on a small phone with a camera that shows a drawn face. */
export default defineConfig({
  testDir: 'journeys',
  testMatch: '**/*.journey.ts',
  globalSetup: './journeys/setup.ts',
  fullyParallel: true,
  workers: 6,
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
    trace: 'retain-on-failure',
    launchOptions: {
      executablePath: findChromium(),
      args: [
        '--use-fake-device-for-media-stream',
        '--use-fake-ui-for-media-stream',
        `--use-file-for-fake-video-capture=${cameraFilm('portrait')}`,
      ],
    },
  },
});
