import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { getOperationName } from '@apollo/client/utilities';
import type { DocumentNode } from '@apollo/client/core';
import { ThemeProvider } from 'styled-components/native';
import type { RouteplannerLocationItemData } from '@/route/types';
import { light } from '@/shared/theme';
import { en } from '@/utils/texts/en';
import { setTexts } from '@/utils/translate';
import { FavoriteLocationForm } from './FavoriteLocationForm';
import { FavoriteRouteForm } from './FavoriteRouteForm';

const mockSave = jest.fn<Promise<unknown>, [DocumentNode, object]>();
const mockNavigate = jest.fn<void, [string, { onSuggestionSelected: (place: object) => void }]>();
jest.mock('@/profile/changeFavorites', () => ({
  changeFavorites: (...call: [DocumentNode, object]) => mockSave(...call),
}));
let mockHeld: string[] = [];
jest.mock('./lists/fetchFavoriteIds', () => ({ fetchFavoriteIds: async () => mockHeld }));
jest.mock('@/navigation/navigation', () => ({ useNavigate: () => mockNavigate }));
jest.mock('@/shared/Alert', () => {
  const { Text } = jest.requireActual('react-native');
  return {
    Alert: ({ visible, title, description, actionButtonText, actionButtonOnPress }: Record<string, never>) =>
      visible ? (
        <>
          <Text>{description}</Text>
          <Text accessibilityLabel={`${title}: ${actionButtonText}`} onPress={actionButtonOnPress} />
        </>
      ) : null,
  };
});

const station: RouteplannerLocationItemData = {
  id: 's',
  title: 'Stationsplein 1',
  type: 'STATION',
  isCurrentLocation: false,
  location: { latitude: 51, longitude: 4 },
};
const here = { id: 'current_location', title: 'Current location', isCurrentLocation: true };

const goBack = jest.fn();
const isFocused = jest.fn(() => true);
const open = (Form: typeof FavoriteLocationForm | typeof FavoriteRouteForm, params: object) => {
  setTexts('en', en);
  const navigation = { goBack, isFocused, setOptions: jest.fn() };
  const Screen = Form as typeof FavoriteLocationForm;
  return render(
    <ThemeProvider theme={light}>
      <Screen navigation={navigation as never} route={{ params } as never} />
    </ThemeProvider>,
  );
};

const press = (name: string | RegExp) => {
  // Buttons ignore presses in quick succession.
  jest.advanceTimersByTime(1000);
  fireEvent.press(screen.getByLabelText(name));
};
const choose = (field: string, place: object) => {
  press(field);
  act(() => mockNavigate.mock.lastCall![1].onSuggestionSelected(place));
};
const save = () => screen.getByRole('button', { name: 'Save' });
const sent = () => {
  const [mutation, variables] = mockSave.mock.lastCall!;
  return [getOperationName(mutation), variables];
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  mockSave.mockResolvedValue({});
});
afterEach(() => jest.useRealTimers());

test('a place is added once it has a position, with the icon of its kind', async () => {
  open(FavoriteLocationForm, { mode: 'add' });
  choose('Search by address or place', { ...station, location: undefined });
  expect(save()).toBeDisabled();
  choose('Stationsplein 1', station);
  expect(screen.getByLabelText('station')).toBeSelected();
  press('Save');
  await waitFor(() => expect(goBack).toHaveBeenCalled());
  expect(sent()).toEqual([
    'AddFavoriteLocation',
    {
      id: expect.any(String),
      name: 'Stationsplein 1',
      alias: undefined,
      category: 'other',
      type: 'STATION',
      coordinate: { lt: 51, ln: 4 },
    },
  ]);
});

test.each([
  ['never arrived', false, 'AddFavoriteLocation'],
  ['arrived, and its answer got lost', true, 'UpdateFavoriteLocation'],
])('a place is kept once when the first attempt %s', async (_, hasArrived, operation) => {
  mockSave.mockRejectedValueOnce(new Error('offline'));
  open(FavoriteLocationForm, { mode: 'add' });
  choose('Search by address or place', station);
  press('Save');
  await screen.findByText(/went wrong while saving your favorite location/);
  const { id } = sent()[1] as { id: string };
  mockHeld = hasArrived ? [id] : [];
  press(/Try Again/);
  await waitFor(() => expect(goBack).toHaveBeenCalled());
  expect([sent()[0], (sent()[1] as { id: string }).id === id]).toEqual([operation, hasArrived]);
});

