import type { Page } from '@playwright/test';
import { enter, leaveOutHouses, tab } from './enter';
import { expect, test } from './network';

// Only browsers of phones enlarge letters without enlarging the page.
test.use({ viewport: { width: 320, height: 640 }, isMobile: true });

const findCutTexts = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll('[data-lines]')]
      .filter(text => text.scrollWidth > text.clientWidth || text.scrollHeight > text.clientHeight)
      .map(({ textContent }) => textContent),
  );

test('with letters of twice the size, names and messages are still complete', async ({ page }) => {
  const enlarge = () => page.addStyleTag({ content: 'html{text-size-adjust:200%!important}' });
  await leaveOutHouses(page);
  await enter(page, '/stop/303011');
  await expect(page.getByText('NOW', { exact: true })).toBeVisible();
  await enlarge();
  await expect.poll(() => findCutTexts(page)).toEqual([]);

  await page.goto('/');
  await tab(page, 'More').click();
  await expect(page.getByText('Paying by card does not work on every bus')).toBeVisible();
  await enlarge();
  await expect.poll(() => findCutTexts(page)).toEqual([]);
  // Else the tabs could be scrolled out of view.
  expect(await page.evaluate(() => document.documentElement.scrollHeight - innerHeight)).toBe(0);
});
