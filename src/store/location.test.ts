/* oxlint-disable typescript/consistent-type-imports -- the module is loaded anew for each traveller */
import type { RootState } from './state';

const mockPosition = jest.fn();
const mockServices = jest.fn();
jest.mock('@/device/location', () => ({ getCurrentPosition: mockPosition }));
jest.mock('@/device/permissions', () => ({ areLocationServicesOn: mockServices }));

/** Starts with all consents and permissions, except for the given options. */
const start = ({
  consent = true,
  permission = true,
  services = true,
  mockLocationFetchFailure = false,
} = {}) => {
  jest.resetModules();
  mockServices.mockResolvedValue(services);
  const {
    getConfig,
    getConsentPermissionConfig,
  }: typeof import('@/config/remoteConfig') = require('@/config/remoteConfig');
  const { setStore }: typeof import('./storeRef') = require('./storeRef');
  const [id] = getConsentPermissionConfig(getConfig()).locationConsentIds;
  const allowed = { consent, permission };
  const state = () => ({
    consents: { consents: { data: [{ id, status: allowed.consent ? 'GIVEN' : 'REJECTED' }] } },
    preferences: { hasLocationPermission: allowed.permission, mockLocationFetchFailure },
  });
  setStore({ getState: () => state() as unknown as RootState, dispatch: jest.fn() as never });
  const location: typeof import('./location') = require('./location');
  return { ...location, allowed };
};

beforeEach(() => {
  jest.useFakeTimers();
  mockPosition.mockReset().mockResolvedValue({ latitude: 50.85, longitude: 4.35 });
});
afterEach(() => jest.useRealTimers());

it.each`
  missing                                                   | reason
  ${{ consent: false, services: false, permission: false }} | ${'Location consent not given'}
  ${{ services: false, permission: false }}                 | ${'Location not enabled'}
  ${{ permission: false, mockLocationFetchFailure: true }}  | ${'Location permission not granted'}
  ${{ mockLocationFetchFailure: true }}                     | ${'Mock failure'}
`('says what is missing first: $reason', async ({ missing, reason }) => {
  const { getLocation, getLocationFailsafe } = start(missing);
  const refused = expect(getLocation()).rejects.toThrow(reason);
  await jest.advanceTimersByTimeAsync(2000);
  await refused;
  expect(mockPosition).not.toHaveBeenCalled();

  jest.spyOn(console, 'error').mockReturnValue();
  const last = getLocationFailsafe();
  await jest.advanceTimersByTimeAsync(2000);
  await expect(last).resolves.toEqual({ type: 'UserLocation', latitude: 0, longitude: 0, accuracy: 0 });
});

it('keeps a position for a minute, even without the permission, but not without the consent', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  const { getLocation, getLocationFailsafe, allowed } = start();
  const found = { type: 'UserLocation', latitude: 50.85, longitude: 4.35, accuracy: 0 };
  await expect(getLocation()).resolves.toEqual(found);
  allowed.permission = false;
  jest.advanceTimersByTime(59_999);
  await expect(getLocation()).resolves.toEqual(found);
  allowed.consent = false;
  await expect(getLocation()).rejects.toThrow('consent');
  await expect(getLocationFailsafe()).resolves.toMatchObject({ latitude: 0, longitude: 0 });
  allowed.consent = true;
  await expect(getLocation()).rejects.toThrow('permission');
  expect(mockPosition).toHaveBeenCalledTimes(1);
});

it('gives up after the time it was given, and still uses what comes later', async () => {
  const { getLocation, getLocationSoon, getLocationWithTimeout } = start();
  mockPosition.mockImplementation(
    () => new Promise(resolve => setTimeout(() => resolve({ latitude: 51, longitude: 4 }), 3000)),
  );
  const late = expect(getLocationWithTimeout(2000)).rejects.toThrow('Timeout during location fetch');
  const soon = getLocationSoon(1000);
  await jest.advanceTimersByTimeAsync(1000);
  await expect(soon).resolves.toMatchObject({ latitude: 0 });
  await jest.advanceTimersByTimeAsync(2000);
  await late;
  await expect(getLocation()).resolves.toMatchObject({ latitude: 51 });
});
