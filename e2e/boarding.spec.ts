import type { Page } from '@playwright/test';
import type { World } from '../server/world';
import { addressOfRide } from '../server/world/addresses';
import type { Control } from './control';
import { answerLogin, leaveOutHouses } from './enter';
import { expect, test } from './network';
import { readCode } from './readCode';
import { stopTheClock } from './stopTheClock';

const MORNING = '2027-01-05T08:20:00+01:00';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** Comes in as somebody with a card for digital boarding, on a phone that hears these vehicles. */
const enterWithCard = async (page: Page, control: Control, inRange: string[]) => {
  await leaveOutHouses(page);
  await page.addInitScript(vehiclesInRange => {
    const permissions = { bluetooth: 'granted', location: 'granted', notifications: 'granted' };
    if (!localStorage.getItem('phone')) {
      localStorage.setItem('phone', JSON.stringify({ permissions, vehiclesInRange }));
    }
  }, inRange);
  const someone = { givenName: 'Lena', familyName: 'Wijns', email: 'lena@ravelo.example' };
  const { id } = await control('newAccount', { kind: 'cards', ...someone });
  for (const number of inRange) await control('vehicle', { number, beacon: 'sound' });
  await page.goto('/');
  await answerLogin(button(page, 'Sign in').first(), /Lena Wijns/);
  await button(page, 'Accept all').click();
  return async () => (await control('account', { id }))!.boarding;
};

const rideUnderWay = (world: World) =>
  world.vehiclesOnTheRoad().find(({ ride }) => {
    const calls = world.callsOf(ride);
    const next = calls.findIndex(({ isHighlighted }) => isHighlighted);
    return ride.line.operator === 'RAVELO' && next > 1 && calls.length - next > 5;
  })!.ride;

test('the ride on screen is boarded', async ({ page, control }) => {
  const world = await stopTheClock(page, control, MORNING);
  const ride = rideUnderWay(world);
  const boarding = await enterWithCard(page, control, [ride.vehicleNumber]);
  await page.goto(addressOfRide(ride));
  await page.getByRole('dialog', { name: /^Get on digitally/ }).press('Escape');
  await button(page, /^Register your boarding on this ride/).click();
  await button(page, 'Confirm boarding').click();
  await page.getByText('You boarded successfully').click();
  await expect.poll(() => readCode(page).catch(() => 'no code')).toBe((await boarding())!.code);
  expect(await boarding()).toMatchObject({ rideId: ride.id });
});
