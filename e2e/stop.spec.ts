import type { Page } from '@playwright/test';
import { examplesIn } from '../server/world/examples';
import { stopTheClock } from './clock';
import { answerLogin, enter, openStop } from './enter';
import { expect, test } from './network';

const MORNING = '2027-01-05T08:50:00+01:00';

const row = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();

test('a board tells what left, what leaves and how, and follows every change by itself', async ({
  page,
  control,
}) => {
  const world = await stopTheClock(page, control, MORNING);
  const hub = world.stops[0]!;
  const coming = world
    .timetableOf(hub, world.clock.now())
    .filter(({ statuses }) => statuses.includes('REALTIME') && !statuses.includes('DEPARTED'));
  const [cancelled, late, changing] = coming.slice(4).map(({ ride }) => ride.id);
  await control('ride', { id: cancelled!, cancelled: true });
  await control('ride', { id: late!, delay: 180 });
  await openStop(page, hub.id);

  await expect(page.getByText('NOW', { exact: true })).toBeInViewport();
  for (const words of ['departed', 'cancelled', '+3', '9:00', /^\d\d:\d\d$/, /^\d+\s?min$/]) {
    await expect(page.getByText(words, { exact: true }).first()).toBeAttached();
  }

  await control('ride', { id: changing!, delay: 420 });
  await expect(page.getByText('+7', { exact: true })).toHaveCount(0);
  await control('reset', { only: 'journal' });
  await page.clock.runFor(26_000);
  await expect(page.getByText('+7', { exact: true })).toBeAttached();

  const questions = async () =>
    (await control('journal', { of: 'StopTimetable' })).map(one => one.fetchReason);
  expect(await questions()).toEqual(['INTERVAL']);
  await page.evaluate(() => window.phone.setInBackground(true));
  await page.clock.runFor(200_000);
  expect(await questions()).toHaveLength(1);
  await page.evaluate(() => window.phone.setInBackground(false));
  await expect.poll(questions).toEqual(['INTERVAL', 'FOCUS']);

  // Rows further down are rendered when they are scrolled into view.
  await page.getByText('NOW', { exact: true }).hover();
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(page.getByText('No tracking info', { exact: true }).first()).toBeVisible({ timeout: 500 });
  }).toPass();
});

test('a board goes on beginning with what leaves next', async ({ page, control }) => {
  await stopTheClock(page, control, MORNING);
  await openStop(page, '303011');
  const now = page.getByText('NOW', { exact: true });
  const place = await now.boundingBox();
  const label = await row(page, /will be departing in/).getAttribute('aria-label');
  const [ride] = label!.match(/^.* departs at \d\d hour \d\d/)!;

  await control('clock', { now: '2027-01-05T08:53:00+01:00' });
  await page.clock.runFor(26_000);
  await expect(row(page, `${ride} has departed`)).toBeAttached();
  await expect.poll(() => now.boundingBox()).toEqual(place);

  const chosen = '2027-01-06T06:00:00.000Z';
  await page.goto(`/stop/303011/${chosen}`);
  await row(page, /^(bus|tram) /).waitFor();
  await control('reset', { only: 'journal' });
  await page.clock.runFor(26_000);
  await expect
    .poll(() => control('journal', { of: 'StopTimetable' }))
    .toMatchObject([{ body: { input: { date: chosen } } }]);
});

