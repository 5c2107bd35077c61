import type { Page } from '@playwright/test';
import type { Call, Ride, World } from '../server/world';
import { MORNING, stopTheClock } from './clock';
import type { Control } from './control';
import { enter, leaveOutHouses } from './enter';
import { expect, test } from './network';

/** Gives all permissions that following a ride needs. */
test.beforeEach(async ({ page }) => {
  await leaveOutHouses(page);
  await page.addInitScript(() => {
    const kinds = ['location', 'locationAlways', 'notifications', 'bluetooth'];
    const permissions = Object.fromEntries(kinds.map(kind => [kind, 'granted']));
    const position = { latitude: 51.5, longitude: 3.2 };
    if (!localStorage.getItem('phone')) {
      localStorage.setItem('phone', JSON.stringify({ permissions, position, vehiclesInRange: [] }));
    }
  });
});

const served = (calls: Call[]) => calls.filter(({ statuses }) => !statuses.includes('NOT_SERVED'));
const nextIndex = (calls: Call[]) => calls.findIndex(({ isHighlighted }) => isHighlighted);

/** Current rides with several stops ahead. */
const ridesOf = (world: World) =>
  world
    .vehiclesOnTheRoad()
    .map(({ ride }) => ride)
    .filter(ride => {
      const calls = served(world.callsOf(ride));
      return ride.line.operator === 'RAVELO' && nextIndex(calls) > 1 && calls.length - nextIndex(calls) > 5;
    });

const findRide = async (page: Page, number: string) => {
  await page.getByRole('button', { name: 'Find your ride' }).click();
  await page
    .getByRole('button', { name: /^(bus|tram) .* found/ })
    .filter({ hasText: `#${number}` })
    .click();
};

test('the ride among five vehicles is followed on the home screen, from stop to stop to the last', async ({
  page,
  control,
}) => {
  const world = await stopTheClock(page, control, MORNING);
  const [ride, ...others] = ridesOf(world).slice(0, 5) as [Ride, ...Ride[]];
  const numbers = [ride, ...others].map(({ vehicleNumber }) => vehicleNumber);
  for (const number of numbers) await control('vehicle', { number, beacon: 'sound' });
  await enter(page);
  await page.evaluate(inRange => window.phone.setVehiclesInRange(inRange), numbers);

  await page.getByRole('button', { name: 'Find your ride' }).click();
  const vehicles = page.getByRole('button', { name: /^(bus|tram) .* found/ });
  await expect(vehicles).toHaveCount(5);
  // The traveller's own vehicle has the strongest signal.
  await expect(vehicles.filter({ hasText: `#${numbers[0]}` })).toHaveAccessibleName(/strength: good$/);
  await expect(vehicles.filter({ hasText: `#${numbers[4]}` })).toHaveAccessibleName(
    /strength: below average$/,
  );
  await vehicles.filter({ hasText: `#${numbers[0]}` }).click();

  const calls = served(world.callsOf(ride));
  const next = nextIndex(calls);
  const followed = page.getByRole('button', { name: new RegExp(`^(bus|tram) ${ride.line.numberPublic} `) });
  await expect(followed).toContainText(calls[next]!.stop.name.nl);

  // The beacon reports the next stop; there is no request to the server.
  const later = calls[next + 2]!;
  await control('vehicle', { number: ride.vehicleNumber, stopId: later.stop.id });
  await expect(followed).toContainText(later.stop.name.nl);
  expect(await control('journal', { of: 'RidesTimetable' })).toHaveLength(1);

  // When the beacon is lost, its last data stays, with a notice.
  await page.evaluate(() => window.phone.setVehiclesInRange([]));
  await page.clock.fastForward(12_000);
  await page.clock.fastForward(12_000);
  await expect(followed).toContainText('Your phone can’t hear this vehicle');
  await expect(followed).toContainText(later.stop.name.nl);
  expect(await control('journal', { of: 'RidesTimetable' })).toHaveLength(1);

  // When the network is lost, the beacon still tells the next stop.
  await page.evaluate(inRange => window.phone.setVehiclesInRange(inRange), numbers);
  await expect(followed).not.toContainText('Your phone can’t hear this vehicle');
  await page.evaluate(() => window.phone.setOnline(false));
  await page.clock.fastForward(30_000);
  await expect(followed).toContainText('Latest real-time info retrieved at 08:20.');
  await expect(followed).toContainText(later.stop.name.nl);
  await page.evaluate(() => window.phone.setOnline(true));
  await expect(followed).not.toContainText('Latest real-time info');

  await control('clock', { now: new Date(ride.end + 20 * 60_000).toISOString() });
  // A request may still be running, and only its answer starts the next interval.
  await expect(async () => {
    await page.clock.fastForward(46_000);
    await expect(page.getByText(/has arrived at the final stop/)).toBeVisible({ timeout: 3000 });
  }).toPass();
  await page.getByText('Close', { exact: true }).click();
  await expect(page.getByRole('button', { name: 'Find your ride' })).toBeVisible();
});

