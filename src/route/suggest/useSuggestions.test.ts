import { act, renderHook } from '@testing-library/react-native';
import { en } from '@/utils/texts/en';
import { setTexts } from '@/utils/translate';
import { useSuggestions } from './useSuggestions';

const place = (id: string, name: string, lt = 51) => ({ id, name, type: 'ADRES', coordinate: { lt, ln: 4 } });
const recent = (id: string, textValue: string, latitude: number) => ({
  id,
  textValue,
  isCurrentLocation: false,
  location: { latitude, longitude: 4 },
});

const mockLocations = [place('gym', 'Marketgym', 50)];
jest.mock('@/profile/useProfile', () => ({
  useProfile: () => ({ data: { profile: { locations: mockLocations } } }),
}));
const mockRecents = [
  recent('gym', 'Marketgym', 50),
  recent('r', 'Marketplace', 52),
  recent('other', 'The same hall', 50),
];
jest.mock('@/store/hooks', () => ({ useAppSelector: (select: () => unknown) => select() }));
jest.mock('@/store/locationReady', () => ({ mayLocate: () => false }));
jest.mock('../store', () => ({ getRecentLocations: () => mockRecents }));

const mockQuery = jest.fn();
jest.mock('@/backend/apollo', () => ({ getApolloClient: () => ({ query: mockQuery }) }));

const answer = (...found: object[]) => ({ data: { routeAutoSuggestions: found } });
const asked = () => mockQuery.mock.calls.map(([{ variables }]) => variables.input.query);

const show = () => {
  const hook = renderHook(
    ({ query }: { query: string }) =>
      useSuggestions(query, { showFavorites: true, showCurrentLocation: true }),
    { initialProps: { query: '' } },
  );
  return {
    type: (query: string) => hook.rerender({ query }),
    pause: (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds)),
    titles: () => hook.result.current.main.map(({ title }) => title),
    result: hook.result,
  };
};

beforeEach(() => {
  setTexts('en', en);
  jest.useFakeTimers();
  mockQuery.mockReset().mockResolvedValue(answer(place('m', 'Market Square'), place('gym', 'Marketgym')));
});

test('the own places show at once, those of the server after a pause in typing', async () => {
  const { type, pause, titles, result } = show();
  expect(titles()).toEqual(['Current location', 'Marketgym']);
  // The other recent place has the position of a favorite.
  expect(result.current.recents.map(({ id }) => id)).toEqual(['r']);
  type('P');
  expect(titles()).toEqual(['Marketplace']);
  type('Ma');
  await pause(600);
  type('mar');
  expect(result.current.isLoading).toBe(true);
  await pause(699);
  expect(asked()).toEqual([]);
  await pause(1);
  expect(asked()).toEqual(['mar']);
  expect(titles()).toEqual(['Marketgym', 'Marketplace', 'Market Square']);
  type('m');
  await pause(1000);
  expect(asked()).toEqual(['mar']);
});

test('an answer to what stood there before is dropped', async () => {
  const { type, pause, titles, result } = show();
  let late: (value: object) => void = () => {};
  mockQuery.mockReturnValueOnce(new Promise(resolve => (late = resolve)));
  type('xx');
  await pause(700);
  type('yy');
  await pause(700);
  expect(titles()).toEqual(['Market Square', 'Marketgym']);
  await act(async () => late(answer(place('x', 'Too late'))));
  expect(titles()).toEqual(['Market Square', 'Marketgym']);
  expect(result.current.isLoading).toBe(false);
});

test('a failure leaves the favorites, and "try again" asks at once', async () => {
  const { type, pause, titles, result } = show();
  mockQuery.mockRejectedValueOnce(new Error('down'));
  type('mark');
  await pause(700);
  expect(titles()).toEqual(['Marketgym']);
  expect(result.current.hasFailed).toBe(true);
  act(() => result.current.retry());
  await pause(0);
  expect(titles()).toHaveLength(3);
});
