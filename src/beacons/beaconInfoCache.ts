import { useEffect, useState } from 'react';
import { getApolloClient } from '@/backend/apollo';
import { getErrorWithCode } from '@/backend/graphqlErrorCodes';
import { BeaconInfoDocument, type BeaconInfo } from '@/backend/graphqlOperations';
import { createListeners } from '@/utils/createListeners';
import type { Beacon } from './parseBeacon';

export type VehicleDataState = 'LOADING' | 'SUCCESS' | 'BEACON_INFO_NOT_FOUND' | 'ERROR';

export interface BeaconDataEntry {
  beacon: Beacon;
  status: VehicleDataState;
  /** Only with the status "SUCCESS". */
  beaconInfo?: BeaconInfo;
}

export type BeaconData = Map<string, BeaconDataEntry>;

const entries: BeaconData = new Map();
const listeners = createListeners<BeaconData>();
const callBeaconDataListeners = () => listeners.call(entries);

const ask = async (beacon: Beacon): Promise<Omit<BeaconDataEntry, 'beacon'>> => {
  const { vehicleNumber, journey, block, beaconStop, line, zone } = beacon;
  const input = {
    vehicleNumber,
    journey,
    block: String(block),
    stopId: String(beaconStop),
    lineGroupId: String(line),
    zone: String(zone),
  };
  try {
    const { data } = await getApolloClient().query({
      query: BeaconInfoDocument,
      variables: { input },
      fetchPolicy: 'network-only',
    });
    return data.beaconInfo
      ? { status: 'SUCCESS', beaconInfo: data.beaconInfo }
      : { status: 'BEACON_INFO_NOT_FOUND' };
  } catch (error) {
    const isUnknown = getErrorWithCode(error, 'BEACON_INFO_NOT_FOUND');
    return { status: isUnknown ? 'BEACON_INFO_NOT_FOUND' : 'ERROR' };
  }
};

const requestBeaconData = async (beacon: Beacon, silent: boolean) => {
  const { vehicleNumber } = beacon;
  if (!silent) {
    entries.set(vehicleNumber, { beacon, status: 'LOADING' });
    callBeaconDataListeners();
  }
  const answer = await ask(beacon);
  const held = entries.get(vehicleNumber);
  // Ignored if the vehicle is no longer in range. After a failed refresh the old data stays.
  if (!held || (silent && answer.status !== 'SUCCESS')) return;
  entries.set(vehicleNumber, { beacon: held.beacon, ...answer });
  callBeaconDataListeners();
};

/** Removes vehicles that are no longer in range and requests data about new ones. */
export const syncBeaconsWithBeaconData = (beacons: Beacon[]) => {
  const present = new Set(beacons.map(({ vehicleNumber }) => vehicleNumber));
  const gone = [...entries.keys()].filter(number => !present.has(number));
  gone.forEach(number => entries.delete(number));
  if (gone.length) callBeaconDataListeners();
  for (const beacon of beacons) {
    const held = entries.get(beacon.vehicleNumber);
    // Changed in place: a new reading alone renders nothing, but is there when it is needed.
    if (held) held.beacon = beacon;
    else void requestBeaconData(beacon, false);
  }
};

/** Refreshes the data of all vehicles; failures are ignored. */
export const refreshBeaconData = () => {
  for (const { beacon } of entries.values()) void requestBeaconData(beacon, true);
};

export const refreshFailedBeaconData = () => {
  for (const { beacon, status } of entries.values()) {
    if (status === 'ERROR') void requestBeaconData(beacon, false);
  }
};

/** The backend's data about the vehicles nearby, by vehicle number. */
export const useBeaconData = () => {
  const [beaconData, setBeaconData] = useState<BeaconData>(entries);
  useEffect(() => {
    const copy = (data: BeaconData) => setBeaconData(new Map(data));
    const stop = listeners.add(copy);
    copy(entries);
    return stop;
  }, []);
  // "BEACON_INFO_NOT_FOUND" is no error: the vehicle has no ride.
  const hasError = [...beaconData.values()].some(({ status }) => status === 'ERROR');
  return { beaconData, hasError };
};
