import type { Beacon } from '../parseBeacon';
import { journeyFrom } from './journeyAnalyser';

jest.mock('../BLE', () => ({ BLE: {} }));

const thresholds = { maxTimeForSwitch: 60, minTimeSinceLastBeacon: 30, minConnectionStrength: -75 };

/** "A1@0": vehicle A at stop 1, received at second 0; "~" marks a weak signal. */
const log = (text: string) =>
  text.split(' ').map(reading => {
    const [, vehicleNumber, stop, time, weak] = /(\w)(\d)@(\d+)(~?)/.exec(reading)!;
    return {
      vehicleNumber,
      visibleStop: Number(stop),
      timestamp: Number(time) * 1000,
      connectionStrength: weak ? -75 : -60,
    } as Beacon;
  });

it.each([
  [
    'one vehicle from stop to stop',
    'A1@0 A2@5 A3@9',
    10,
    'JOURNEY_START ON_BUS ARRIVED_AT_STOP ARRIVED_AT_STOP',
  ],
  ['a change', 'A1@0 B1@40', 41, 'JOURNEY_START ON_BUS NO_LONGER_ON_BUS@0 SWITCHED_BUS'],
  ['a long wait', 'A1@0 B1@90', 91, 'JOURNEY_START ON_BUS NO_LONGER_ON_BUS@0 ON_BUS'],
  ['a vehicle that passes by', 'A1@0 B1@20', 21, 'JOURNEY_START ON_BUS'],
  ['a vehicle beside the one that is still heard later', 'A1@0 B1@40 A1@45~', 46, 'JOURNEY_START ON_BUS'],
  ['weak readings alone', 'A1@0~ B1@1~', 2, ''],
  ['the end', 'A1@0', 31, 'JOURNEY_START ON_BUS NO_LONGER_ON_BUS@0'],
])('understands %s', (_, heard, now, expected) => {
  const steps = journeyFrom(log(heard), thresholds, now * 1000).map(({ type, timestamp, beacon }) =>
    beacon ? type : `${type}@${timestamp / 1000}`,
  );
  expect(steps.join(' ')).toBe(expected);
});