test('a board that was in the pocket counts on, and says so until there is an answer', async ({
  page,
  control,
}) => {
  await stopTheClock(page, control, MORNING);
  await openStop(page, '303011');
  const label = await row(page, /will be departing in/).getAttribute('aria-label');
  const [ride] = label!.match(/^.* departs at \d\d hour \d\d/)!;
  await page.evaluate(() => window.phone.setInBackground(true));
  await control('clock', { now: '2027-01-05T09:10:00+01:00' });
  await page.clock.fastForward('20:00');
  await control('fault', { on: 'StopTimetable', delay: 3000 });
  await page.evaluate(() => window.phone.setInBackground(false));
  const age = page.getByText('retrieved at 08:50');
  await expect(age).toBeVisible();
  await expect(row(page, `${ride} has departed`)).toBeAttached();
  await expect(age).toBeHidden();

  await page.evaluate(() => window.phone.setInBackground(true));
  await control('clock', { now: '2027-01-06T08:50:00+01:00' });
  await page.clock.fastForward('23:40:00');
  await control('fault', { on: 'StopTimetable', answer: 'fail' });
  await page.evaluate(() => window.phone.setInBackground(false));
  await expect(page.getByRole('button', { name: 'Try Again' })).toBeVisible();
  await expect(page.getByText('There are no more services today')).toHaveCount(0);
});

test('stops that are no more say so and lead on', async ({ page, control }) => {
  const world = await stopTheClock(page, control, MORNING);
  const { removed, redirected } = examplesIn(world).stops;

  await openStop(page, removed!.id);
  await expect(page.getByText(/^This stop no longer exists/)).toBeVisible();
  await expect(page.getByText(/from stop/).first()).toBeVisible();

  await page.goto(`/stop/${redirected!.id}`);
  await page.getByRole('button', { name: 'Go to new stop' }).click();
  await expect(page).toHaveURL(new RegExp(`/stop/${world.stopOn(redirected!).redirectId}`));
  await expect(row(page, /^(bus|tram) /)).toBeVisible();
});

test('stops without departures say why and lead on', async ({ page, control }) => {
  const world = await stopTheClock(page, control, MORNING);
  const { flexOnly, noMoreServiceToday } = examplesIn(world).stops;

  await openStop(page, flexOnly!.id);
  await expect(page.getByRole('button', { name: 'Open the app' })).toBeVisible();

  await page.goto(`/stop/${noMoreServiceToday!.id}`);
  await expect(page.getByText('There are no more services today')).toBeInViewport();

  await page.goto('/stop/999999');
  await expect(page.getByText(/^This stop no longer exists/)).toBeVisible();
});

test('another stop on the map takes the place of this one, also in the address', async ({
  page,
  control,
}) => {
  const world = await stopTheClock(page, control, MORNING);
  const { id } = world.stops[0]!;
  await openStop(page, id);
  const other = page.locator(`[data-testid^="map-stop-"]:not([data-testid="map-stop-${id}"])`).first();
  const otherId = (await other.getAttribute('data-testid'))!.replace('map-stop-', '');
  await other.dispatchEvent('click');
  await expect(page).toHaveURL(new RegExp(`/stop/${otherId}$`));
  await expect(page.getByText(new RegExp(`^${otherId} - `))).toBeVisible();
});

test('a board that cannot be loaded says so, and comes with the next try', async ({ page, control }) => {
  await stopTheClock(page, control, MORNING);
  // A worker's first visit opens this stop, too, and would use up the faults.
  await enter(page);
  await control('fault', { on: 'StopTimetable', answer: 'fail' });
  await control('fault', { on: 'Stop', answer: 'fail' });
  await openStop(page, '303011');
  await expect(page.getByText(/prevented us from showing the departures/)).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(row(page, /^(bus|tram) /)).toBeVisible();
  await expect(page.getByRole('group', { name: /^lines / })).toBeVisible();
});

test('the heart asks who is not signed in to do so, and is filled without a second press', async ({
  page,
}) => {
  await openStop(page, '303011');
  const heart = page.getByRole('button', { name: 'Add to favorites' });
  await answerLogin(heart, /Cancel/);
  const said = () => page.evaluate(() => window.phone.lately('announced').map(({ text }) => text));
  await expect.poll(said).toContain('Something went wrong with adding a favourite. Try again later.');
  await expect(heart).toBeVisible();

  await answerLogin(heart, /Jef/);
  await expect(page.getByRole('button', { name: 'Remove from favorites' })).toBeAttached();
});
