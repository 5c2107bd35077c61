import type { Page } from '@playwright/test';
import { createWorld } from '../server/world';
import type { Control } from './control';

/** Everything stands still at one moment: the world here and the company's. The browser's clock goes on from there. */
export const stopTheClock = async (page: Page, control: Control, now: string) => {
  await control('clock', { now, rate: 0 });
  await page.clock.install({ time: new Date(now) });
  const world = createWorld();
  world.clock.stop();
  world.clock.set(Date.parse(now));
  return world;
};
