import { BLE } from '../BLE';
import type { Beacon } from '../parseBeacon';

type JourneyStepType = 'JOURNEY_START' | 'ON_BUS' | 'ARRIVED_AT_STOP' | 'NO_LONGER_ON_BUS' | 'SWITCHED_BUS';

export interface JourneyStep {
  type: JourneyStepType;
  timestamp: number;
  /** The last reading of the step; undefined after the traveller has left the vehicle. */
  beacon?: Beacon;
}

export interface Thresholds {
  /** In seconds: another vehicle within this time counts as a transfer. */
  maxTimeForSwitch: number;
  /** In seconds without a reading, after which the traveller has left the vehicle. */
  minTimeSinceLastBeacon: number;
  /** Weaker signals come from passing vehicles. */
  minConnectionStrength: number;
}

const isLater = (one: number, other: number, seconds: number) => one - other > seconds * 1000;

/** Guesses from the log in which vehicles the traveller has been. */
export const journeyFrom = (log: Beacon[], thresholds: Thresholds, now: number): JourneyStep[] => {
  const { maxTimeForSwitch, minTimeSinceLastBeacon, minConnectionStrength } = thresholds;
  // From the whole log: a vehicle that is received again later hasn't been left.
  const lastHeard = new Map(log.map(({ vehicleNumber, timestamp }) => [vehicleNumber, timestamp]));
  const steps: JourneyStep[] = [];
  /** The reading of the latest step that has one. */
  let on: Beacon | undefined;
  const add = (type: JourneyStepType, beacon: Beacon) => {
    steps.push({ type, timestamp: beacon.timestamp, beacon });
    on = beacon;
  };

  for (const beacon of log) {
    if (beacon.connectionStrength <= minConnectionStrength) continue;
    if (!on) {
      add('JOURNEY_START', beacon);
      add('ON_BUS', beacon);
    } else if (beacon.vehicleNumber === on.vehicleNumber) {
      if (beacon.visibleStop !== on.visibleStop) add('ARRIVED_AT_STOP', beacon);
    } else {
      const left = lastHeard.get(on.vehicleNumber)!;
      if (!isLater(beacon.timestamp, left, minTimeSinceLastBeacon)) continue;
      steps.push({ type: 'NO_LONGER_ON_BUS', timestamp: left });
      const isSwitch = beacon.timestamp - left < maxTimeForSwitch * 1000;
      add(isSwitch ? 'SWITCHED_BUS' : 'ON_BUS', beacon);
    }
  }

  const last = steps.at(-1);
  const isUnderWay = last?.type === 'ON_BUS' || last?.type === 'SWITCHED_BUS';
  const heardAt = last?.beacon && lastHeard.get(last.beacon.vehicleNumber);
  if (isUnderWay && heardAt !== undefined && isLater(now, heardAt, minTimeSinceLastBeacon)) {
    steps.push({ type: 'NO_LONGER_ON_BUS', timestamp: heardAt });
  }
  return steps;
};

let log: Beacon[] = [];
let listener: string | undefined;

export const journeyAnalyser = {
  start: () => {
    listener ??= BLE.addBeaconListener(beacon => {
      log.push(beacon);
    });
  },
  stop: () => {
    log = [];
    if (listener) BLE.removeBeaconListener(listener);
    listener = undefined;
  },
  clear: () => {
    log = [];
  },
  getJourney: (thresholds: Thresholds) => journeyFrom(log, thresholds, Date.now()),
};
