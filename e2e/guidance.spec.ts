import type { Page } from '@playwright/test';
import { choosePlace } from './choosePlace';
import { stopTheClock } from './clock';
import { answerLogin, enterAnew, leaveOutHouses, tab } from './enter';
import { expect, test } from './network';

const AFTERNOON = '2027-01-05T14:00:00+01:00';

/** Sets the position at a stop, with permission for the location while the app is open, but not for notifications. */
const standAt = async (page: Page, { lt, ln }: { lt: number; ln: number }) => {
  await page.goto('/');
  await page.evaluate(
    position => {
      window.phone.setPosition(position);
      window.phone.answerNext('location', 'granted');
      window.phone.answerNext('notifications', 'denied');
    },
    { latitude: lt, longitude: ln },
  );
  await enterAnew(page);
};

const openJourney = async (page: Page, destination: string, by: string) => {
  await tab(page, 'Plan').click();
  await choosePlace(page, 'Arrival', destination);
  const journey = page.getByRole('button', { name: new RegExp(`^Route departing.*${by}`) });
  await journey.first().click();
  await page.getByRole('slider', { name: 'Height of the panel' }).press('ArrowUp');
};

test('a journey opens its stops, and leads the traveller to its end', async ({ page, control }) => {
  await leaveOutHouses(page);
  const world = await stopTheClock(page, control, AFTERNOON);
  const hub = world.stops[0]!;
  await standAt(page, hub.coordinate);
  await openJourney(page, 'Hoge Brug', 'tram');

  // The tram is a minute early, and the list starts another minute before.
  await page.getByRole('button', { name: new RegExp(`stop ${hub.name.nl}.* at 14 hours 07`) }).click();
  await expect(page).toHaveURL(new RegExp(`/stop/${hub.id}/2027-01-05T13%3A05`));
  await page
    .getByRole('dialog', { name: 'How do you prefer' })
    .getByRole('button', { name: 'Close' })
    .click();
  await page.getByRole('button', { name: 'Back', exact: true }).click();

  // The permissions are requested one after another, without pressing the button again.
  const start = page.getByRole('button', { name: 'Start route guidance' });
  const stop = page.getByRole('button', { name: 'Stop route guidance' });
  await start.click();
  await page.getByRole('button', { name: 'Allow location access' }).click();
  await page.getByRole('button', { name: 'Open settings' }).click();
  const settings = page.getByRole('dialog', { name: 'Settings' });
  await settings.getByLabel('Notifications').click();
  await settings.getByRole('button', { name: 'Done' }).click();
  await expect(stop).toBeVisible();

  await page.reload();
  await tab(page, 'Plan').click();
  await page.clock.fastForward('06:00');
  await page.getByRole('button', { name: 'Route guidance active' }).click();
  await expect(page.getByText(/retrieved at 14:00/)).toBeVisible();
  await expect(stop).toBeAttached();
  await expect(page.getByTestId('traveller')).toHaveCount(1);

  const end = world.stops.find(({ name }) => name.nl === 'Hoge Brug')!.coordinate;
  await page.evaluate(position => window.phone.setPosition(position), {
    latitude: end.lt,
    longitude: end.ln,
  });
  await expect(page.getByText('The next stop is your stop').first()).toBeVisible();
  await expect(start).toBeAttached();
  await expect(page.getByTestId('traveller')).toHaveCount(0);
});

test('who signs in for it has the journey as a favorite', async ({ page, control }) => {
  await leaveOutHouses(page);
  const world = await stopTheClock(page, control, AFTERNOON);
  await standAt(page, world.stops[0]!.coordinate);
  await openJourney(page, 'Hoge Brug', 'tram');
  const remove = page.getByRole('button', { name: 'Remove from favorites' });
  await answerLogin(page.getByRole('button', { name: 'Add to favorites' }), /Noor/);
  await remove.click();
  await expect(page.getByRole('button', { name: 'Add to favorites' })).toBeVisible();
});
