import type { BrowserContext, Page } from '@playwright/test';
import { createWorld } from '../server/world';
import type { Control } from './control';

/** When each journey begins, for the company and for the browser, unless it says otherwise: a Tuesday, all vehicles run. */
export const MORNING = '2027-01-05T08:20:00+01:00';

/** Sets the browser's clock and nothing else: `page.clock` would also stand in for its timers and for what it remembers. */
export const beginInTheMorning = (context: BrowserContext) =>
  context.addInitScript(
    ahead => {
      const machine = Date;
      const now = () => machine.now() + ahead;
      globalThis.Date = new Proxy(machine, {
        construct: (target, given, type) => Reflect.construct(target, given.length ? given : [now()], type),
        get: (target, name) => (name === 'now' ? now : Reflect.get(target, name)),
      });
    },
    Date.parse(MORNING) - Date.now(),
  );

/** From here on `page.clock` says what time it is, and moves the timers with it. */
export const takeTheClock = async (page: Page, now = MORNING) => {
  await page.context().addInitScript(() => {
    globalThis.Date = Date.prototype.constructor as DateConstructor;
  });
  await page.clock.install({ time: now });
};

/** Everything stands still at one moment: the world here and the company's. The browser's clock goes on from there. */
export const stopTheClock = async (page: Page, control: Control, now: string) => {
  await control('clock', { now, rate: 0 });
  await takeTheClock(page, now);
  const world = createWorld();
  world.clock.stop();
  world.clock.set(Date.parse(now));
  return world;
};
