import type { Page } from '@playwright/test';
import { countEveryPress } from './clock';
import type { Control } from './control';
import { drag } from './drag';
import { answerLogin, button, enter, leaveOutNews, tab } from './enter';
import { expect, test } from './network';

const someone = { givenName: 'Lena', familyName: 'Wijns', email: 'lena@ravelo.example' };
const openAccount = (control: Control) => control('newAccount', { kind: 'complete', ...someone });

/** Shows the lists of favorites instead of the widgets, which only a stored setting can do. */
const leaveOutWidgets = (page: Page) =>
  page.addInitScript(() => {
    const name = 'store/persist:ravelo';
    const stored = localStorage.getItem(name);
    const toggle = /(home_widgets\\",\\"devAlphaEnabled\\":)true/;
    if (stored) localStorage.setItem(name, stored.replace(toggle, '$1false'));
  });

const openMyStops = async (page: Page) => {
  await leaveOutWidgets(page);
  await enter(page, '/favorites');
  await answerLogin(button(page, 'Sign in'), /Lena/);
  await expect(button(page, 'Change order')).toBeVisible();
};

const stopNames = (page: Page) =>
  page
    .getByRole('button', { name: /^Stop / })
    .evaluateAll(cards => cards.map(card => /^Stop (.+?) {2}/.exec(card.ariaLabel ?? '')?.[1]));

test('stops are arranged by hand and by keys, and every browser shows them so', async ({
  page,
  control,
  browser,
  baseURL,
}) => {
  const { id } = await openAccount(control);
  await openMyStops(page);
  const [first, second, third, fourth] = await stopNames(page);

  await page.goto('/stop/303022');
  await button(page, 'Add to favorites').click();
  // Disabled while the change was saved, which takes the focus away.
  await expect(button(page, 'Remove from favorites')).toBeFocused();
  await page.goto('/favorites');
  const added = 'Stadsplein perron B';
  await expect.poll(() => stopNames(page)).toEqual([first, second, third, fourth, added]);

  await button(page, 'Change order').click();
  await button(page, `Remove stop ${first}`).click();
  await button(page, 'Cancel').click();
  await expect.poll(() => stopNames(page)).toEqual([first, second, third, fourth, added]);

  await button(page, 'Change order').click();
  await expect(button(page, 'My lines Tab 2 of 2')).toBeDisabled();
  const card = (name?: string) => button(page, `Remove stop ${name}`).locator('../..');
  await drag(card(first), card(third));
  await button(page, `Move ${added} 1 place higher`).press('ArrowUp');
  await button(page, `Remove stop ${second}`).click();
  // Meanwhile another phone adds a favorite.
  const held = (await control('account', { id }))!.stopIds;
  await control('account', { id, changes: { stopIds: [...held, '303033'] } });
  await control('fault', { on: 'UpdateFavoriteStopOrder', answer: 'fail' });
  await button(page, 'Save').click();
  await expect(page.getByText('An unknown error occured. Please try again.')).toBeVisible();
  await button(page, 'Save').click();
  const arranged = [third, first, added, fourth, 'Stadsplein metro'];
  await expect.poll(() => stopNames(page)).toEqual(arranged);

  const context = await browser.newContext({ baseURL });
  await countEveryPress(context);
  const elsewhere = await context.newPage();
  await leaveOutNews(elsewhere);
  await openMyStops(elsewhere);
  expect(await stopNames(elsewhere)).toEqual(arranged);
  await context.close();
});

test('a link leads to the search for a line, and each press there adds one or takes it away', async ({
  page,
  control,
}) => {
  await openAccount(control);
  await openMyStops(page);
  await page.goto('/favorites/lines/new');
  await page.getByRole('textbox', { name: 'Search for a line' }).fill('33');
  const add = button(page, /^Add line to favorites: 33 /).first();
  await add.click();
  await expect(button(page, /^Remove line from favorites: 33 /).first()).toBeVisible();
  await button(page, 'Close').click();
  await expect(button(page, /^Line 33 /)).toHaveCount(2);
  await expect(page.getByRole('textbox')).toHaveCount(0);
});

/** For an account without favorites. */
const openPlannerFavorites = async (page: Page, who: RegExp) => {
  await enter(page);
  await tab(page, 'Plan').click();
  await button(page, 'Favourites').click();
  await answerLogin(button(page, 'Log in'), who);
};

test('a place is kept once, also when saving it fails at first', async ({ page, control }) => {
  await openPlannerFavorites(page, /Jef/);
  await expect(page.getByText("You don't have any favorite places")).toBeVisible();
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

test('a place and a route are changed, planned and deleted', async ({ page, control }) => {
  await openAccount(control);
  await openPlannerFavorites(page, /Lena/);

  await button(page, 'Edit location: Werk').click();
  await page.getByRole('textbox', { name: 'Location name (optional)' }).fill('Office');
  await button(page, 'Save').click();
  await expect(button(page, 'Office, Werk')).toBeVisible();
  const route = button(page, /^Route with departure .* and destination Werk/);
  await button(page, /^Edit route: /).click();
  await page.getByLabel('metro', { exact: true }).click();
  await control('fault', { on: 'UpdateFavoriteRoute', answer: 'fail' });
  await button(page, 'Save').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Try Again' }).click();
  await expect(route).toHaveAccessibleName(/: bus,tram,train$/);
  await button(page, 'Edit location: Office, Werk').click();
  await button(page, 'Delete').click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /Delete/ })
    .click();
  await expect(button(page, 'Office, Werk')).toHaveCount(0);

  await route.click();
  await expect(button(page, /^Arrival: Werk/)).toBeVisible();
});
