import type { Page } from '@playwright/test';
import { countEveryPress, dropDoubleTaps } from './clock';
import type { Control } from './control';
import { drag } from './drag';
import { answerLogin, button, enter } from './enter';
import { findFaults } from './findFaults';
import { expect, test } from './network';

const someone = { givenName: 'Fien', familyName: 'Segers', email: 'fien@ravelo.example' };
const openAccount = (control: Control) => control('newAccount', { kind: 'complete', ...someone });

const signIn = async (page: Page, who: RegExp) => {
  await enter(page);
  await answerLogin(button(page, 'Log in').last(), who);
};

/** In order. Each widget has a button that shows all its items. */
const widgets = (page: Page) =>
  page
    .getByRole('button', { name: /^Edit widget / })
    .evaluateAll(all => all.map(each => each.ariaLabel?.slice(12)));
const departures = (page: Page) => page.getByRole('button', { name: /^Stop / }).getByText(/\d(\smin|:\d\d)$/);

test('widgets are arranged by hand, by arrows and by keys, and every browser shows them so', async ({
  page,
  control,
  browser,
  baseURL,
}) => {
  const { id } = await openAccount(control);
  await signIn(page, /Fien/);
  await expect.poll(() => widgets(page)).toHaveLength(5);
  const [stops, lines, locations, routes, nearby] = await widgets(page);

  expect(await findFaults(page)).toEqual([]);

  await button(page, 'Edit Home Screen').click();
  const order = () => widgets(page);
  await button(page, `Move ${stops} 1 place lower`).click();
  await expect.poll(order).toEqual([lines, stops, locations, routes, nearby]);
  await button(page, `Move ${nearby} 1 place higher`).press('ArrowUp');
  await expect.poll(order).toEqual([lines, stops, locations, nearby, routes]);
  const card = (name?: string) => page.getByText(name!, { exact: true }).filter({ visible: true });
  await drag(card(lines), card(stops));
  await expect.poll(order).toEqual([stops, lines, locations, nearby, routes]);
  expect(await findFaults(page)).toEqual([]);
  // The widget that moves under the pointer isn't removed by the second click.
  await dropDoubleTaps(page, () => button(page, `Remove widget ${locations}`).dblclick());
  await button(page, 'Add widget Tickets').click();
  await expect(button(page, 'Remove widget Tickets')).toBeVisible();

  const arranged = [stops, lines, nearby, routes];
  await page.goBack();
  await expect.poll(order).toEqual(arranged);
  // Changes in quick succession are sent together after a few seconds.
  await expect.poll(async () => (await control('account', { id }))?.widgetsJson).toContain('TICKETS');

  const other = await (await browser.newContext({ baseURL })).newPage();
  await countEveryPress(other.context());
  await signIn(other, /Fien/);
  await expect.poll(() => widgets(other)).toEqual(arranged);
  await expect(button(other, /^Tickets: /)).toBeVisible();
  await other.context().close();

  const another = await (await browser.newContext({ baseURL })).newPage();
  await countEveryPress(another.context());
  await signIn(another, /Noor/);
  await expect.poll(() => widgets(another)).toEqual([stops, lines, locations, routes, nearby]);
  await another.context().close();
});

test('changes leave what another phone has changed meanwhile, also on a slow line', async ({
  page,
  control,
}) => {
  const { id } = await openAccount(control);
  const arrange = (lastUpdatedAt: number, ...names: string[]) => {
    const list = names.map(name => ({ id: name, type: `${name}_WIDGET` }));
    return control('account', {
      id,
      changes: { widgetsJson: JSON.stringify({ widgets: list, lastUpdatedAt }) },
    });
  };
  await arrange(1, 'FAVORITE_STOPS', 'NEARBY_STOPS');
  await signIn(page, /Fien/);
  await expect.poll(() => widgets(page)).toEqual(['Favorite stops', 'Nearby stops']);

  await arrange(2, 'TICKETS', 'FAVORITE_STOPS', 'NEARBY_STOPS');
  // The app asks again after five seconds at the earliest.
  await page.waitForTimeout(5000);
  await control('fault', { on: 'SyncWidgets', delay: 2000 });
  await button(page, 'Edit Home Screen').click();
  await button(page, 'Move Nearby stops 1 place higher').click();
  await expect(button(page, 'Remove widget Tickets')).toBeVisible();
  await expect.poll(() => widgets(page)).toEqual(['Nearby stops', 'Favorite stops']);
  const kept = async () =>
    JSON.parse((await control('account', { id }))!.widgetsJson!).widgets.map(
      (widget: { id: string }) => widget.id,
    );
  await expect.poll(kept).toEqual(['TICKETS', 'NEARBY_STOPS', 'FAVORITE_STOPS']);

  // The list here is still open, and doesn't know this yet.
  await arrange(Date.parse('2027-02-01'), 'FOLLOW_YOUR_RIDE', 'NEARBY_STOPS', 'FAVORITE_STOPS');
  await button(page, 'Remove widget Favorite stops').click();
  await expect(button(page, 'Remove widget Follow your ride')).toBeVisible();
  await expect.poll(kept).toEqual(['FOLLOW_YOUR_RIDE', 'NEARBY_STOPS']);
});

