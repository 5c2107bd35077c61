import { parseBeacon } from '@/beacons/parseBeacon';
import { createWorld } from '../world';
import { vehicleExamplesIn } from './examples';
import { createFleet } from './fleet';
import { createFrames } from './frames';

jest.mock('@/config/buildConfig', () => ({
  BEACON_CIPHER_KEY: '0123456789abcdef',
  BEACON_TRAILER: 'c0de',
}));

const world = createWorld();
world.clock.stop();
world.clock.set(Date.parse('2027-01-05T08:20:00+01:00'));
const fleet = createFleet(world);
const frameOf = createFrames(world);

const underWay = () =>
  world
    .vehiclesOnTheRoad()
    .map(({ ride }) => ({ ride, calls: world.callsOf(ride) }))
    .filter(({ calls }) => calls.findIndex(({ isHighlighted }) => isHighlighted) > 1);

test('the app understands every vehicle: its number, its ride and the stop behind it', () => {
  for (const { ride, calls } of underWay()) {
    const message = frameOf(ride.vehicleNumber, ride, world.clock.now(), 1);
    const beacon = parseBeacon({ message });
    expect(beacon).toMatchObject({
      vehicleNumber: ride.vehicleNumber,
      journey: ride.journey,
      line: Number(ride.line.groupId),
    });
    const served = calls.filter(({ statuses }) => !statuses.includes('NOT_SERVED'));
    const next = served.findIndex(({ isHighlighted }) => isHighlighted);
    expect(String(beacon.beaconStop)).toBe(served[next - 1]!.stop.id);
  }
  expect(underWay().some(({ ride }) => ride.vehicleNumber.startsWith('0'))).toBe(true);
});

test('every odd kind of vehicle is on the road', () => {
  const missing = Object.entries(vehicleExamplesIn(world)).filter(([, vehicle]) => !vehicle);
  expect(missing).toEqual([]);
});

test('a frozen beacon goes on telling of the moment when it froze', () => {
  const { ride } = underWay().find(
    ({ ride: { vehicleNumber } }) => fleet.find(vehicleNumber)?.health === 'sound',
  )!;
  fleet.setHealth(ride.vehicleNumber, 'frozen');
  const frozenAt = world.clock.now();
  world.clock.set(frozenAt + 60_000);
  expect(fleet.momentOf(fleet.find(ride.vehicleNumber)!)).toBe(frozenAt);
});
