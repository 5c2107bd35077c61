import type { Page } from '@playwright/test';

/** Searches a place for a field of the planner, and selects the first suggestion of this name. */
export const choosePlace = async (page: Page, field: 'Departure' | 'Arrival', name: string, text = name) => {
  await page.getByRole('button', { name: new RegExp(`^${field}(:|$)`) }).click();
  await page.getByRole('textbox').last().fill(text);
  const suggestion = page.getByRole('button', { name: `Select ${name}` });
  await suggestion.first().click();
};
