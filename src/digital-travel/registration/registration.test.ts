import { ApolloError } from '@apollo/client/core';
import '@/app/store';
import { getApolloClient } from '@/backend/apollo';
import type { BeaconInfo } from '@/backend/graphqlOperations';
import type { Beacon } from '@/beacons/parseBeacon';
import type { VehicleSelection } from '@/beacons/scanParams';
import { cancelScheduledNotification } from '@/device/notifications';
import { widgetsSelectors } from '@/widgets/store';
import { getState } from '@/store/storeRef';
import { UNKNOWN_LINE_OBJECT } from '@/signs/sampleLines';
import { logEvent } from '@/telemetry/analytics';
import type { DigitalTravelRequest } from '../DigitalTravelContext';
import type { Notifications } from './feedback';
import { createHandlers } from './handlers';

const mockRoute = jest.fn(() => ({ name: 'ScanVehicles' }));
const mockGoBack = jest.fn();
const mockNavigate = jest.fn();
jest.mock('@/navigation/navigation', () => ({
  navigate: (...target: unknown[]) => mockNavigate(...target),
  navigationRef: { getCurrentRoute: () => mockRoute(), goBack: () => mockGoBack() },
}));
jest.mock('@/backend/apollo');
const mockAuth0Id = jest.fn();
jest.mock('@/account/keychain', () => ({
  ...jest.requireActual('@/account/keychain'),
  getAuth0Id: () => mockAuth0Id(),
}));
jest.mock('@/telemetry/analytics', () => ({ logEvent: jest.fn() }));
jest.mock('@/device/notifications');
jest.mock('@/device/sound', () => ({ playCheckIn: jest.fn() }));
jest.mock('@/device/facts', () => ({ ...jest.requireActual('@/device/facts'), isEmulator: () => false }));
jest.mock('@/device/haptics', () => ({ playHaptic: jest.fn() }));
jest.mock('@/store/location', () => ({ getLocation: async () => ({ latitude: 51, longitude: 4 }) }));

const atRest = { isTravelling: false, isTravelAllowed: true, linkedPivexCardNumber: '308' };
const onBoard = { ...atRest, isTravelling: true, qrCode: 'new', context: { tripId: 'ride' } };
const client = { readQuery: jest.fn(), writeQuery: jest.fn(), mutate: jest.fn(), query: jest.fn() };
const manager = { presentNotification: jest.fn(), scheduleNotification: jest.fn() };
const handlers = createHandlers(() => manager as unknown as Notifications);

const beacon = { __typename: 'Beacon', vehicleNumber: '2101' } as Beacon;
const info: BeaconInfo = {
  vehicleNumber: '2101',
  tripId: 'ride',
  stopId: 'of the vehicle',
  dataSource: 'VEHICLE_API',
  line: UNKNOWN_LINE_OBJECT,
};
const scan = {
  allBeacons: [beacon],
  allBeaconInfo: new Map([['2101', { beacon, status: 'SUCCESS' as const, beaconInfo: info }]]),
};
const found = { ...scan, selectionDuration: 4000, boardingType: 'START' } as const;
const selection: VehicleSelection = { ...found, selectedBeacon: beacon, selectedBeaconInfo: info };
const request: DigitalTravelRequest = { boardingType: 'START', boardingScreen: 'STOP', onSucces: jest.fn() };
const select = (changes: Partial<DigitalTravelRequest> = {}, chosen = selection) =>
  handlers.createSelectHandler({ ...request, ...changes }, 'modal')(chosen);
const sent = () => client.mutate.mock.calls[0][0].variables.input;
/** The travel states that were written to the cache. */
const kept = () => client.writeQuery.mock.calls.map(([{ data }]) => data.travelState);

beforeEach(() => {
  jest.clearAllMocks();
  mockAuth0Id.mockReturnValue('someone');
  jest.mocked(getApolloClient).mockReturnValue(client as never);
  client.readQuery.mockReturnValue({ travelState: atRest });
  client.mutate.mockResolvedValue({ data: { registerBoardingEvent: onBoard } });
});

test('a boarding says what the vehicle tells, but the stop at which the traveller stands', async () => {
  await select({ overrideContext: { stopId: 'here' } });
  expect(sent()).toMatchObject({
    cardNumber: '308',
    vehicleNumber: '2101',
    tripId: 'ride',
    stopId: 'here',
    coordinate: { lt: 51, ln: 4 },
    beaconScan: {
      beacons: [{ vehicleNumber: '2101', vehicleDataState: 'SUCCESS', dataSource: 'VEHICLE_API' }],
    },
  });
  expect(sent().beaconScan.beacons[0]).not.toHaveProperty('__typename');
  expect(widgetsSelectors.getFollowYourRideWidgetBeacon(getState())).toMatchObject({ tripId: 'ride' });
  expect(cancelScheduledNotification).toHaveBeenCalledWith(10003);
  expect(manager.presentNotification.mock.calls[0][0].title).toContain('You boarded successfully');
  expect(mockGoBack).toHaveBeenCalledTimes(1);
  expect(request.onSucces).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(jest.mocked(logEvent).mock.calls)).not.toContain('308');

  manager.presentNotification.mock.calls[0][0].onPress();
  expect(mockNavigate).toHaveBeenCalledWith(
    'DigitalTravelDetails',
    expect.objectContaining({ qrCode: 'new' }),
  );
});

