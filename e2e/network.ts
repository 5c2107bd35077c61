import { test as base } from '@playwright/test';
import { startNetwork } from '../tools/startNetwork.mjs';
import { beginInTheMorning, countEveryPress, MORNING } from './clock';
import { connectControl, type Control } from './control';
import { leaveOutNews } from './enter';

interface OfJourney {
  /** Whether the news of this version is shown after the first visit. */
  hasNews: boolean;
  /** Changes the local network. Changes are reset after each test. */
  control: Control;
}

interface OfWorker {
  /** The address of the worker's own local network. */
  network: string;
}

export const test = base.extend<OfJourney, OfWorker>({
  network: [
    // oxlint-disable-next-line no-empty-pattern -- Playwright reads the names of fixtures from it
    async ({}, provide) => {
      const { address, stop } = await startNetwork();
      await provide(address);
      stop();
    },
    { scope: 'worker' },
  ],
  hasNews: [false, { option: true }],
  page: async ({ page, hasNews }, provide) => {
    await beginInTheMorning(page.context());
    await countEveryPress(page.context());
    if (!hasNews) await leaveOutNews(page);
    // During development, saved files would reload the page in the middle of a test.
    if (process.env.DEV_SERVER) await page.routeWebSocket(/./, () => undefined);
    await provide(page);
  },
  baseURL: ({ network }, provide) => provide(network),
  control: [
    async ({ network }, provide) => {
      const control = connectControl(network);
      // The previous test's page may have sent a last request after the reset.
      await control('reset', { only: 'journal' });
      await control('clock', { now: MORNING });
      // After the clock, on which the accounts' data depends.
      await control('reset', { only: 'accounts' });
      await provide(control);
      await control('reset');
    },
    { auto: true },
  ],
});

export { expect } from '@playwright/test';
