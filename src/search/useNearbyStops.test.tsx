import { act, renderHook } from '@testing-library/react-native';
import type { RootState } from '@/store/state';
import type { Stop } from '@/backend/graphqlOperations';
import { NearbyStopsProvider } from './NearbyStops';
import { useNearbyStops } from './useNearbyStops';

const mockAllowed = { consent: true, permission: true };
jest.mock('@/store/hooks', () => ({
  useAppSelector: (select: (state: RootState) => unknown) => select({} as RootState),
}));
jest.mock('@/store/consents', () => ({ isLocationConsentGiven: () => mockAllowed.consent }));
jest.mock('@/store/preferences', () => ({
  preferencesSelectors: { hasLocationPermission: () => mockAllowed.permission },
}));

const mockLocation = jest.fn();
jest.mock('@/store/location', () => ({ getLocation: () => mockLocation(), keepLocation: () => undefined }));

const mockStops = jest.fn();
jest.mock('@/stop/fetchNearbyStops', () => ({
  fetchNearbyStops: (...question: unknown[]) => mockStops(...question),
}));

type Listener = (position: { latitude: number; longitude: number }) => void;
const mockWatch: { listener?: Listener } = {};
jest.mock('@/device/location', () => ({
  watchPosition: async (listener: Listener) => {
    mockWatch.listener = listener;
    return () => {
      mockWatch.listener = undefined;
    };
  },
}));

const here = { latitude: 50.85, longitude: 4.35 };
const stop = (id: string) => ({ id }) as Stop;
const start = () => renderHook(() => useNearbyStops('LIST'), { wrapper: NearbyStopsProvider });

beforeEach(() => {
  Object.assign(mockAllowed, { consent: true, permission: true });
  mockLocation.mockReset().mockResolvedValue(here);
  mockStops.mockReset().mockResolvedValue([stop('near')]);
});

test('looks farther only where no stop is near', async () => {
  const { result } = start();
  mockStops.mockResolvedValueOnce([]);
  await act(() => result.current.fetch());
  expect(mockStops.mock.calls.map(([, , radius]) => radius)).toEqual([250, 400]);
  expect(result.current).toMatchObject({ loading: false, data: [stop('near')], error: false });
});

test('asks nothing before the location is allowed', async () => {
  mockAllowed.consent = false;
  const { result } = start();
  await act(() => result.current.fetch());
  expect(mockLocation).not.toHaveBeenCalled();
  expect(result.current.loading).toBe(true);
});

test.each`
  what             | fails           | outcome
  ${'no position'} | ${mockLocation} | ${{ hasLocationError: true, error: false }}
  ${'no answer'}   | ${mockStops}    | ${{ hasLocationError: false, error: true }}
`('$what takes the list away and says why', async ({ fails, outcome }) => {
  jest.spyOn(console, 'error').mockReturnValue();
  jest.spyOn(console, 'warn').mockReturnValue();
  const { result } = start();
  await act(() => result.current.fetch());
  fails.mockRejectedValue(new Error('offline'));
  await act(() => result.current.fetch());
  expect(result.current).toMatchObject({ loading: false, data: undefined, ...outcome });
});

test('follows the traveller while it is looked at, and a late answer changes nothing', async () => {
  const { result } = start();
  await act(async () => result.current.startAutoUpdate());
  const answers: ((stops: Stop[]) => void)[] = [];
  mockStops.mockImplementation(() => new Promise(resolve => answers.push(resolve)));
  await act(async () => {
    mockWatch.listener?.(here);
    mockWatch.listener?.({ ...here, latitude: 50.8501 });
    mockWatch.listener?.({ ...here, latitude: 50.853 });
  });
  expect(answers).toHaveLength(2);
  await act(async () => answers[1]?.([stop('there')]));
  await act(async () => answers[0]?.([stop('here')]));
  expect(result.current.data).toEqual([stop('there')]);

  await act(async () => result.current.stopAutoUpdate());
  expect(mockWatch.listener).toBeUndefined();
});
