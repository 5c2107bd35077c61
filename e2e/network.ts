import { test as base } from '@playwright/test';
import { beginInTheMorning, MORNING } from './clock';
import { connectControl, type Control } from './control';
import { leaveOutNews } from './enter';
import { startNetwork } from './startNetwork';

interface OfJourney {
  /** Whether the news of this version waits at the end of the way in, as it does for travellers. */
  hasNews: boolean;
  /** Changes the local network; whatever a journey changed is undone after it. */
  control: Control;
}

interface OfWorker {
  /** The address of a local network that no other worker sees. */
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
    if (!hasNews) await leaveOutNews(page);
    // While the app is being written, every saved file would start the page anew in the middle of a journey.
    if (process.env.DEV_SERVER) await page.routeWebSocket(/./, () => undefined);
    await provide(page);
  },
  baseURL: ({ network }, provide) => provide(network),
  control: [
    async ({ network }, provide) => {
      const control = connectControl(network);
      // The page of the journey before was still open when that journey was undone, and may have had a last word.
      await control('reset', { only: 'journal' });
      await control('clock', { now: MORNING });
      // What accounts hold is dated by the clock.
      await control('reset', { only: 'accounts' });
      await provide(control);
      await control('reset');
    },
    { auto: true },
  ],
});

export { expect } from '@playwright/test';
