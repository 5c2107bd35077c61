import type { Page } from '@playwright/test';
import { stopTheClock } from './clock';
import { addressOfLine, addressOfRide } from '../server/world/addresses';
import { examplesIn } from '../server/world/examples';
import { answerLogin, button, enter, openStop, signIn, tab } from './enter';
import { expect, test } from './network';

const MORNING = '2027-01-05T08:50:00+01:00';
/** Also present in the hidden tabs below a sheet. */
const offline = (page: Page) => page.getByText('You are currently offline').filter({ visible: true });
const departure = (page: Page) => page.getByRole('button', { name: /^(bus|tram) .* will be departing in/ });

test.describe('with the worker that keeps the app', () => {
  // Leaving out the news would disable the browser's cache, by which the worker recognises a reload.
  test.use({ serviceWorkers: 'allow', hasNews: true });
  const untilInstalled = (page: Page) =>
    page.evaluate(async () => {
      const { active } = await navigator.serviceWorker.ready;
      if (active?.state !== 'activated') {
        await new Promise(resolve => active?.addEventListener('statechange', resolve, { once: true }));
      }
    });

  test('the app starts without a network', async ({ page, context }) => {
    await enter(page, '/stop/303011');
    await untilInstalled(page);
    await context.setOffline(true);
    // Some browsers always report this.
    await page.addInitScript(() => Object.defineProperty(navigator, 'onLine', { value: true }));
    await page.goto('/stop/303011');
    await expect(offline(page)).toBeVisible();
    await page.goto('/');
    await expect(tab(page, 'Home')).toBeVisible();
  });

  test('the new app is installed from the server, also when the old copy is faster', async ({
    page,
    control,
  }) => {
    await enter(page);
    await untilInstalled(page);
    await control('configuration', { lastSupportedVersion: '99.0.0' });
    const install = button(page, 'Install the new app');
    // The configuration is used from the next start on.
    await expect(async () => {
      const configuration = page.waitForResponse(/mobile-app/);
      await page.reload();
      await configuration;
      await expect(install).toBeVisible({ timeout: 1000 });
    }).toPass();

    await page.evaluate(async () => {
      for (const name of await caches.keys()) {
        const cache = await caches.open(name);
        for (const { url } of await cache.keys()) {
          if (!url.includes('/index.html')) continue;
          await cache.put(url, new Response('The old app', { headers: { 'content-type': 'text/html' } }));
        }
      }
    });
    await control('fault', { on: '/', delay: 1000 });
    const loaded = page.waitForEvent('load');
    await install.click();
    await loaded;
    await expect(install).toBeVisible();
  });
});

test('a part of the app that was lost once comes with the next try', async ({ playwright }) => {
  // Like browsers until late 2026, which never request a failed module again.
  const remembers = '--disable-features=ModuleMapDoNotCacheFailedFetch';
  const browser = await playwright.chromium.launch({ args: [remembers] });
  const page = await browser.newPage();
  await enter(page);
  await page.route(/MoreScreen-/, route => route.abort(), { times: 1 });
  await tab(page, 'More').click();
  await expect(page.getByText('Settings', { exact: true })).toBeVisible();
  await browser.close();
});

test('a first script that was lost comes with the next try, or the page says so', async ({ page }) => {
  await enter(page);
  const lose = (times?: number) => page.route(/assets\/index-/, route => route.abort(), { times });
  await lose(1);
  await page.goto('/stop/303011');
  await expect(departure(page).first()).toBeVisible();
  await lose();
  await page.goto('/');
  const again = page.getByRole('link', { name: 'Try again' });
  await expect(again).toBeVisible();
  await page.unroute(/assets\/index-/);
  await again.click();
  await expect(tab(page, 'Home')).toBeVisible();
});

