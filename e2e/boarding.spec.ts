import type { Page } from '@playwright/test';
import type { Ride, World } from '../server/world';
import { addressOfRide, addressOfStop } from '../server/world/addresses';
import { MORNING, stopTheClock } from './clock';
import type { Control } from './control';
import { button, leaveOutHouses, signIn, tab } from './enter';
import { findFaults } from './findFaults';
import { loseAnswers } from './loseAnswers';
import { expect, test } from './network';
import { readCode } from './readCode';

const success = (page: Page) => page.getByText('You boarded successfully');
const vehicles = (page: Page) => page.getByRole('button', { name: /^(bus|tram) .* found/ });

interface Visit {
  /** "cards" has a card for digital boarding. */
  kind?: 'cards' | 'new';
  /** The vehicles in Bluetooth range. */
  inRange: string[];
  isBluetoothOn?: boolean;
}

const enterWith = async (
  page: Page,
  control: Control,
  { kind = 'cards', inRange, isBluetoothOn = true }: Visit,
) => {
  await leaveOutHouses(page);
  const permissions = { bluetooth: 'granted', location: 'granted', notifications: 'granted' };
  await page.addInitScript(
    phone => {
      if (!localStorage.getItem('phone')) localStorage.setItem('phone', JSON.stringify(phone));
    },
    { permissions, vehiclesInRange: inRange, isBluetoothOn },
  );
  const someone = { givenName: 'Lena', familyName: 'Wijns', email: 'lena@ravelo.example' };
  const { id } = await control('newAccount', { kind, ...someone });
  for (const number of inRange) await control('vehicle', { number, beacon: 'sound' });
  await signIn(page, /Lena Wijns/);
  return { id, boarding: async () => (await control('account', { id }))!.boarding };
};

/** Rides with several stops before and after the vehicle. */
const ridesUnderWay = (world: World) =>
  world
    .vehiclesOnTheRoad()
    .map(({ ride }) => ride)
    .filter(ride => {
      const calls = world.callsOf(ride);
      const next = calls.findIndex(({ isHighlighted }) => isHighlighted);
      return ride.line.operator === 'RAVELO' && next > 1 && calls.length - next > 5;
    });

const openRide = async (page: Page, ride: Ride) => {
  await page.goto(addressOfRide(ride));
  await page.getByRole('dialog', { name: /^Get on digitally/ }).press('Escape');
  return button(page, /^Register your boarding on this ride/);
};

test('the ride on screen is boarded, and its code shown', async ({ page, control }) => {
  const world = await stopTheClock(page, control, MORNING);
  const ride = ridesUnderWay(world)[0]!;
  const { boarding } = await enterWith(page, control, { inRange: [ride.vehicleNumber] });
  await (await openRide(page, ride)).click();
  const confirm = await button(page, 'Confirm boarding').elementHandle();
  await confirm!.evaluate(element => {
    for (let press = 0; press < 10; press += 1) (element as HTMLElement).click();
  });
  await success(page).click();
  const { code, rideId } = (await boarding())!;
  expect(rideId).toBe(ride.id);
  expect(await control('journal', { of: 'RegisterBoardingEvent' })).toHaveLength(1);
  await expect.poll(() => readCode(page).catch(() => 'no code')).toBe(code);
});

test('a ride that is not heard, a refusal and a lost answer each lead to a clear word', async ({
  page,
  control,
}) => {
  const world = await stopTheClock(page, control, MORNING);
  const ride = ridesUnderWay(world)[0]!;
  const { boarding } = await enterWith(page, control, { inRange: [] });
  await (await openRide(page, ride)).click();
  await page.clock.fastForward(5000);
  await control('fault', { on: 'RegisterBoardingEvent', answer: 'fail' });
  await button(page, 'My vehicle is not on the list').click();
  await button(page, 'Continue').click();
  await expect(page.getByText('We were unable to register the start of your trip.')).toBeVisible();
  expect(await boarding()).toBeUndefined();

  await loseAnswers(page, 'RegisterBoardingEvent');
  await button(page, 'Try Again').click();
  await page.clock.fastForward(5000);
  await button(page, 'My vehicle is not on the list').click();
  await button(page, 'Continue').click();
  await expect(success(page)).toBeVisible();
  expect(await boarding()).toMatchObject({ rideId: ride.id });
});

