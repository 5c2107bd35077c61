import { act, renderHook } from '@testing-library/react-native';
import { ApolloError } from '@apollo/client/core';
import { getApolloClient } from '@/backend/apollo';
import {
  refreshBeaconData,
  refreshFailedBeaconData,
  syncBeaconsWithBeaconData,
  useBeaconData,
} from './beaconInfoCache';
import type { Beacon } from './parseBeacon';

jest.mock('@/backend/apollo');

const vehicle = (vehicleNumber: string, visibleStop = 1) =>
  ({ vehicleNumber, visibleStop, beaconStop: 303058, journey: 48, block: 7, line: 3652, zone: 2 }) as Beacon;

/** The backend's answer for each vehicle. */
const fates: Record<string, 'found' | 'unknown' | 'offline'> = {};
const query = jest.fn(async ({ variables: { input } }) => {
  const fate = fates[input.vehicleNumber];
  if (fate === 'found') return { data: { beaconInfo: { vehicleNumber: input.vehicleNumber } } };
  if (fate === 'offline') throw new ApolloError({ networkError: new Error('offline') });
  throw new ApolloError({
    graphQLErrors: [{ message: 'No trip', extensions: { code: 'BEACON_INFO_NOT_FOUND' } }],
  });
});

beforeEach(() => {
  jest.mocked(getApolloClient).mockReturnValue({ query } as never);
  query.mockClear();
});

it('knows each vehicle around, asks once for it, and tells a vehicle without a ride from a failure', async () => {
  Object.assign(fates, { A: 'found', B: 'unknown', C: 'offline' });
  const { result } = renderHook(useBeaconData);
  const statuses = () =>
    [...result.current.beaconData].map(([number, { status }]) => `${number} ${status}`).join();

  act(() => syncBeaconsWithBeaconData([vehicle('A'), vehicle('B')]));
  expect(statuses()).toBe('A LOADING,B LOADING');
  await act(async () => undefined);
  expect(statuses()).toBe('A SUCCESS,B BEACON_INFO_NOT_FOUND');
  expect(result.current.hasError).toBe(false);
  expect(query.mock.calls[0]![0].variables.input).toEqual({
    vehicleNumber: 'A',
    journey: 48,
    block: '7',
    stopId: '303058',
    lineGroupId: '3652',
    zone: '2',
  });

  await act(async () => syncBeaconsWithBeaconData([vehicle('A', 2), vehicle('C')]));
  expect(statuses()).toBe('A SUCCESS,C ERROR');
  expect(result.current.hasError).toBe(true);
  expect(query).toHaveBeenCalledTimes(3);

  fates.A = 'offline';
  await act(async () => refreshBeaconData());
  expect(statuses()).toBe('A SUCCESS,C ERROR');

  fates.C = 'found';
  await act(async () => refreshFailedBeaconData());
  expect(statuses()).toBe('A SUCCESS,C SUCCESS');
  expect(result.current.beaconData.get('A')!.beacon.visibleStop).toBe(2);

  // An answer for a vehicle that is no longer in range is ignored.
  await act(async () => {
    refreshBeaconData();
    syncBeaconsWithBeaconData([]);
  });
  expect(statuses()).toBe('');
});
