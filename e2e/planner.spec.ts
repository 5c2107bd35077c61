import type { Page } from '@playwright/test';
import { choosePlace } from './choosePlace';
import { dropDoubleTaps, stopTheClock } from './clock';
import { answerLogin, enter, tab } from './enter';
import { expect, test } from './network';

const MORNING = '2027-01-05T08:03+01:00';

const field = (page: Page, name: 'Departure' | 'Arrival') =>
  page.getByRole('button', { name: new RegExp(`^${name}(:|$)`) });
const journeys = (page: Page) => page.getByRole('button', { name: /^Route departing at/ });

const openPlanner = async (page: Page) => {
  await enter(page);
  await tab(page, 'Plan').click();
};

test('two letters, a tap, and the journeys stand there', async ({ page, control }) => {
  await stopTheClock(page, control, MORNING);
  await openPlanner(page);
  await choosePlace(page, 'Departure', 'Stadsplein perron A', 'st');
  await choosePlace(page, 'Arrival', 'Vogelenzang', 'vo');
  await expect(journeys(page)).toHaveCount(5);
  const first = await journeys(page).first().getAttribute('aria-label');

  await page.getByRole('button', { name: 'Show next routes' }).click();
  await expect(journeys(page)).toHaveCount(7);
  await page.getByRole('button', { name: 'Show previous routes' }).click();
  await expect(journeys(page)).toHaveCount(9);
  await expect(journeys(page).nth(2)).toHaveAccessibleName(first!);

  // The opened route is among the recent ones, and the list keeps its position.
  await journeys(page).nth(2).click();
  await expect(page.getByRole('button', { name: 'Start route guidance' })).toBeVisible();
  await page.goBack();
  await expect(journeys(page)).toHaveCount(9);
  await page.getByRole('button', { name: 'Delete all' }).last().click();
  await page.getByRole('button', { name: /^Route with departure Stadsplein perron A.*Vogelenzang/ }).click();
  await expect(journeys(page)).toHaveCount(5);
});

test("a hasty double tap on a place doesn't press what lies beneath", async ({ page }) => {
  await openPlanner(page);
  await field(page, 'Arrival').click();
  await page.getByRole('textbox', { name: 'Arrival' }).fill('vogelenzang');
  const place = page.getByRole('button', { name: 'Select Vogelenzang' });
  const { x, y } = (await place.boundingBox())!;
  await dropDoubleTaps(page, () => place.dblclick({ position: { x: 60, y: 20 } }));
  await expect(field(page, 'Arrival')).toHaveAccessibleName(/Vogelenzang/);
  await expect(page.getByRole('textbox')).toBeHidden();
  await page.mouse.click(x + 60, y + 20);
  await expect(page.getByRole('textbox', { name: 'Arrival' })).toBeVisible();
});

test('goes by the options and says why there is nothing', async ({ page, control }) => {
  await stopTheClock(page, control, MORNING);
  await openPlanner(page);
  await choosePlace(page, 'Departure', 'Stadsplein perron A');
  await choosePlace(page, 'Arrival', 'Stadsplein perron A');
  await expect(page.getByText("Start and destination can't be the same")).toBeVisible();
  expect(await control('journal', { of: 'RouteResults' })).toHaveLength(0);

  await choosePlace(page, 'Arrival', 'Vogelenzang');
  await expect(journeys(page)).toHaveCount(5);
  await page.getByRole('button', { name: /^Options/ }).click();
  for (const name of ['bus', 'train', 'tram']) await page.getByRole('switch', { name, exact: true }).click();
  await page.getByRole('button', { name: 'Change preference' }).click();
  await expect(page.getByText('We found no routes with these options: Metro')).toBeVisible();
  await page.getByRole('button', { name: 'Modify options' }).click();
  await page.getByRole('switch', { name: 'tram', exact: true }).click();
  await page.getByRole('button', { name: 'Change preference' }).click();
  await expect(journeys(page).first()).toHaveAccessibleName(/tram 9/);

  // The server's clock stays in autumn, so that it has no timetable for January.
  await control('clock', { now: '2026-11-03T08:00+01:00' });
  await page.getByRole('button', { name: 'Switch direction' }).click();
  await expect(page.getByText(/only possible up to Thursday 03 December 2026/)).toBeVisible();
});