test('at a stop only its own lines can be boarded, and the stop counts', async ({ page, control }) => {
  const world = await stopTheClock(page, control, MORNING);
  const here = world.stops[0]!;
  const { ride } = world.nextPassagesOf(here, 10).find(call => call.ride.isTracked)!;
  const stranger = ridesUnderWay(world).find(({ line }) => !line.stopIds.includes(here.id))!;
  const { boarding } = await enterWith(page, control, {
    inRange: [ride.vehicleNumber, stranger.vehicleNumber],
  });
  await page.goto(addressOfStop(here));
  const picker = page.getByRole('dialog', { name: 'How do you prefer' });
  await picker.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('dialog', { name: /^Get on digitally/ }).press('Escape');
  await button(page, 'Register your boarding at this stop').click();
  await vehicles(page)
    .filter({ hasText: `#${ride.vehicleNumber}` })
    .click();
  await expect(page.getByText(`#${stranger.vehicleNumber}`)).toBeHidden();
  await button(page, 'Confirm').click();
  await expect(success(page)).toBeVisible();
  expect(await boarding()).toMatchObject({ rideId: ride.id, stopId: here.id });
  await expect(button(page, 'Press to show the QR code for the ticket inspector')).toBeVisible();
});

test('with Bluetooth off the phone asks for it first', async ({ page, control }) => {
  const world = await stopTheClock(page, control, MORNING);
  const ride = ridesUnderWay(world)[0]!;
  await enterWith(page, control, { inRange: [ride.vehicleNumber], isBluetoothOn: false });
  await (await openRide(page, ride)).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await button(page, /^Register your boarding on this ride/).click();
  await button(page, 'Enable Bluetooth').click();
  // The same button, which ignores presses in quick succession.
  await expect(async () => {
    await button(page, 'Continue').click();
    await expect(button(page, 'Continue')).toBeHidden({ timeout: 1000 });
  }).toPass();
  await expect(button(page, 'Confirm boarding')).toBeVisible();
});

test('a boarding from the home screen is shown, changed and followed, also without a network', async ({
  page,
  control,
}) => {
  const world = await stopTheClock(page, control, MORNING);
  const [ride, other] = ridesUnderWay(world) as [Ride, Ride];
  const { boarding } = await enterWith(page, control, { inRange: [ride.vehicleNumber, other.vehicleNumber] });
  await button(page, 'Register your boarding').click();
  await vehicles(page)
    .filter({ hasText: `#${ride.vehicleNumber}` })
    .click();
  await button(page, 'Confirm').click();
  await expect(success(page)).toBeVisible();
  const { code, at } = (await boarding())!;

  await button(page, new RegExp(`^Boarded at 08:2\\d on (bus|tram) ${ride.line.numberPublic}$`)).click();
  await vehicles(page)
    .filter({ hasText: `#${other.vehicleNumber}` })
    .click();
  await button(page, 'Confirm').click();
  await expect(button(page, new RegExp(`^Boarded at .* ${other.line.numberPublic}$`))).toBeVisible();
  expect(await boarding()).toMatchObject({ code, at, rideId: other.id });

  await page.route('**/graphql', route => route.abort());
  await page.reload();
  await button(page, 'Show QR').click();
  await expect.poll(() => readCode(page).catch(() => 'no code')).toBe(code);

  await page.clock.fastForward('48:00:00');
  await expect(button(page, 'Register your boarding')).toBeVisible();
  await expect(button(page, 'Show QR')).toBeHidden();
});

test('a code stays open while the server confirms it, and is renewed when another phone changes vehicles', async ({
  page,
  control,
}) => {
  await page.route('**/graphql', async route => {
    const answer = await route.fetch();
    const body = (await answer.text()).replace(
      /"activeUntil":"[^"]+"/,
      '"activeUntil":"2027-01-01T00:00:00Z"',
    );
    await route.fulfill({ response: answer, body });
  });
  const world = await stopTheClock(page, control, MORNING);
  const [ride, other] = ridesUnderWay(world) as [Ride, Ride];
  const { id, boarding } = await enterWith(page, control, { inRange: [ride.vehicleNumber] });
  await button(page, 'Register your boarding').click();
  await vehicles(page).click();
  await button(page, 'Confirm').click();
  await button(page, 'Show QR').click();
  const before = (await boarding())!;
  await expect.poll(() => readCode(page).catch(() => 'no code')).toBe(before.code);
  const changed = { ...before, code: 'new', at: before.at + 5 * 60_000, rideId: other.id };
  await control('account', { id, changes: { boarding: changed } });
  await page.clock.runFor(30_000);
  await expect.poll(() => readCode(page).catch(() => 'no code')).toBe('new');
  await expect(page.getByText('05/01/2027 - 08:25')).toBeVisible();
});

/** Returns a sign of the boarding's code. */
const boardAndShowPass = async (page: Page, control: Control) => {
  const world = await stopTheClock(page, control, MORNING);
  await enterWith(page, control, { inRange: [ridesUnderWay(world)[0]!.vehicleNumber] });
  await button(page, 'Register your boarding').click();
  await vehicles(page).click();
  await button(page, 'Confirm').click();
  await button(page, 'Show QR').click();
  const pass = page.getByText('This travel pass is valid on all Ravelo vehicles');
  await pass.waitFor();
  return pass;
};

