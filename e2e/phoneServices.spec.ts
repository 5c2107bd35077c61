import type { Phone } from '../phone/startPhone';
import { createWorld } from '../server/world';
import { MORNING } from './clock';
import { buyHour, signIn, signInAndBuy } from './phoneShopping';
import { openAccount } from './shopping';
import { expect, test } from './startApp';

test.use({ system: 'android' });

/** Follows a bus near the phone, sets the alarm for the last stop of its ride, and returns where that is. */
const setAlarm = async (phone: Phone) => {
  for (const permission of ['location', 'locationAlways', 'notifications', 'bluetooth'] as const) {
    phone.native.setPermission(permission, 'granted');
  }
  await phone.press('Skip');
  await phone.press('Accept all');
  await phone.press('Find your ride');
  await phone.press('bus ');
  // The ride on the home screen.
  await phone.press('bus ');
  const bell = 'No personal stop alert has been set for the stop ';
  await phone.see(bell);
  const [last = ''] = phone.native.readScreen().split(bell).at(-1)!.split('\n');
  await phone.press(bell + last);
  await phone.see('Personal stop alert is enabled');
  const { coordinate } = createWorld().stops.find(({ name }) => name.nl === last)!;
  return { latitude: coordinate.lt, longitude: coordinate.ln };
};

/** Pays with a card whose bank asks, and returns by the icon of the app, which closes the payment sheet. */
const payAtBank = async (phone: Phone) => {
  await phone.press('Pay with 4444: asks the bank');
  await phone.press('Bevestig');
  await phone.see('Close the page');
  phone.native.openByIcon();
};

const NO_POSITION = 'Something went wrong while retrieving your location';
const ALARM = '[notification] 🔔 The next stop is your stop';

test('the stop alarm rings in the pocket', async ({ startApp }) => {
  const phone = await startApp();
  const stop = await setAlarm(phone);
  phone.native.setInBackground(true);
  const reportPositions = () => {
    phone.native.setPosition(stop, { latitude: 51.5, longitude: 3.2 });
    return phone.native.readScreen();
  };
  await expect.poll(reportPositions).toContain(ALARM);
});

test('the stop alarm rings in the pocket where only the vehicle is heard', async ({ startApp, control }) => {
  const world = createWorld();
  world.clock.set(Date.parse(MORNING));
  const { vehicleNumber: number, ride } = world.vehiclesOnTheRoad().find(vehicle => {
    const { line } = vehicle.ride;
    const calls = world.callsOf(vehicle.ride);
    const isFarAhead = calls.findIndex(({ isHighlighted }) => isHighlighted) < calls.length - 4;
    return line.operator === 'RAVELO' && line.travelType === 'bus' && isFarAhead;
  })!;
  await control('vehicle', { number, beacon: 'sound' });
  const phone = await startApp();
  phone.native.setVehiclesInRange([number]);
  await setAlarm(phone);
  phone.native.setInBackground(true);
  phone.native.setOnline(false);
  await control('vehicle', { number, stopId: ride.line.stopIds.at(-2) });
  // Soon it leaves the stop before the last one.
  await control('clock', { rate: 10 });
  await phone.see(ALARM);
});

test('the stop alarm rings in the pocket although the clock was changed by hours', async ({ startApp }) => {
  const phone = await startApp();
  const stop = await setAlarm(phone);
  // The watch of the position takes a moment to start, and Android only lets it start in the foreground.
  await new Promise(resolve => setTimeout(resolve, 1000));
  phone.native.setInBackground(true);
  phone.native.moveClock(3 * 60 * 60_000);
  const reportPosition = () => {
    phone.native.setPosition(stop);
    return phone.native.readScreen();
  };
  await expect.poll(reportPosition).toContain(ALARM);
});

test('a stop alarm whose app is swept away says that it has ended', async ({ startApp }) => {
  const phone = await startApp();
  await setAlarm(phone);
  phone.native.setInBackground(true);
  phone.native.sweepAway();
  await phone.see('[notification] 🔕 Your personal stop alert has ended');
});

test('a stop alarm that cannot know the position says so', async ({ startApp }) => {
  const phone = await startApp();
  phone.native.setLocationServices(false);
  await setAlarm(phone);
  await phone.see(NO_POSITION);
});

test('a stop alarm that can no longer know the position says so when the app is opened', async ({
  startApp,
}) => {
  const phone = await startApp();
  await setAlarm(phone);
  phone.native.setLocationServices(false);
  let isAway = false;
  const leaveOrOpen = () => {
    isAway = !isAway;
    phone.native.setInBackground(isAway);
    return phone.native.readScreen();
  };
  await expect.poll(leaveOrOpen).toContain(NO_POSITION);
});

test('who returns from the bank by the icon of the app finds the ticket', async ({ startApp, control }) => {
  await openAccount(control, 'complete');
  const phone = await startApp();
  await signInAndBuy(phone);
  await payAtBank(phone);
  await phone.see('Purchased - 1 ticket');
});

test('who closes the page of the bank can still confirm, and is neither denied the ticket nor charged again unasked', async ({
  startApp,
  control,
  network,
}) => {
  await openAccount(control, 'complete');
  const phone = await startApp();
  await signInAndBuy(phone);
  await phone.press('Pay with 4444: asks the bank');
  await phone.press('Close the page');
  phone.native.moveClock(20 * 60_000);
  await phone.press('Products');
  await phone.see('Need more tickets?');
  await buyHour(phone);
  await phone.see('whether your purchase at 08:20 went through');
  await phone.press('Cancel');
  await phone.press('Products');
  phone.native.setInBackground(true);
  const [visit] = await control('journal', { of: '/bank' });
  await fetch(network + visit!.path, { method: 'POST', body: new URLSearchParams({ answer: 'yes' }) });
  phone.native.setInBackground(false);
  await phone.see('Purchased - 1 ticket');
});

test('a payment cut off by a tunnel is still awaited after its repetition was given up', async ({
  startApp,
  control,
}) => {
  const { id } = await openAccount(control, 'complete', 3_600_000);
  const phone = await startApp();
  await signInAndBuy(phone);
  await phone.see('Close the payment');
  await control('fault', { on: '/adyen', delay: 1000 });
  await phone.press('Pay with 1111: is accepted');
  await expect.poll(async () => (await control('journal', { of: '/adyen' })).length).toBe(2);
  phone.native.setOnline(false);
  await expect.poll(async () => (await control('account', { id }))!.tickets).toHaveLength(1);
  phone.native.setOnline(true);
  await buyHour(phone);
  await phone.press('Buy again');
  await phone.press('Close the payment');
  await phone.press('Products');
  await phone.see('Your purchase is being processed');
});

test('who returns from the bank by the icon of the app has linked the card', async ({
  startApp,
  control,
}) => {
  await openAccount(control, 'complete');
  const phone = await startApp();
  await signIn(phone, 'Mila Goossens');
  await phone.press('Products');
  await phone.press('Link a payment method');
  await phone.press('Link your payment method');
  await phone.press('Link payment method');
  await payAtBank(phone);
  await phone.see('Thanks Mila');
});
