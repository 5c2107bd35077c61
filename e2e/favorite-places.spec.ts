import type { Page } from '@playwright/test';
import { answerLogin, enter, tab } from './enter';
import { expect, test } from './network';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** Jef has no favorites yet. */
const openFavorites = async (page: Page) => {
  await enter(page);
  await tab(page, 'Plan').click();
  await button(page, 'Favourites').click();
  await answerLogin(button(page, 'Log in'), /Jef/);
  await expect(page.getByText("You don't have any favorite places")).toBeVisible();
};

test('a place is kept once, also when saving it fails at first', async ({ page, control }) => {
  await openFavorites(page);
  await button(page, 'Add').click();
  const save = button(page, 'Save');
  await expect(save).toBeDisabled();

  await button(page, 'Search by address or place').click();
  await page.getByRole('textbox', { name: 'Search by address or place' }).fill('Lindeplein');
  await button(page, /^Select Lindeplein/).click();
  await expect(button(page, 'stop')).toHaveAttribute('aria-pressed', 'true');
  await page.getByRole('textbox', { name: 'Location name (optional)' }).fill('Gran');
  await button(page, 'home').click();

  await control('fault', { on: 'AddFavoriteLocation', answer: 'fail' });
  await save.click();
  await page.getByRole('dialog').getByRole('button', { name: 'Try Again' }).click();

  const gran = button(page, /^Gran, Lindeplein/);
  await expect(gran).toHaveCount(1);
  await gran.click();
  await expect(button(page, /^Arrival: Gran/)).toBeVisible();
});