test('a boarding that has ended shows no code to who comes back to it', async ({ page, control }) => {
  const pass = await boardAndShowPass(page, control);
  const comeBack = async () => {
    const answer = page.waitForResponse(response => !!response.request().postData()?.includes('TravelState'));
    await page.evaluate(() => window.phone.setInBackground(true));
    await page.evaluate(() => window.phone.setInBackground(false));
    await (await answer).finished();
  };
  await control('fault', { on: 'TravelState', answer: 'fail', times: 'always' });
  // Within the hour for which a boarding that can't be confirmed still counts.
  await control('clock', { now: '2027-01-05T10:00:00+01:00', rate: 0 });
  await comeBack();
  await expect(pass).toBeVisible();
  await control('reset', { only: 'faults' });
  await comeBack();
  await expect(pass).toBeHidden();
  await expect(button(page, 'Show QR')).toBeHidden();
});

test('yesterday’s boarding is not taken for valid while the server is asked again', async ({
  page,
  control,
}) => {
  const pass = await boardAndShowPass(page, control);
  await page.evaluate(() => window.phone.setInBackground(true));
  const now = '2027-01-06T08:00:00+01:00';
  await control('clock', { now, rate: 0 });
  await page.clock.setSystemTime(now);
  await control('fault', { on: 'TravelState', delay: 30_000, times: 'always' });
  await page.evaluate(() => window.phone.setInBackground(false));
  // Before the request times out.
  await expect(pass.or(button(page, 'Show QR'))).toHaveCount(0, { timeout: 10_000 });
});

test('a boarding that fails after its screen was left is told all the same', async ({ page, control }) => {
  const world = await stopTheClock(page, control, MORNING);
  await enterWith(page, control, { inRange: [ridesUnderWay(world)[0]!.vehicleNumber] });
  await button(page, 'Register your boarding').click();
  await vehicles(page).click();
  await control('fault', { on: 'RegisterBoardingEvent', answer: 'fail', delay: 3000 });
  await button(page, 'Confirm').click();
  await page.goBack();
  await expect(tab(page, 'Home')).toBeVisible();
  await page.getByText('We were unable to register the start of your trip.').waitFor();
  await button(page, 'OK').click();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a newcomer confirms an address, links a card, chooses it and boards', async ({ page, control }) => {
  const world = await stopTheClock(page, control, MORNING);
  const ride = ridesUnderWay(world)[0]!;
  const { id, boarding } = await enterWith(page, control, { kind: 'new', inRange: [ride.vehicleNumber] });
  await tab(page, 'Products').click();
  await page.getByText('Subscriptions', { exact: true }).click();
  const check = button(page, 'I have already confirmed my email address');
  await expect(check).toBeEnabled();
  const person = { givenName: 'Lena', familyName: 'Wijns', birthday: '1994-05-17T00:00:00.000Z' };
  await control('account', { id, changes: { emailVerified: true, person } });
  await check.click();

  await page.getByRole('button', { name: 'Link your PIVEX card' }).click();
  await button(page, 'Continue').click();
  await page.getByLabel(/^last 5 digits/i).fill('04122');
  await button(page, 'Continue').click();
  await button(page, 'Accept').click();
  await button(page, 'Let’s get started').click();

  await button(page, 'Yes, I want to choose digital boarding').click();
  await button(page, 'Continue').click();
  await button(page, 'Next').click();
  await page.getByText('I accept').click();
  await button(page, 'Next').click();
  await expect(page.getByText('You can now use this travel pass for digital boarding!')).toBeVisible();
  await button(page, 'Close').last().click();

  await button(page, 'Register your boarding').click();
  await vehicles(page).click();
  await button(page, 'Confirm').click();
  await expect(success(page)).toBeVisible();
  expect(await boarding()).toMatchObject({ rideId: ride.id });
  await expect(button(page, 'Show QR')).toBeVisible();
});

for (const colorScheme of ['light', 'dark'] as const) {
  test(`everybody can board and read the code in the ${colorScheme} theme`, async ({ page, control }) => {
    await page.emulateMedia({ colorScheme });
    const world = await stopTheClock(page, control, MORNING);
    const ride = ridesUnderWay(world)[0]!;
    await enterWith(page, control, { inRange: [ride.vehicleNumber] });
    await button(page, 'Register your boarding').click();
    await vehicles(page).click();
    expect(await findFaults(page)).toEqual([]);
    await button(page, 'Confirm').click();
    await button(page, 'Show QR').waitFor();
    expect(await findFaults(page)).toEqual([]);
    await button(page, 'Show QR').click();
    await page.getByText('This travel pass is valid on all Ravelo vehicles').waitFor();
    expect(await findFaults(page)).toEqual([]);
  });
}
