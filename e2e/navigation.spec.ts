import { answerLogin, enter, enterAnew, tab } from './enter';
import { findFaults } from './findFaults';
import { expect, test } from './network';

test('a new traveller skips the welcome page once and for all', async ({ page }) => {
  await enterAnew(page);
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('tab')).toHaveCount(5);

  await page.reload();
  await expect(tab(page, 'Home')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Skip' })).toBeHidden();
});

test('who signs in on the welcome page comes to the tabs', async ({ page }) => {
  await page.goto('/');
  await answerLogin(page.getByRole('button', { name: 'Sign in' }), /Noor/);
  await page.getByRole('button', { name: 'Accept all' }).click();
  await expect(tab(page, 'Home')).toBeVisible();
});

test('a link to a stop opens above the tabs, and its cross leads home', async ({ page }) => {
  await enter(page, '/haltes/303011');
  await expect(page.getByText(/Stadsplein/).first()).toBeVisible();
  await expect(page).toHaveURL('/stop/303011');
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(tab(page, 'Home')).toBeVisible();
  await expect(page).toHaveURL('/');
});

test('on a first visit a link waits behind the welcome page', async ({ page }) => {
  await page.goto('/stop/303011');
  await page.getByRole('button', { name: 'Skip' }).click();
  // Above the consents, which are still to be answered.
  await expect(page.getByText('Stadsplein perron A', { exact: true }).first()).toBeVisible();
});

test('Back returns the way one came', async ({ page }) => {
  await enter(page);
  await tab(page, 'Search').click();
  await expect(tab(page, 'Search')).toHaveAttribute('aria-selected', 'true');
  await tab(page, 'More').click();
  await expect(tab(page, 'More')).toHaveAttribute('aria-selected', 'true');
  await page.goBack();
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true');
});

test('the Tab key reaches the tabs first, and the arrow keys go from one to the next', async ({ page }) => {
  await enter(page);
  await page.keyboard.press('Tab');
  await expect(tab(page, 'Home')).toBeFocused();
  await page.keyboard.press('ArrowLeft');
  await expect(tab(page, 'More')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(tab(page, 'More')).toHaveAttribute('aria-selected', 'true');
});

test('the tab bar tells when the connection goes and comes', async ({ page }) => {
  await enter(page);
  await expect(tab(page, 'Home')).toBeVisible();
  const offline = page.getByText('You are currently offline');
  const online = page.getByText('Connected', { exact: true });

  for (let loss = 1; loss <= 2; loss += 1) {
    await page.evaluate(() => window.phone.setOnline(false));
    await expect(offline).toBeVisible();
    await page.evaluate(() => window.phone.setOnline(true));
    await expect(online).toBeVisible();
    await expect(online).toBeHidden();
  }

  await page.evaluate(() => window.phone.setOnline(false));
  await page.getByRole('button', { name: 'Close' }).first().click();
  await expect(offline).toBeHidden();
});

for (const colorScheme of ['light', 'dark'] as const) {
  test.describe(colorScheme, () => {
    test.use({ colorScheme });
    test('the first screens work with a keyboard and a screen reader', async ({ page }) => {
      await page.goto('/');
      await expect(page.getByRole('button', { name: 'Create a new account' })).toBeVisible();
      expect(await findFaults(page)).toEqual([]);
      await page.getByRole('button', { name: 'Skip' }).press('Enter');
      await page.getByRole('button', { name: 'Accept all' }).press('Enter');
      await expect(tab(page, 'Home')).toBeVisible();
      await tab(page, 'More').press('Enter');
      await expect(tab(page, 'More')).toHaveAttribute('aria-selected', 'true');
      expect(await findFaults(page)).toEqual([]);
      await page.getByRole('button', { name: 'Settings' }).press('Enter');
      await page.getByRole('button', { name: 'Edit permissions' }).press('Enter');
      await expect(page.getByRole('button', { name: 'Edit preferences' })).toBeVisible();
      expect(await findFaults(page)).toEqual([]);
    });
  });
}

test('Back closes an open search first, and who comes back finds the focus and the place again', async ({
  page,
}) => {
  await enter(page);
  await tab(page, 'Search').click();
  const field = page.getByRole('textbox', { name: 'Search for a stop or line' });
  await field.fill('Stadsplein perron A');
  const result = page.getByRole('button', { name: /^Stop Stadsplein perron A/ });
  await result.click();
  await expect(page).toHaveTitle('Stadsplein perron A – Ravelo');

  await page.reload();
  await expect(page.getByText(/^303011 - /).first()).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(tab(page, 'Search')).toHaveAttribute('aria-selected', 'true');

  await field.fill('Stadsplein perron A');
  await result.click();
  await expect(page).toHaveTitle('Stadsplein perron A – Ravelo');
  await page.goBack();
  await expect(result).toBeFocused();
  // The page isn't left, so there is no navigation to wait for.
  page.goBack().catch(() => undefined);
  await expect(result).toBeHidden();
  await expect(tab(page, 'Search')).toHaveAttribute('aria-selected', 'true');
});

test.describe('with movements', () => {
  test.use({ contextOptions: { reducedMotion: 'no-preference' } });
  test('a screen that was closed moves away and is gone', async ({ page }) => {
    await enter(page, '/stop/303011');
    const name = page.getByText(/^303011 - /);
    await expect(name).toBeVisible();
    await page.getByRole('button', { name: 'Close' }).click();
    await expect(name).toHaveCount(0);
    await expect(page.getByRole('heading', { name: 'Good morning' })).toBeFocused();
    await tab(page, 'More').click();
    await expect(tab(page, 'More')).toHaveAttribute('aria-selected', 'true');
  });
});
