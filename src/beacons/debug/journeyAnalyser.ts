import { BLE } from '../BLE';
import type { Beacon } from '../parseBeacon';

export type JourneyStepType =
  'JOURNEY_START' | 'ON_BUS' | 'ARRIVED_AT_STOP' | 'NO_LONGER_ON_BUS' | 'SWITCHED_BUS';

export interface JourneyStep {
  type: JourneyStepType;
  timestamp: number;
  /** The latest reading that led to the step; absent when the traveller has left the vehicle. */
  beacon?: Beacon;
}

export interface Thresholds {
  /** Seconds within which the next vehicle counts as a change. */
  maxTimeForSwitch: number;
  /** Seconds without a word after which the traveller has left the vehicle. */
  minTimeSinceLastBeacon: number;
  /** Weaker readings are those of vehicles passing by. */
  minConnectionStrength: number;
}

const isLater = (one: number, other: number, seconds: number) => one - other > seconds * 1000;

/** Guesses from what was heard, in its order, which vehicles the traveller has been in. */
export const journeyFrom = (log: Beacon[], thresholds: Thresholds, now: number): JourneyStep[] => {
  const { maxTimeForSwitch, minTimeSinceLastBeacon, minConnectionStrength } = thresholds;
  // Of the whole log: a vehicle that is still heard later has not been left.
  const lastHeard = new Map(log.map(({ vehicleNumber, timestamp }) => [vehicleNumber, timestamp]));
  const steps: JourneyStep[] = [];
  /** The reading behind the latest step that has one. */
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
