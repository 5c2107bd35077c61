import { defineConfig } from '@playwright/test';
import { findChromium } from './tools/chromium.mjs';

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'test-results',
  fullyParallel: true,
  workers: 4,
  timeout: 90_000,
  expect: { timeout: 20_000 },
  retries: process.env.CI ? 2 : 0,
  reporter: [['list']],
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    actionTimeout: 20_000,
    locale: 'en-GB',
    timezoneId: 'Europe/Brussels',
    // Without animations, since a test could otherwise find elements of the screen that is being closed.
    contextOptions: { reducedMotion: 'reduce' },
    launchOptions: {
      executablePath: await findChromium(),
      args: [
        '--disable-quic',
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
      ],
    },
    // Else tests couldn't simulate answers, and might use files of an earlier build.
    serviceWorkers: 'block',
    screenshot: 'only-on-failure',
    // Recording screenshots would slow down the tests too much.
    trace: { mode: 'retain-on-failure', screenshots: false },
  },
});
