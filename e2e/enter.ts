import type { Browser, BrowserContext, Locator, Page } from '@playwright/test';
import { beginInTheMorning } from './clock';

type Kept = Awaited<ReturnType<BrowserContext['storageState']>>;

/** What the app keeps of a traveller who has answered its questions; each worker has an address, so a state, of its own. */
let kept: Kept | undefined;

/** Comes in for the first time, and answers the questions of the way in. */
export const enterAnew = async (page: Page) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Skip' }).click();
  await page.getByRole('button', { name: 'Accept all' }).click();
  await tab(page, 'Home').waitFor();
};

const becomeKnown = async (browser: Browser, baseURL: string) => {
  const context = await browser.newContext({ baseURL, locale: 'en-GB' });
  const page = await context.newPage();
  await beginInTheMorning(context);
  await leaveOutNews(page);
  await enterAnew(page);
  await page.goto('/stop/303011');
  const picker = page.getByRole('dialog', { name: 'How do you prefer' });
  await picker.getByRole('button', { name: 'Close' }).click();
  await picker.waitFor({ state: 'detached' });
  const state = await context.storageState({ indexedDB: true });
  await context.close();
  // What the simulated phone allows is for each journey to say, and each has an inbox of its own.
  for (const origin of state.origins)
    origin.localStorage = origin.localStorage.filter(({ name }) => !/^phone$|\/push-/.test(name));
  return state;
};

/**
 * Comes in as a traveller who has been here before. The first journey of a worker makes that visit beforehand.
 */
export const enter = async (page: Page, address = '/') => {
  if (!kept) {
    await page.goto('/');
    kept = await becomeKnown(page.context().browser()!, new URL(page.url()).origin);
  }
  await page.context().setStorageState(kept);
  await page.goto(address);
  if (address === '/') await tab(page, 'Home').waitFor();
};

/** The news of this version waits at the end of the way in, above everything. */
export const leaveOutNews = (page: Page) =>
  page.route(/whatsNewMobileApp/, route => route.fulfill({ json: { items: [] } }));

/** A browser without a graphics card spends most of its time on houses. */
export const leaveOutHouses = (page: Page) =>
  page.route(/map\/buildings/, route => route.fulfill({ json: { type: 'FeatureCollection', features: [] } }));

export const tab = (page: Page, name: string) => page.getByRole('tab', { name: new RegExp(`^${name}`) });

/** Comes in at a stop's board. */
export const openStop = (page: Page, id: string) => enter(page, `/stop/${id}`);

/** Presses a button that asks for a login, and answers in the window that opens for it. */
export const answerLogin = async (button: Locator, answer: RegExp) => {
  const login = button.page().waitForEvent('popup');
  await button.click();
  await (await login).getByText(answer).click();
};
