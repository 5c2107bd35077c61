// `npm run picture`: updates the screenshots at the top of the README.
import { writeFile } from 'node:fs/promises';
import { chromium } from '@playwright/test';
import { choosePlace } from '../e2e/choosePlace';
import { beginInTheMorning, countEveryPress, MORNING } from '../e2e/clock';
import { connectControl } from '../e2e/control';
import { leaveOutNews, signIn, tab } from '../e2e/enter';
import { createWorld } from '../server/world';
import { addressOfRide, addressOfStop } from '../server/world/addresses';
import { findChromium } from '../tools/chromium.mjs';
import { build } from '../tools/build.mjs';
import { startNetwork } from '../tools/startNetwork.mjs';

const FILE = 'assets/screens.webp';
const PHONE = { width: 390, height: 844 };

const world = createWorld();
world.clock.stop();
world.clock.set(Date.parse(MORNING));
const stop = world.stops[0];

/** A ride whose vehicle is visible on the map. */
const ride = world
  .nextPassagesOf(stop, 40)
  .map(call => call.ride)
  .find(({ vehicleNumber }) => world.positionOf(vehicleNumber)?.timestamp === world.clock.now());

const openMap = address => async page => {
  await page.goto(address);
  await page.locator('canvas').first().waitFor();
};

const planJourney = async page => {
  await page.goto('/routeplanner');
  await choosePlace(page, 'Departure', 'Stadsplein perron A');
  await choosePlace(page, 'Arrival', 'Vogelenzang');
  await page
    .getByRole('button', { name: /^Route departing/ })
    .nth(1)
    .click();
  await page.getByRole('button', { name: 'Start route guidance' }).waitFor();
};

const showTicket = async page => {
  await page.goto('/');
  await tab(page, 'Products').click();
  await page.getByRole('button', { name: 'Show QR' }).last().click();
  await page.getByText('Active', { exact: true }).first().waitFor();
};

const screens = [
  ['light', page => page.goto('/')],
  ['dark', openMap(addressOfStop(stop))],
  ['light', openMap(`${addressOfRide(ride)}/${stop.id}`)],
  ['dark', planJourney],
  ['light', showTicket],
];

/** One by one, since a machine without a graphics card is slow with several maps. */
const takeScreens = async (browser, baseURL) => {
  const context = await browser.newContext({
    baseURL,
    viewport: PHONE,
    hasTouch: true,
    locale: 'en-GB',
    timezoneId: 'Europe/Brussels',
    reducedMotion: 'reduce',
  });
  // The script's loader adds this function to all others, also to those that run in the page.
  await context.addInitScript('globalThis.__name = part => part');
  await beginInTheMorning(context);
  await countEveryPress(context);
  const page = await context.newPage();
  await leaveOutNews(page);
  await signIn(page, /Yasmine/);
  await tab(page, 'Home').waitFor();
  // On the first visit to a stop, the app asks how to show departures.
  await page.goto(addressOfStop(stop));
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  const taken = [];
  for (const [colorScheme, show] of screens) {
    await page.emulateMedia({ colorScheme });
    await show(page);
    // Until maps and images are loaded.
    await page.waitForTimeout(5000);
    taken.push((await page.screenshot()).toString('base64'));
  }
  return taken;
};

/** Side by side on yellow, with every second one lower. */
const sheet = taken => `
  <style>
    body { margin: 0; width: 1792px; height: 860px; overflow: hidden; }
    main { display: flex; justify-content: center; gap: 28px; height: 100%; border-radius: 28px; background: #ffd800; }
    img { width: 296px; height: 641px; margin-top: 68px; border: 6px solid #1d1d1b; border-radius: 36px; }
    img:nth-child(even) { margin-top: 140px; }
  </style>
  <main>${taken.map(png => `<img src="data:image/png;base64,${png}">`).join('')}</main>`;

/** Converts the image in the browser, whose screenshots can't be saved as WebP. */
const toWebp = (page, png) =>
  page.evaluate(async data => {
    const image = new Image();
    image.src = `data:image/png;base64,${data}`;
    await image.decode();
    const canvas = Object.assign(document.createElement('canvas'), {
      width: image.width,
      height: image.height,
    });
    canvas.getContext('2d').drawImage(image, 0, 0);
    return canvas.toDataURL('image/webp', 0.85).split(',')[1];
  }, png.toString('base64'));

if (!process.env.WEB_ROOT) await build('web');
const { address, stop: close } = await startNetwork();
const browser = await chromium.launch({ executablePath: await findChromium() });
try {
  await connectControl(address)('clock', { now: MORNING, rate: 0 });
  await connectControl(address)('reset', { only: 'accounts' });
  const taken = await takeScreens(browser, address);
  const page = await browser.newPage({ viewport: { width: 1792, height: 860 } });
  await page.setContent(sheet(taken));
  const png = await page.screenshot({ omitBackground: true });
  await writeFile(FILE, Buffer.from(await toWebp(page, png), 'base64'));
} finally {
  await browser.close();
  close();
}
