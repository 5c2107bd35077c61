import type { BrowserContext, Page } from '@playwright/test';
import { moveClock } from '../phone/native/clock';
import { createWorld } from '../server/world';
import type { Control } from './control';

/** The time at which every test starts, on the server and in the browser: a Tuesday, on which all vehicles run. */
export const MORNING = '2027-01-05T08:20:00+01:00';

/** Only sets the browser's clock. `page.clock` would also replace its timers and `performance`. */
export const beginInTheMorning = (context: BrowserContext) =>
  context.addInitScript(moveClock, Date.parse(MORNING) - Date.now());

/** Playwright presses faster than people do, which the app would take for double taps. */
export const countEveryPress = (context: BrowserContext) =>
  context.addInitScript(() => {
    globalThis.countsEveryPress = true;
  });

/** Meanwhile the app drops the second press of a double tap, as it does for travellers. */
export const dropDoubleTaps = async (page: Page, press: () => Promise<void>) => {
  const count = (isOn: boolean) => page.evaluate(on => void (globalThis.countsEveryPress = on), isOn);
  await count(false);
  await press();
  await count(true);
};

/** From here on `page.clock` controls the time and the timers. */
export const takeTheClock = async (page: Page, now = MORNING) => {
  await page.context().addInitScript(() => {
    globalThis.Date = Date.prototype.constructor as DateConstructor;
  });
  await page.clock.install({ time: now });
  // Else a request that runs while time jumps ahead would time out, and the app would think that it is offline.
  await page.context().addInitScript(() => {
    AbortSignal.timeout = () => new AbortController().signal;
  });
};

/** Stops all clocks at this moment: the test's world, the server's, and the start of the browser's. */
export const stopTheClock = async (page: Page, control: Control, now: string) => {
  await control('clock', { now, rate: 0 });
  await takeTheClock(page, now);
  const world = createWorld();
  world.clock.stop();
  world.clock.set(Date.parse(now));
  return world;
};