test('a board keeps its times when news fails to come, and goes on asking', async ({ page, control }) => {
  await stopTheClock(page, control, MORNING);
  await openStop(page, '303011');
  await expect(departure(page).first()).toBeVisible();
  const retrieved = page.getByText(/^Latest real-time info retrieved at 08:5\d\.$/);

  await control('fault', { on: 'StopTimetable', answer: 'fail' });
  await page.clock.runFor(26_000);
  await expect(retrieved).toBeVisible();
  await expect(departure(page).first()).toBeVisible();
  await page.clock.runFor(26_000);
  await expect(retrieved).toBeHidden();

  await page.evaluate(() => window.phone.setOnline(false));
  await expect(offline(page)).toBeVisible();
  await expect(page.getByText('Latest real-time info retrieved at 08:5')).toBeVisible();
  // The first close button is that of the sheet, the second that of the banner.
  await button(page, 'Close').first().click();
  await expect(tab(page, 'Home')).toBeVisible();
});

test('a running ride is shown although its line was lost', async ({ page, control }) => {
  const ride = examplesIn(await stopTheClock(page, control, MORNING)).rides.live!;
  await control('fault', { on: 'Line', answer: 'fail', times: 2 });
  await enter(page, addressOfRide(ride));
  await expect(page.getByTestId('next-stop')).toBeVisible();
  await page.clock.runFor(50_000);
  await expect(button(page, 'View the timetable')).toBeVisible();
});

test('a timetable stays in a tunnel, and is renewed behind it', async ({ page, control }) => {
  const line = examplesIn(await stopTheClock(page, control, MORNING)).lines.tram!;
  await enter(page, addressOfLine(line));
  const stop = page.getByRole('button', { name: /^Stop / }).first();
  await expect(stop).toBeVisible();
  await page.evaluate(() => window.phone.setOnline(false));
  await page.clock.runFor(70_000);
  await button(page, 'Refresh').click();
  const retrieved = page.getByText('Latest real-time info retrieved at 08:50.');
  await expect(retrieved).toBeVisible();
  await expect(stop).toBeVisible();
  await page.evaluate(() => window.phone.setOnline(true));
  await expect(retrieved).toBeHidden();
  await expect(stop).toBeVisible();
});

test('a record that nobody can draw breaks its own screen alone', async ({ page }) => {
  await page.route('**/graphql', async route => {
    if (!route.request().postData()?.includes('"StopTimetable"')) return route.fallback();
    return route.fulfill({ json: { data: { stopTimetable: { passages: [null] } } } });
  });
  await enter(page, '/stop/303011');
  await expect(page.getByText(/^error code: \w+$/)).toBeVisible();
  await button(page, 'Back').click();
  await expect(tab(page, 'Home')).toBeVisible();
});

test('a full storage keeps nobody from coming in and signing in', async ({ page }) => {
  await page.addInitScript(() => {
    Storage.prototype.setItem = () => {
      throw new DOMException('No room', 'QuotaExceededError');
    };
  });
  await signIn(page, /Noor/);
  await tab(page, 'Products').click();
  await expect(page.getByText('You need an account')).toHaveCount(0);
});

test('wrong values from afar change nothing', async ({ page, control }) => {
  const broken = { consentPermissionConfig: {}, realtimeStopUpdateIntervalV2: 0, auth0: 'none' };
  await control('configuration', broken as never);
  await openStop(page, '303011');
  await expect(page.getByText('NOW', { exact: true })).toBeVisible();
  await page.reload();
  await expect(page.getByText('NOW', { exact: true })).toBeVisible();
  await control('reset', { only: 'journal' });
  await page.waitForTimeout(1500);
  expect(await control('journal', { of: 'StopTimetable' })).toEqual([]);
});

test('who first comes by a link is welcomed, asked, led there, and stays signed in', async ({ page }) => {
  await page.goto('/inbox');
  await answerLogin(button(page, 'Sign in'), /Noor/);
  await button(page, 'Accept all').click();
  await expect(page.getByText('Go home later this weekend')).toBeVisible();
  await expect(page).toHaveURL('/inbox');
  await page.goto('/gallery');
  await expect(page.getByText(/^Signed in as/)).toBeVisible();
});