/** Ways in which the beacon is received or lost, and whether the alarm then uses the phone's position. */
const ways: [way: string, change: (page: Page) => Promise<void>, byPlace: boolean][] = [
  ['with the vehicle heard', async () => undefined, false],
  [
    'with the vehicle lost on the way',
    page => page.evaluate(() => window.phone.setVehiclesInRange([])),
    true,
  ],
  ['with Bluetooth off', page => page.evaluate(() => window.phone.setBluetooth(false)), true],
  ['with the app in the background', page => page.evaluate(() => window.phone.setInBackground(true)), false],
];

/** Vibrates in the app, and shows a notification in the background. */
const ringsOf = (page: Page) =>
  page.evaluate(
    () => window.phone.lately().filter(({ kind, text }) => kind === 'notified' || text === '500').length,
  );

/** Follows a vehicle, and sets the alarm some stops ahead. */
const setAlarm = async (page: Page, control: Control, ahead = 3) => {
  const world = await stopTheClock(page, control, MORNING);
  const ride = ridesOf(world)[0]!;
  const { vehicleNumber } = ride;
  const calls = served(world.callsOf(ride));
  const goal = nextIndex(calls) + ahead;
  const { stop } = calls[goal]!;
  await control('vehicle', { number: vehicleNumber, beacon: 'sound' });
  await enter(page);
  await page.evaluate(number => window.phone.setVehiclesInRange([number]), vehicleNumber);
  await findRide(page, vehicleNumber);
  await page.getByRole('button', { name: new RegExp(`^(bus|tram) ${ride.line.numberPublic} `) }).click();
  await page
    .getByRole('button', { name: `No personal stop alert has been set for the stop ${stop.name.nl}` })
    .click();
  await expect(page.getByText(/^Personal stop alert is enabled/).first()).toBeVisible();
  const moveTo = (index: number) =>
    control('vehicle', { number: vehicleNumber, stopId: calls[index]!.stop.id });
  return { stop, goal, moveTo, leftBefore: calls[goal - 1]!.realtime!.departure };
};

const bell = (page: Page) => page.getByRole('button', { name: /^A personal stop alert has been set/ });

for (const [way, change, byPlace] of ways) {
  test(`the alarm rings once before the stop: ${way}`, async ({ page, control }) => {
    const { stop, goal, moveTo, leftBefore } = await setAlarm(page, control);
    await change(page);
    expect(await ringsOf(page)).toBe(0);

    await control('clock', { now: new Date(leftBefore + 5000).toISOString() });
    if (byPlace) {
      const { lt: latitude, ln: longitude } = stop.coordinate;
      await page.evaluate(place => window.phone.setPosition(place), { latitude, longitude });
    }
    await expect.poll(() => ringsOf(page)).toBe(1);

    await page.evaluate(() => window.phone.setInBackground(false));
    await moveTo(goal + 1);
    await expect(bell(page)).toBeHidden();
    expect(await ringsOf(page)).toBe(1);
  });
}

test('an alarm whose stop was passed unheard says so in the pocket', async ({ page, control }) => {
  const { stop, goal, moveTo } = await setAlarm(page, control, 2);
  await page.evaluate(() => window.phone.setInBackground(true));
  await moveTo(goal + 2);
  const shown = () => page.evaluate(() => window.phone.state.notifications.map(({ message }) => message));
  await expect
    .poll(shown)
    .toEqual([`We can no longer tell you when to get off at ${stop.name.nl}. Check where you are.`]);
  await page.evaluate(() => window.phone.setInBackground(false));
  await expect(bell(page)).toBeHidden();
  expect(await ringsOf(page)).toBe(1);
});

test('the alarm is seen and heard above an open dialog, and leads away from it', async ({
  page,
  control,
}) => {
  const { leftBefore } = await setAlarm(page, control);
  await page
    .getByRole('button', { name: /^No personal stop alert/ })
    .last()
    .click();
  const question = page.getByRole('dialog', { name: 'Personal stop alert is already active' });
  await expect(question).toBeVisible();
  await control('clock', { now: new Date(leftBefore + 5000).toISOString() });
  await expect(question.locator('[aria-live=polite]').last()).toContainText('The next stop is');
  // A long press opens the ride.
  await page.getByRole('button', { name: /The next stop is/ }).click({ delay: 1000 });
  await expect(question).toBeHidden();
});

test('an alarm that was taken back does not ring', async ({ page, control }) => {
  const { stop, goal, moveTo } = await setAlarm(page, control);
  await bell(page).click();
  await expect(bell(page)).toBeHidden();
  await moveTo(goal);
  await expect(page.getByTestId('next-stop')).toContainText(stop.name.nl);
  expect(await ringsOf(page)).toBe(0);
});