test('after a walk that no ride can replace, there are no next routes', async ({ page, control }) => {
  await stopTheClock(page, control, MORNING);
  await openPlanner(page);
  await choosePlace(page, 'Departure', 'Bosrand');
  await choosePlace(page, 'Arrival', 'Zeven Bunder');
  await expect(journeys(page)).toHaveAccessibleName(/You will not be using public transport/);
  await page.getByRole('button', { name: 'Show next routes' }).click();
  await expect(page.getByText('No routes found')).toBeVisible();
  await expect(journeys(page)).toHaveCount(1);
});

test('out of the pocket, journeys for later say when they were received, until they are asked for again', async ({
  page,
  control,
}) => {
  await stopTheClock(page, control, MORNING);
  await openPlanner(page);
  await choosePlace(page, 'Departure', 'Stadsplein perron A');
  await choosePlace(page, 'Arrival', 'Vogelenzang');
  await page.getByRole('button', { name: /^Departure .* at \d/ }).click();
  await page.getByRole('slider', { name: 'Hour' }).press('ArrowDown');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(journeys(page).first()).toHaveAccessibleName(/^Route departing at 9/);

  await page.evaluate(() => window.phone.setInBackground(true));
  await page.clock.fastForward('30:00');
  await page.evaluate(() => window.phone.setInBackground(false));
  const note = page.getByRole('button', { name: 'Latest real-time info retrieved at 08:03.' });
  await note.click();
  await expect(journeys(page)).toHaveCount(5);
  await expect(note).toBeHidden();
});

test('a search that failed is tried again, and a late answer never shows under other places', async ({
  page,
  context,
  control,
}) => {
  await stopTheClock(page, control, MORNING);
  await openPlanner(page);
  await control('fault', { on: 'RouteResults', answer: 'fail' });
  await choosePlace(page, 'Departure', 'Stadsplein perron A');
  await choosePlace(page, 'Arrival', 'Vogelenzang');
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(journeys(page).first()).toHaveAccessibleName(/at 8 hours 0/);

  await context.setOffline(true);
  await page.getByRole('button', { name: 'Switch direction' }).click();
  await expect(
    page
      .getByText(/offline|no internet/i)
      .filter({ visible: true })
      .first(),
  ).toBeVisible();
  await context.setOffline(false);
  await expect(journeys(page)).toHaveCount(5);

  await control('fault', { on: 'RouteResults', delay: 2500 });
  const late = page.waitForResponse(
    response => response.request().postData()?.includes('RouteResults') ?? false,
  );
  await choosePlace(page, 'Arrival', 'Koningsmolen');
  await choosePlace(page, 'Arrival', 'Rivecourt Gare');
  await expect(journeys(page).first()).toHaveAccessibleName(/train/);
  await late;
  await expect(journeys(page).first()).toHaveAccessibleName(/train/);
});

test('a favorite place fills the planner, and again on a second press', async ({ page, control }) => {
  await stopTheClock(page, control, MORNING);
  await openPlanner(page);
  await page.getByRole('button', { name: 'Favourites' }).click();
  await answerLogin(page.getByRole('button', { name: 'Log in' }), /Noor/);
  for (const _ of ['once', 'twice']) {
    await page.getByRole('button', { name: 'Werk', exact: true }).click();
    await expect(field(page, 'Arrival')).toHaveAccessibleName(/Werk/);
    await page.getByRole('button', { name: 'Delete all' }).last().click();
    await expect(field(page, 'Arrival')).toHaveAccessibleName('Arrival');
  }
});