test('what a vehicle of the timetable does not tell, the ride does', async () => {
  const departure = { vehicleNumber: '', dataSource: 'TIMETABLE' } as const;
  await select(
    { fallbackContext: { vehicleNumber: '2720', tripId: 'known' } },
    { ...selection, selectedBeacon: undefined, selectedBeaconInfo: departure },
  );
  expect(sent()).toMatchObject({ vehicleNumber: '2720', tripId: 'known', dataSource: 'TIMETABLE' });
});

test('without a card nothing is sent or told', async () => {
  client.readQuery.mockReturnValue(null);
  await expect(select()).rejects.toThrow('No pivex card found on travel state');
  expect([client.mutate.mock.calls, jest.mocked(logEvent).mock.calls]).toEqual([[], []]);
});

test('who is not on board after all hears no praise', async () => {
  client.mutate.mockResolvedValue({ data: { registerBoardingEvent: atRest } });
  await expect(select()).rejects.toThrow('refused');
  expect(manager.presentNotification).not.toHaveBeenCalled();
  expect(mockGoBack).not.toHaveBeenCalled();
});

test.each([
  ['lost answer', { networkError: new Error('lost') }],
  ['fault of the server', { graphQLErrors: [{ message: 'broken' }] }],
])('after a %s the boarding is looked up, after a refusal it is not', async (_, failure) => {
  const lost = new ApolloError(failure);
  client.mutate.mockRejectedValue(lost);
  client.query.mockResolvedValueOnce({ data: { travelState: onBoard } });
  await expect(select()).resolves.toBeUndefined();
  client.query.mockResolvedValueOnce({ data: { travelState: atRest } });
  await expect(select()).rejects.toBe(lost);
  client.mutate.mockRejectedValue(
    new ApolloError({ graphQLErrors: [{ message: 'no', extensions: { code: 'NOT_ALLOWED' } }] }),
  );
  await expect(select()).rejects.toThrow('no');
  expect(client.query).toHaveBeenCalledTimes(2);
});

test('in a tunnel the boarding is looked up until somebody answers', async () => {
  jest.useFakeTimers();
  const lost = new ApolloError({ networkError: new Error('lost') });
  client.mutate.mockRejectedValueOnce(lost);
  client.query.mockRejectedValueOnce(lost).mockResolvedValueOnce({ data: { travelState: onBoard } });
  const boarding = select();
  await jest.advanceTimersByTimeAsync(5000);
  jest.useRealTimers();
  await expect(boarding).resolves.toBeUndefined();
  expect(kept()).toEqual([onBoard]);
});

test('whatever fails after the boarding does not take it back', async () => {
  manager.presentNotification.mockImplementationOnce(() => {
    throw new Error('no room');
  });
  await expect(select()).resolves.toBeUndefined();
  expect(request.onSucces).toHaveBeenCalled();
});

test('a report that is answered after a boarding has begun changes nothing', async () => {
  const report = () => handlers.reportIntermediateBeaconScan({ ...scan, scanDurationInMs: 3000 });
  const old = { data: { reportBeaconScan: atRest } };
  let answer: (value: unknown) => void = () => undefined;
  const late = () => client.mutate.mockReturnValueOnce(new Promise(resolve => (answer = resolve)));

  late();
  const before = report();
  await select();
  answer(old);
  await before;

  late();
  const boarding = handlers.createNotFoundHandler(request, 'dialog')(found);
  await new Promise(setImmediate);
  client.mutate.mockResolvedValueOnce(old);
  const during = report();
  answer({ data: { registerBoardingEvent: onBoard } });
  await Promise.all([boarding, during]);
  expect(kept()).toEqual([onBoard, onBoard]);

  client.mutate.mockResolvedValueOnce(old);
  await report();
  expect(kept()).toEqual([onBoard, onBoard, atRest]);
});

test('of two boardings the last one that the company knows counts, whichever answer comes last', async () => {
  const first = { ...onBoard, qrCode: 'first' };
  let answer: (value: unknown) => void = () => undefined;
  client.mutate.mockReturnValueOnce(new Promise(resolve => (answer = resolve)));
  client.query.mockResolvedValue({ data: { travelState: onBoard } });
  const slow = select();
  await new Promise(setImmediate);
  await select();
  answer({ data: { registerBoardingEvent: first } });
  await expect(slow).resolves.toBeUndefined();
  expect(kept()).toEqual([onBoard]);
  expect(manager.presentNotification).toHaveBeenCalledTimes(1);
});

test('who has signed out meanwhile is not on board any more', async () => {
  client.mutate.mockImplementationOnce(async () => {
    mockAuth0Id.mockReturnValue(undefined);
    return { data: { registerBoardingEvent: onBoard } };
  });
  await expect(select()).resolves.toBeUndefined();
  expect([kept(), manager.presentNotification.mock.calls]).toEqual([[], []]);
});

test('without a vehicle a first boarding may be followed by a reminder, a revision by comfort', async () => {
  await handlers.createNotFoundHandler(request, 'dialog')(found);
  expect(sent()).toMatchObject({ boardingType: 'START', tripId: undefined });
  expect(widgetsSelectors.getFollowYourRideWidgetBeacon(getState())).toBeUndefined();
  expect(mockGoBack).not.toHaveBeenCalled();

  await handlers.createNotFoundHandler(request, 'dialog')({ ...found, boardingType: 'REVISION' });
  expect(manager.presentNotification.mock.calls[1][0].title).toBe('Still no vehicle found?');
});
