import { chromium } from '@playwright/test';
import { findChromium } from '../../tools/chromium.mjs';
import { startNetwork } from '../../tools/startNetwork.mjs';

/** A weekday morning with many vehicles in service. */
const MOMENT = '2027-01-05T08:20:00+01:00';
const SLOWER = 4;
const RUNS = 5;

// Automated browsers listen for errors, and would parse a whole script again to locate each caught one. Normal browsers
// don't.
const NO_SECOND_READING = '--js-flags=--no-enable-lazy-source-positions';

const median = values => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

/** Scripts press faster than people do, which the app would take for double taps. */
const countEveryPress = context =>
  context.addInitScript(() => {
    globalThis.countsEveryPress = true;
  });

/** The storage of a browser after a first visit. */
const meet = async (browser, address) => {
  const context = await browser.newContext({ baseURL: address });
  await countEveryPress(context);
  const page = await context.newPage();
  await page.goto('/');
  await page.getByRole('button', { name: 'Skip' }).click();
  await page.getByRole('button', { name: 'Accept all' }).click();
  await page.getByRole('tab', { name: /^Home/ }).waitFor();
  await page.goto('/stop/303011');
  const picker = page.getByRole('dialog');
  await picker.getByRole('button', { name: 'Close' }).click();
  await picker.waitFor({ state: 'detached' });
  const state = await context.storageState({ indexedDB: true });
  await context.close();
  return state;
};

const slowDown = async page => {
  const tools = await page.context().newCDPSession(page);
  await tools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  return tools;
};

/**
 * Runs a measurement several times, on a page of a phone's size with a slowed-down processor and an empty cache. Each
 * run returns several figures; the result is their medians.
 */
export const openBench = async () => {
  const { address, stop } = await startNetwork();
  const browser = await chromium.launch({
    executablePath: await findChromium(),
    args: [NO_SECOND_READING],
  });
  const control = (name, input = {}) =>
    fetch(`${address}/control/${name}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(input),
    });
  await control('clock', { now: MOMENT });
  // Prevents the dialog with the news of this version.
  await control('fault', { on: '/spaces', answer: 'fail', times: 'always' });
  const close = async () => {
    await browser.close();
    stop();
  };
  const storageState = await meet(browser, address).catch(async error => {
    // Else the script would never end.
    await close();
    throw error;
  });

  const measure = async work => {
    const runs = [];
    for (let run = 0; run < RUNS; run += 1) {
      await control('clock', { now: MOMENT, rate: 1 });
      const context = await browser.newContext({
        timezoneId: 'Europe/Brussels',
        baseURL: address,
        storageState,
        viewport: { width: 390, height: 844 },
        hasTouch: true,
      });
      await countEveryPress(context);
      const page = await context.newPage();
      const tools = await slowDown(page);
      runs.push(await work({ page, tools, control, slowDown }));
      await context.close();
    }
    return Object.fromEntries(Object.keys(runs[0]).map(name => [name, median(runs.map(run => run[name]))]));
  };

  return { measure, close };
};