const home = { id: 'h', name: 'Kade 1', alias: 'Home', type: 'HOME', coordinate: { lt: 50, ln: 4 } };

test('an edited place keeps what was not touched, and a failed save can be tried again', async () => {
  mockSave.mockRejectedValueOnce(new Error('offline'));
  open(FavoriteLocationForm, { mode: 'edit', location: home });
  fireEvent.changeText(screen.getByDisplayValue('Home'), '');
  press('Save');
  expect(await screen.findByText(/went wrong while saving your favorite location/)).toBeTruthy();
  expect(goBack).not.toHaveBeenCalled();
  press(/Try Again/);
  await waitFor(() => expect(goBack).toHaveBeenCalled());
  expect(sent()).toEqual([
    'UpdateFavoriteLocation',
    expect.objectContaining({ id: 'h', alias: '', type: 'HOME' }),
  ]);
});

test('delete removes the edited place, whatever stands in the field', async () => {
  open(FavoriteLocationForm, { mode: 'edit', location: home });
  choose('Kade 1', station);
  press('Delete');
  expect(mockSave).not.toHaveBeenCalled();
  press('Remove location: Delete');
  await waitFor(() => expect(goBack).toHaveBeenCalled());
  expect(sent()).toEqual(['RemoveFavoriteLocation', { id: 'h' }]);
});

test('a form that was closed while it saved closes nothing else', async () => {
  let finish: (value: unknown) => void = () => {};
  mockSave.mockReturnValueOnce(new Promise(resolve => (finish = resolve)));
  open(FavoriteLocationForm, { mode: 'edit', location: home });
  press('Save');
  isFocused.mockReturnValueOnce(false);
  await act(async () => finish({}));
  expect(goBack).not.toHaveBeenCalled();
});

test('a route leads from one place to another', async () => {
  open(FavoriteRouteForm, { mode: 'add' });
  const [departure, arrival] = screen.getAllByLabelText('Enter address or location');
  fireEvent.press(departure!);
  act(() => mockNavigate.mock.lastCall![1].onSuggestionSelected(here));
  fireEvent.press(arrival!);
  act(() => mockNavigate.mock.lastCall![1].onSuggestionSelected(here));
  // The second place has replaced the first.
  expect(save()).toBeDisabled();
  choose('Enter address or location', station);
  press('bus');
  press('bus');
  press('Save');
  await waitFor(() => expect(goBack).toHaveBeenCalled());
  expect(sent()).toEqual([
    'AddFavoriteRoute',
    {
      input: {
        id: expect.any(String),
        departure: { name: 'Stationsplein 1', coordinate: { lt: 51, ln: 4 }, type: 'STATION' },
        arrival: { name: 'Current location', coordinate: { lt: -1, ln: -1 }, type: undefined },
        transports: ['TRAIN', 'TRAM', 'METRO', 'BUS'],
      },
    },
  ]);
});

test('an edited route keeps its own means of transport', async () => {
  const route = {
    id: 'r',
    departure: { name: 'Here', coordinate: { lt: -1, ln: -1 } },
    arrival: { name: 'Kade 1', coordinate: { lt: 50, ln: 4 } },
    transports: ['BUS', 'BIKE'],
  };
  open(FavoriteRouteForm, { mode: 'edit', route });
  expect(screen.getByText('Current location')).toBeTruthy();
  press('tram');
  press('Save');
  await waitFor(() => expect(goBack).toHaveBeenCalled());
  const [operation, { input }] = sent() as [string, { input: object }];
  expect([operation, input]).toEqual([
    'UpdateFavoriteRoute',
    expect.objectContaining({ id: 'r', transports: ['BUS', 'BIKE', 'TRAM'] }),
  ]);
});
