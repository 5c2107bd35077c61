import type { Page } from '@playwright/test';
import { enter, enterAnew, tab } from './enter';
import { expect, test } from './network';

const home = (page: Page) => tab(page, 'Home');

/** The brightness of the page's background, from 0 to 255. */
const brightness = (page: Page) =>
  home(page).evaluate(tab => {
    for (let part: Element | null = tab; part; part = part.parentElement) {
      const [red = 0, , , alpha = 1] = getComputedStyle(part)
        .backgroundColor.match(/[\d.]+/g)!
        .map(Number);
      if (alpha) return red;
    }
    return 255;
  });

test('the app turns dark with the system', async ({ page }) => {
  await page.emulateMedia({ colorScheme: 'light' });
  await enter(page);
  expect(await brightness(page)).toBeGreaterThan(200);
  await page.emulateMedia({ colorScheme: 'dark' });
  await expect.poll(() => brightness(page)).toBeLessThan(60);
});

test('a version that is no longer supported shows the update page from the next start on', async ({
  page,
  control,
}) => {
  await enterAnew(page);
  await control('configuration', { lastSupportedVersion: '99.0.0' });
  await page.reload();
  await expect(home(page)).toBeVisible();
  await page.waitForResponse(/mobile-app/);
  await page.reload();
  await expect(page.getByRole('button', { name: 'Install the new app' })).toBeVisible();
  await expect(home(page)).toBeHidden();
});

test('an error that nobody expected leads back into the app', async ({ page }) => {
  await enter(page);
  await page.route('/assets/broken.js', route =>
    route.fulfill({ contentType: 'text/javascript', body: 'throw new Error("Something broke")' }),
  );
  await page.addScriptTag({ url: '/assets/broken.js' }).catch(() => undefined);
  await expect(page.getByText(/^error code: \w+geh$/)).toBeVisible();
  await expect(home(page)).toBeHidden();
  await page.getByRole('button', { name: 'Restart app' }).click();
  await expect(home(page)).toBeVisible();
});

test('a cache cut in half is thrown away, the settings stay', async ({ page }) => {
  await enter(page);
  await page.evaluate(() => {
    const key =
      Object.keys(localStorage).find(name => name.endsWith('graphql-cache')) ?? 'store/graphql-cache';
    localStorage.setItem(key, '{"ROOT_QUERY":{"__typename":"Que');
  });
  await page.goto('/stop/303011');
  await expect(page.getByText(/Stadsplein/).first()).toBeVisible();
  await expect(page.getByRole('button', { name: 'Skip' })).toBeHidden();
});
