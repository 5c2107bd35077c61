import { defineConfig } from '@playwright/test';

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
    // A screen on its way out would be found beside the one that takes its place.
    contextOptions: { reducedMotion: 'reduce' },
    launchOptions: {
      executablePath: process.env.CHROMIUM ?? 'chromium',
      args: [
        '--disable-quic',
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
      ],
    },
    // A journey's answers must reach the page, and the app must come from the build at hand.
    serviceWorkers: 'block',
    screenshot: 'only-on-failure',
    // Filming every page would cost a busy machine more than the journeys themselves.
    trace: { mode: 'retain-on-failure', screenshots: false },
  },
});
