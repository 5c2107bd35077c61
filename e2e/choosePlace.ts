import type { Page } from '@playwright/test';

/** Fills a field of the planner with the first place of that name that is suggested for a text. */
export const choosePlace = async (page: Page, field: 'Departure' | 'Arrival', name: string, text = name) => {
  await page.getByRole('button', { name: new RegExp(`^${field}(:|$)`) }).click();
  await page.getByRole('textbox').last().fill(text);
  const suggestion = page.getByRole('button', { name: `Select ${name}` });
  await suggestion.first().click();
};
