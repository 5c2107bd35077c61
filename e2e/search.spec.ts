import type { Page } from '@playwright/test';
import { createWorld } from '../server/world';
import type { Stop } from '../server/world/types';
import { enter, tab } from './enter';
import { expect, test } from './network';

const world = createWorld();

const field = (page: Page) => page.getByRole('textbox', { name: 'Search for a stop or line' });
const row = (page: Page, { id }: { id: string }) =>
  page.getByRole('button', { name: new RegExp(`Stop number ${id}$`) });

const openSearch = async (page: Page) => {
  await enter(page);
  await tab(page, 'Search').click();
};

test('finds while one types, page after page', async ({ page, control }) => {
  await openSearch(page);
  await field(page).click();
  await expect(page.getByText('You can search for stops and lines here.')).toBeVisible();

  await control('fault', { on: 'Search', delay: 700 });
  await field(page).pressSequentially('Li');
  const placeholders = page.getByRole('img', { name: 'Loading the results' });
  await expect(placeholders).toBeVisible();
  await expect(page.getByRole('button', { name: /^(Stop|Line) / }).first()).toBeVisible();
  expect(await control('journal', { of: 'Search' })).toHaveLength(1);

  await field(page).fill('Lindevelde');
  await expect(placeholders).toBeVisible();
  await expect(placeholders).toBeHidden();
  const hits = world.search('Lindevelde').flatMap(hit => (hit.kind === 'stop' ? hit.stop : []));
  for (const stop of hits.slice(0, 65)) {
    await expect(row(page, stop)).toHaveCount(1);
    await row(page, stop).scrollIntoViewIfNeeded();
  }
});

test('remembers what was opened, newest first, until it is removed', async ({ page }) => {
  const [older, newer] = [world.stops[0]!, world.stops[20]!];
  await openSearch(page);
  await field(page).click();
  for (const stop of [older, newer]) {
    await field(page).fill(stop.id);
    await row(page, stop).click();
    await expect(page).toHaveURL(new RegExp(`/stop/${stop.id}`));
    // The result is added to the recent searches after a second.
    await page.waitForTimeout(1000);
    await page.goBack();
  }

  await page.reload();
  await tab(page, 'Search').click();
  await field(page).click();
  await expect(page.getByRole('heading', { name: 'Recent searches' })).toBeVisible();
  const recents = page.getByRole('button', { name: /Stop number/ });
  await expect(recents).toHaveCount(2);
  await expect(recents.first()).toHaveAccessibleName(new RegExp(`${newer.id}$`));
  await page.getByRole('button', { name: `Clear ${newer.name.nl}` }).click();
  await expect(recents).toHaveCount(1);
  await page.getByRole('button', { name: 'clear all' }).click();
  await expect(page.getByText('You can search for stops and lines here.')).toBeVisible();
});

test('says whether there is nothing or something went wrong', async ({ page, control }) => {
  await openSearch(page);
  await field(page).fill('xqzz');
  await expect(page.getByText(/^No search results were found/)).toBeVisible();
  await control('fault', { on: 'Search', answer: 'fail' });
  await field(page).fill('303011');
  await expect(page.getByText(/^An error occurred/)).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(row(page, { id: '303011' })).toBeVisible();
});

test('shows the stops around the traveller, and others when they walk on', async ({ page }) => {
  const [start] = world.stops;
  const next = world.nearestStops(start!.coordinate, 600).findLast(({ distance }) => distance > 300)!.stop;
  const standAt = ({ coordinate: { lt, ln } }: Pick<Stop, 'coordinate'>) =>
    page.evaluate(position => window.phone.setPosition(position), { latitude: lt, longitude: ln });

  await openSearch(page);
  await standAt(start!);
  await page.getByRole('button', { name: 'Missing authorizations' }).click();
  await page.getByRole('button', { name: 'Open settings' }).click();
  await page.getByLabel('Location while the app is open').check();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByTestId('map-traveller')).toBeInViewport();
  await expect(page.getByRole('heading', { name: 'Nearby stops' })).toBeVisible();
  await page.getByRole('slider').press('End');

  const cards = page.getByRole('button', { name: /Stop number/ });
  await expect(cards.first()).toHaveAccessibleName(new RegExp(`Stop number ${start!.id}\\b`));
  await expect(
    cards
      .first()
      .getByText(/^(\d+\s?min|NOW|\d\d?:\d\d)$/)
      .first(),
  ).toBeVisible();

  await standAt(next);
  await expect(cards.first()).toHaveAccessibleName(new RegExp(`Stop number ${next.id}\\b`));
  await standAt({ coordinate: { lt: 50.5, ln: 3.1 } });
  await expect(page.getByText(/^No stops were found near you/)).toBeVisible();
});