test('a widget is set up before it is added, and changes at once afterwards', async ({ page, control }) => {
  const { id } = await openAccount(control);
  await control('account', { id, changes: { widgetsJson: '{"widgets":[],"lastUpdatedAt":1}' } });
  await signIn(page, /Fien/);
  await button(page, 'Add widget').click();
  await button(page, 'Add widget Favorite stops').click();
  await page.getByRole('radio', { name: 'Vertical' }).click();
  await button(page, 'Less stops').click();
  expect(await findFaults(page)).toEqual([]);
  await button(page, 'Add widget').click();
  await button(page, 'Remove widget Favorite stops').waitFor();
  await page.goBack();
  const cards = page.getByRole('button', { name: /^Stop / });
  await expect(cards).toHaveCount(2);
  await button(page, 'Edit widget Favorite stops').click();
  await button(page, 'More stops').click();
  await page.goBack();
  await expect(cards).toHaveCount(3);
});

test('a stop begins with the departures of its card', async ({ page, control }) => {
  await openAccount(control);
  await signIn(page, /Fien/);
  await expect(departures(page).first()).toBeVisible();
  await control('fault', { on: 'StopTimetable', delay: 60_000 });
  await page
    .getByRole('button', { name: /^Stop / })
    .first()
    .click();
  await expect(page.getByText('NOW', { exact: true })).toBeVisible();
});

test('what could not be fetched says so, and comes with the next try', async ({ page, control }) => {
  const { id } = await openAccount(control);
  await control('account', { id, changes: { hasBrokenWidgets: true } });
  await control('fault', { on: 'SyncWidgets', answer: 'fail', times: 'always' });
  await signIn(page, /Fien/);
  await expect(page.getByText(/not able to fetch your home screen/)).toBeVisible();
  await control('reset', { only: 'faults' });
  await control('fault', { on: 'Widgets', answer: 'fail' });
  await button(page, 'Try again').click();
  await expect.poll(async () => (await control('journal', { of: 'Widgets' })).length).toBeGreaterThan(0);
  await button(page, 'Try again').first().click();

  const failed = page.getByText(/not able to fetch your favorite/);
  await expect(failed).toHaveCount(4);
  await control('account', { id, changes: { hasBrokenWidgets: false } });
  await button(page, 'Try again').first().click();
  await expect(departures(page).first()).toBeVisible();
  await expect(failed).toHaveCount(3);
});

test('without a connection the home screen stays as it was, and can be arranged', async ({
  page,
  control,
}) => {
  await openAccount(control);
  await signIn(page, /Fien/);
  await expect.poll(() => widgets(page)).toHaveLength(5);
  const before = await widgets(page);
  const cache = () => page.evaluate(() => localStorage.getItem('store/graphql-cache'));
  await expect.poll(cache).toContain('FavoriteStopsWidgetResult');
  await page.route('**/graphql', route => route.abort());
  await page.reload();
  await expect.poll(() => widgets(page)).toEqual(before);
  await expect(page.getByRole('button', { name: /^Stop / }).first()).toBeVisible();

  await button(page, 'Edit Home Screen').click();
  await button(page, `Remove widget ${before[0]}`).click();
  await expect(button(page, `Move ${before[1]} 1 place higher`)).toBeFocused();
  await button(page, 'Add widget Tickets').click();
  await button(page, 'Remove widget Tickets').waitFor();
  await page.goBack();
  await expect.poll(() => widgets(page)).toEqual(before.slice(1));
});
