import type { Page } from '@playwright/test';
import type { Ride } from '../server/world';
import { addressOfRide } from '../server/world/addresses';
import { examplesIn } from '../server/world/examples';
import { MORNING, stopTheClock } from './clock';
import { enter, leaveOutHouses, openStop } from './enter';
import { expect, test } from './network';

const nextStop = (page: Page) => page.getByTestId('next-stop');
/** In the format of a departure's label. */
const spokenTime = (moment: number) =>
  new Date(moment)
    .toLocaleTimeString('nl-BE', { timeZone: 'Europe/Brussels', hour: '2-digit', minute: '2-digit' })
    .replace(':', ' hour ');

test.beforeEach(({ page }) => leaveOutHouses(page));

test('a ride opened from the board of a stop is followed on the map, stop by stop', async ({
  page,
  control,
}) => {
  const world = await stopTheClock(page, control, MORNING);
  const hub = world.stops[0]!;
  // Vehicles with a weak transmitter may have no position on the map.
  const isHeard = ({ vehicleNumber }: Ride) =>
    world.positionOf(vehicleNumber)?.timestamp === world.clock.now();
  const { ride, planned } = world
    .nextPassagesOf(hub, 40)
    .find(
      call =>
        isHeard(call.ride) && world.callsOf(call.ride).some(other => other.isHighlighted && other.index > 1),
    )!;
  const calls = world.callsOf(ride);
  const next = calls.find(({ isHighlighted }) => isHighlighted)!;
  const later = calls[next.index + 1]!;

  await openStop(page, hub.id);
  const row = new RegExp(`^\\w+ ${ride.line.numberPublic} .*${spokenTime(planned.departure)}`);
  await page.getByRole('button', { name: row }).first().click();
  await expect(nextStop(page)).toContainText(next.stop.name.nl);
  await expect(page.getByTestId('map-vehicle')).toBeVisible();
  await expect(page).toHaveURL(new RegExp(`${addressOfRide(ride)}/${hub.id}`));

  // The vehicle reports its position by the event stream, without further requests.
  await control('vehicle', { number: ride.vehicleNumber, stopId: later.stop.id });
  await expect(nextStop(page)).toContainText(later.stop.name.nl);
  const questions = await control('journal', { of: 'RidesTimetable' });
  expect(questions).toMatchObject([{ fetchReason: 'INITIAL', body: { input: { includePattern: true } } }]);

  const followAgain = page.getByRole('button', { name: 'Follow your ride' });
  await expect(followAgain).toBeHidden();
  // The map only reacts to dragging after its next frame, which may be late.
  await expect(async () => {
    await page.mouse.move(100, 100);
    await page.mouse.down();
    await page.mouse.move(200, 160, { steps: 5 });
    await page.mouse.up();
    await expect(followAgain).toBeVisible({ timeout: 2500 });
  }).toPass();
  await followAgain.click();
  await expect(followAgain).toBeHidden();

  await control('vehicle', { number: ride.vehicleNumber, silent: true });
  await control('clock', { now: new Date(Date.parse(MORNING) + 95_000).toISOString() });
  await page.clock.fastForward(95_000);
  await page.getByRole('button', { name: /^Location of (bus|tram) not available/ }).click();
  await expect(page.getByRole('dialog', { name: 'No vehicle location' })).toBeVisible();
  await expect(page.getByTestId('map-vehicle')).toBeHidden();
});

test('rides that cannot be followed say why', async ({ page, control }) => {
  const world = await stopTheClock(page, control, MORNING);
  const { onAnotherTrip, untracked, cancelled, ended } = examplesIn(world).rides;

  await enter(page, addressOfRide(onAnotherTrip!));
  await expect(page.getByText(/location will be available shortly before departure/)).toBeVisible();

  await page.goto(addressOfRide(untracked!));
  await expect(page.getByText(/^No tracking information available/)).toBeVisible();

  await page.goto(addressOfRide(cancelled!));
  await expect(page.getByText('cancelled', { exact: true })).toBeVisible();

  await page.goto(addressOfRide(ended!));
  await expect(page.getByText(/has arrived at the final stop/)).toBeVisible();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page).not.toHaveURL(/ride/);
});

test('a ride can be shared, and opened by what was shared', async ({ page, control }) => {
  const ride = examplesIn(await stopTheClock(page, control, MORNING)).rides.live!;
  await enter(page, addressOfRide(ride));
  await page.getByRole('button', { name: 'Share' }).click();
  const shared = await page.evaluate(() => window.phone.lately('shared').at(-1)?.text ?? '');
  const { pathname, search } = new URL(/http\S+/.exec(shared)![0]);
  await page.goto(pathname + search);
  await expect(nextStop(page)).toBeVisible();
  await expect(page).toHaveURL(new RegExp(addressOfRide(ride)));
  await page.reload();
  await expect(nextStop(page)).toBeVisible();
});

test('ten minutes of a ride pass without a step back, a wrong stop or a growing memory', async ({
  page,
  control,
}) => {
  const world = await stopTheClock(page, control, MORNING);
  const start = Date.parse(MORNING);
  const ride = world
    .vehiclesOnTheRoad()
    .map(position => position.ride)
    .find(other => other.start < start && other.end > start + 15 * 60_000)!;
  const stops = world.callsOf(ride).map(({ stop }) => stop.name.nl);
  await enter(page, addressOfRide(ride));
  await nextStop(page).waitFor();

  // Records every next stop that is shown, however shortly.
  await page.evaluate(() => {
    const seen: string[] = [];
    const look = () => {
      const name = document.querySelector<HTMLElement>('[data-testid=next-stop]')?.innerText.split('\n')[0];
      if (name && name !== seen.at(-1)) seen.push(name);
    };
    look();
    new MutationObserver(look).observe(document.body, { subtree: true, childList: true, attributes: true });
    Object.assign(window, { seenStops: seen });
  });
  const devTools = await page.context().newCDPSession(page);
  const usedMemory = async () => {
    await devTools.send('HeapProfiler.collectGarbage');
    return (await devTools.send('Runtime.getHeapUsage')).usedSize;
  };

  let usedBefore = 0;
  for (let minute = 2; minute <= 12; minute += 2) {
    const now = start + minute * 60_000;
    world.clock.set(now);
    await control('clock', { now: new Date(now).toISOString() });
    const answer = page.waitForResponse(
      response => !!response.request().postData()?.includes('RidesTimetable'),
    );
    await page.clock.fastForward(Math.max(0, now - (await page.evaluate(() => Date.now()))));
    // Otherwise the request would time out when the clock jumps.
    await (await answer).finished();
    const next = world.callsOf(ride).find(({ isHighlighted }) => isHighlighted)!;
    await expect(nextStop(page)).toContainText(next.stop.name.nl);
    // By then the tabs and the code of the next screens are loaded, too.
    if (minute === 6) usedBefore = await usedMemory();
  }
  // Temporary memory is released again.
  await expect.poll(usedMemory).toBeLessThan(1.2 * usedBefore);

  const seen = await page.evaluate(() => (window as unknown as { seenStops: string[] }).seenStops);
  const order = seen.map(name => stops.indexOf(name));
  expect(order.length).toBeGreaterThan(3);
  expect(order).toEqual([...order].sort((a, b) => a - b));
});
