import { act, renderHook } from '@testing-library/react-native';
import type { RouteSearchParams } from '../types';
import { useRouteSearch } from './useRouteSearch';

jest.mock('@/utils/logger', () => ({ createLogger: () => ({ warn: jest.fn(), error: jest.fn() }) }));
jest.mock('@/store/hooks', () => ({ useAppSelector: () => 'en' }));
jest.mock('@/telemetry/analytics', () => ({ logEvent: jest.fn() }));
const mockLocation = jest.fn();
jest.mock('@/store/location', () => ({ getLocation: () => mockLocation() }));
const mockQuery = jest.fn();
jest.mock('@/backend/apollo', () => ({ getApolloClient: () => ({ query: mockQuery }) }));

const now = new Date('2027-01-05T08:00:00Z');
const at = (minute: number) => `2027-01-05T08:${String(minute).padStart(2, '0')}:00.000Z`;
const route = (start: number, end = start + 10) => ({
  id: `${start}`,
  departureTimestamp: at(start),
  arrivalTimestamp: at(end),
});
const answer = (...routes: object[]) => ({ data: { routeResults: routes } });
const asked = (call: number) => mockQuery.mock.calls[call]![0].variables.input;

const place = (latitude: number) => ({
  isCurrentLocation: false,
  textValue: `${latitude}`,
  value: { latitude, longitude: 4 },
});
const here = { isCurrentLocation: true };
const params: RouteSearchParams = {
  timestamp: now,
  timestampChoice: 'DEPARTURE',
  timestampVisualisation: 'now',
  transports: ['BUS'],
  transfers: 5,
  maxWalkDistance: 2000,
  walkingSpeed: 'fast',
  userLastUpdated: now,
};
const setParams = jest.fn();
const question = { departure: place(50), arrival: place(51), params, setParams };

const show = async (changes: Partial<typeof question | { departure: typeof here }> = {}) => {
  const hook = renderHook(useRouteSearch, { initialProps: { ...question, ...changes } });
  await act(async () => undefined);
  return {
    ...hook,
    ids: () => hook.result.current.routes.map(({ id }) => id),
    ask: (next: object) => act(async () => hook.rerender({ ...question, ...next })),
  };
};

beforeEach(() => {
  jest.useFakeTimers({ now: now.getTime() + 59_000, doNotFake: ['queueMicrotask', 'nextTick'] });
  setParams.mockReset();
  mockLocation.mockReset().mockResolvedValue({ latitude: 50, longitude: 4 });
  mockQuery.mockReset().mockResolvedValue(answer(route(10), route(20)));
});

test('asks for five, then for two earlier and two later ones, and lists none twice', async () => {
  const { result, ids } = await show();
  expect(asked(0)).toMatchObject({
    alternatives: 5,
    departure: { lt: 50, ln: 4 },
    timestamp: now.toISOString(),
    timestampChoice: 'DEPARTURE',
    walkingSpeed: 'FAST',
  });
  mockQuery.mockResolvedValueOnce(answer(route(5), route(10)));
  await act(async () => result.current.loadEarlier());
  expect(asked(1)).toMatchObject({ alternatives: 2, timestamp: at(19), timestampChoice: 'ARRIVAL' });
  jest.advanceTimersByTime(600_000);
  // The first vehicle of a listed route is no longer early.
  mockQuery.mockResolvedValueOnce(answer({ ...route(21, 30), id: '20' }, route(30)));
  await act(async () => result.current.loadLater());
  expect(asked(2)).toMatchObject({ timestamp: at(21), timestampChoice: 'DEPARTURE' });
  expect(ids()).toEqual(['5', '10', '20', '30']);
  expect(result.current.focusRow).toBe(3);
  // The age of the list is that of its oldest routes.
  const received = now.getTime() + 59_000;
  expect(result.current.retrievedAt).toBe(received);
  expect(result.current.pages.at(-1)).toEqual({ routes: [route(30)], retrievedAt: received + 600_000 });
  mockQuery.mockRejectedValueOnce(new Error('down'));
  await act(async () => result.current.loadLater());
  expect(ids()).toHaveLength(4);
  expect(result.current).toMatchObject({ isLoadingLater: false, hasNoLater: false });
  mockQuery.mockResolvedValueOnce(answer());
  await act(async () => result.current.loadLater());
  expect(result.current).toMatchObject({ hasNoEarlier: false, hasNoLater: true });
});

test('an answer counts only for the question that it was asked for', async () => {
  const { result, ids, ask } = await show();
  const waiting: ((value: object) => void)[] = [];
  mockQuery.mockImplementation(() => new Promise(resolve => waiting.push(resolve)));
  await act(async () => void result.current.loadLater());
  await ask({ arrival: place(52) });
  expect(result.current).toMatchObject({ isBusy: true, routes: [], isLoadingLater: false });
  await ask({ arrival: place(53) });
  await act(async () => waiting[2]!(answer(route(40))));
  await act(async () => waiting[1]!(answer(route(50))));
  await act(async () => waiting[0]!(answer(route(55))));
  expect(ids()).toEqual(['40']);
});

test('"now" that has become old is replaced before anything is asked', async () => {
  jest.setSystemTime(now.getTime() + 61_000);
  const { result } = await show();
  expect(mockQuery).not.toHaveBeenCalled();
  expect(setParams).toHaveBeenCalledWith({ ...params, timestamp: new Date() });
  expect(result.current.isBusy).toBe(true);
});

test('where the traveller is must be known, and is forgotten when it no longer is', async () => {
  const { result, ask } = await show({ departure: here });
  expect(result.current.routes).toHaveLength(2);
  mockLocation.mockRejectedValueOnce(new Error('lost'));
  await ask({ departure: { ...here } });
  expect(result.current).toMatchObject({ isBusy: false, routes: [] });
  expect(result.current.ends).toBeUndefined();
  await act(async () => result.current.locateAgain());
  expect(result.current.routes).toHaveLength(2);
});

test('the same place twice asks nothing; a failure is kept, but for the one that changes nothing', async () => {
  const { result, ask } = await show({ arrival: place(50) });
  expect(mockQuery).not.toHaveBeenCalled();
  expect(result.current.isBusy).toBe(false);
  const failure = new Error('down');
  mockQuery.mockRejectedValueOnce(failure);
  await ask({ arrival: place(51) });
  expect(result.current).toMatchObject({ isBusy: false, error: failure });
  await act(async () => result.current.refresh());
  expect(result.current).toMatchObject({ error: undefined, routes: [{}, {}] });
  mockQuery.mockRejectedValueOnce({ networkError: { statusCode: 512 } });
  await act(async () => result.current.refresh());
  expect(result.current).toMatchObject({ isBusy: false, error: undefined, routes: [{}, {}] });
});
