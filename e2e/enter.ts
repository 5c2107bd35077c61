import type { Page } from '@playwright/test';

/** Comes in as a traveller who skipped the welcome page and answered the question for consents. */
export const enter = async (page: Page, address = '/') => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Skip' }).click();
  await page.getByRole('button', { name: 'Accept all' }).click();
  await tab(page, 'Home').waitFor();
  if (address !== '/') await page.goto(address);
};

export const tab = (page: Page, name: string) => page.getByRole('tab', { name: new RegExp(`^${name}`) });
