import type { Browser, BrowserContext, Locator, Page } from '@playwright/test';
import { beginInTheMorning, countEveryPress } from './clock';

type Kept = Awaited<ReturnType<BrowserContext['storageState']>>;

/** The browser's storage after the first visit. Stored per worker, since each has its own origin. */
let kept: Kept | undefined;

/** Opens the app for the first time, and answers all initial questions. */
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
  await countEveryPress(context);
  await leaveOutNews(page);
  await enterAnew(page);
  await page.goto('/stop/303011');
  const picker = page.getByRole('dialog', { name: 'How do you prefer' });
  await picker.getByRole('button', { name: 'Close' }).click();
  await picker.waitFor({ state: 'detached' });
  const state = await context.storageState({ indexedDB: true });
  await context.close();
  // Without the permissions of the simulated phone, which each test sets, and without the push channel, so that each
  // test has its own inbox.
  for (const origin of state.origins)
    origin.localStorage = origin.localStorage.filter(({ name }) => !/^phone$|\/push-/.test(name));
  return state;
};

/** Opens the app as a returning traveller. The first test of a worker makes the first visit. */
export const enter = async (page: Page, address = '/') => {
  if (!kept) {
    await page.goto('/');
    kept = await becomeKnown(page.context().browser()!, new URL(page.url()).origin);
  }
  await page.context().setStorageState(kept);
  await page.goto(address);
  if (address === '/') await tab(page, 'Home').waitFor();
};

/** Prevents the dialog with the news of this version. */
export const leaveOutNews = (page: Page) =>
  page.route(/whatsNewMobileApp/, route => route.fulfill({ json: { items: [] } }));

/** Without a graphics card, rendering buildings takes most of the browser's time. */
export const leaveOutHouses = (page: Page) =>
  page.route(/map\/buildings/, route => route.fulfill({ json: { type: 'FeatureCollection', features: [] } }));

export const button = (page: Page | Locator, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

export const dialog = (page: Page) => page.getByRole('dialog');

export const tab = (page: Page, name: string) => page.getByRole('tab', { name: new RegExp(`^${name}`) });

/** Opens a stop. */
export const openStop = (page: Page, id: string) => enter(page, `/stop/${id}`);

/** Presses a button that needs a login, and completes it in the window that opens. */
export const answerLogin = async (button: Locator, answer: RegExp) => {
  const login = button.page().waitForEvent('popup');
  await button.click();
  await (await login).getByText(answer).click();
};

/** Signs in on the first visit, and accepts all consents. */
export const signIn = async (page: Page, name: RegExp) => {
  await page.goto('/');
  await answerLogin(button(page, 'Sign in').first(), name);
  await button(page, 'Accept all').click();
};
