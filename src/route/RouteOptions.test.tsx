import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { ThemeProvider } from 'styled-components/native';
import { light } from '@/shared/theme';
import { setTexts } from '@/utils/translate';
import { en } from '@/utils/texts/en';
import { RouteOptions } from './RouteOptions';
import { RouteplannerReducer } from './store';

jest.mock('@/telemetry/analytics', () => ({ logEvent: jest.fn() }));
jest.mock('@/shared/Alert', () => ({ Alert: () => null }));

const open = () => {
  setTexts('en', en);
  const store = createStore(combineReducers({ routeplanner: RouteplannerReducer }));
  const goBack = jest.fn();
  render(
    <Provider store={store}>
      <ThemeProvider theme={light}>
        <RouteOptions navigation={{ goBack } as never} />
      </ThemeProvider>
    </Provider>,
  );
  return { goBack, stored: () => store.getState().routeplanner };
};

const press = (...names: string[]) => {
  for (const name of names) {
    // Buttons ignore presses in quick succession.
    act(() => void jest.advanceTimersByTime(1000));
    fireEvent.press(screen.getByLabelText(name));
  }
};
const confirm = () => screen.getByRole('button', { name: 'Change preference' });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('what is chosen is stored when it is confirmed, not before', () => {
  const { goBack, stored } = open();
  const before = stored();
  press('bus', 'own bicycle', 'Fast (more than 5 km/h)', 'Fewer transfers', 'Increase walking distance');
  expect(stored()).toBe(before);
  press('Change preference');
  expect(stored()).toMatchObject({
    selectedTransportsV2: ['TRAIN', 'TRAM', 'METRO', 'BIKE'],
    selectedWalkingSpeed: 'fast',
    selectedTransfersIndex: 4,
    selectedWalkingDistanceIndexV2: 7,
  });
  expect(goBack).toHaveBeenCalled();
});

test('the same means of transport in another order stay as they were stored', () => {
  const { stored } = open();
  const { selectedTransportsV2 } = stored();
  press('bus', 'bus', 'Change preference');
  expect(stored().selectedTransportsV2).toBe(selectedTransportsV2);
});

test('a journey needs more than a shared bicycle', () => {
  open();
  press('bus', 'train', 'tram', 'metro');
  expect(screen.getByText('You must select at least one transport method.')).toBeTruthy();
  expect(confirm()).toBeDisabled();
  press('shared bicycle or scooter');
  expect(screen.getByText(/not yet possible to plan a route with a shared bicycle/)).toBeTruthy();
  expect(confirm()).toBeDisabled();
  press('own bicycle');
  expect(confirm()).toBeEnabled();
});
