import { MORNING } from './clock';
import { enterAnew, tab } from './enter';
import { expect, test } from './network';

test.describe('the news of a version', () => {
  test.use({ hasNews: true });

  test('waits for the end of the question and of the screen reader, and shows once', async ({ page }) => {
    const news = page.getByRole('dialog', { name: 'Your home screen, your way' });
    const arrival = page.waitForResponse(/whatsNewMobileApp/);
    await page.goto('/');
    await page.getByRole('button', { name: 'Skip' }).click();
    await arrival;
    await expect(page.getByRole('button', { name: 'Accept all' })).toBeVisible();
    await expect(news).toBeHidden();

    await page.evaluate(() => window.phone.setScreenReader(true));
    await page.getByRole('button', { name: 'Accept all' }).click();
    await tab(page, 'Home').waitFor();
    await page.waitForTimeout(1000);
    await expect(news).toBeHidden();
    await page.evaluate(() => window.phone.setScreenReader(false));
    await news.getByRole('button', { name: 'Let’s go' }).click();
    await expect(news).toBeHidden();

    const nextArrival = page.waitForResponse(/whatsNewMobileApp/);
    await page.reload();
    await nextArrival;
    await page.waitForTimeout(1000);
    await expect(news).toBeHidden();
  });
});

test('after half a year the app asks how it is liked, and leads to the store', async ({ page }) => {
  await enterAnew(page);
  await page.evaluate(() => window.phone.change({ hasStoreReview: true }));
  await page.clock.setFixedTime(Date.parse(MORNING) + 181 * 24 * 3_600_000);
  await page.reload();
  const question = page.getByRole('dialog', { name: 'What do you think of this app?' });
  await question.getByRole('button', { name: 'Thumbs up' }).click();
  await expect(question).toBeHidden();
  await expect.poll(() => page.evaluate(() => window.phone.lately('asked for a review').length)).toBe(1);
});
