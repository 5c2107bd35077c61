import type { Locator, Page } from '@playwright/test';

/** Comes in as a traveller who skipped the welcome page and answered the question for consents. */
export const enter = async (page: Page, address = '/') => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Skip' }).click();
  await page.getByRole('button', { name: 'Accept all' }).click();
  await tab(page, 'Home').waitFor();
  if (address !== '/') await page.goto(address);
};

/** A browser without a graphics card spends most of its time on houses. */
export const leaveOutHouses = (page: Page) =>
  page.route(/map\/buildings/, route => route.fulfill({ json: { type: 'FeatureCollection', features: [] } }));

export const tab = (page: Page, name: string) => page.getByRole('tab', { name: new RegExp(`^${name}`) });

/** Comes in at a stop's board, behind the question that a first visit brings. */
export const openStop = async (page: Page, id: string) => {
  await enter(page, `/stop/${id}`);
  await page
    .getByRole('dialog', { name: 'How do you prefer' })
    .getByRole('button', { name: 'Close' })
    .click();
};

/** Presses a button that asks for a login, and answers in the window that opens for it. */
export const answerLogin = async (button: Locator, answer: RegExp) => {
  const login = button.page().waitForEvent('popup');
  await button.click();
  await (await login).getByText(answer).click();
};
