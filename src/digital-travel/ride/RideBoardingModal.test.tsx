import { act, fireEvent, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import type { BeaconDataEntry } from '@/beacons/beaconInfoCache';
import type { Beacon } from '@/beacons/parseBeacon';
import { ModalManagerProvider } from '@/shared/ModalManager';
import { renderInTheme } from '@/shared/testing/inTheme';
import { RideBoardingModal } from './RideBoardingModal';

let mockData: Map<string, BeaconDataEntry>;
jest.mock('@/beacons/beaconInfoCache', () => ({
  syncBeaconsWithBeaconData: jest.fn(),
  useBeaconData: () => ({ beaconData: mockData, hasError: false }),
}));
jest.mock('@/beacons/scanning', () => ({ startScanning: jest.fn(), stopScanning: jest.fn() }));
jest.useFakeTimers();

const handlers = {
  onSelect: jest.fn(),
  onNotFound: jest.fn(),
  reportIntermediateBeaconScan: jest.fn(),
};
const later = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const button = (name: string) => screen.getByRole('button', { name });
const press = async (name: string) => {
  fireEvent.press(button(name));
  await later(1000);
};
const open = async (isHeard: boolean) => {
  const beacon = { vehicleNumber: '2101' } as Beacon;
  const beaconInfo = { vehicleNumber: '2101', tripId: 'ride' };
  mockData = new Map(isHeard ? [['2101', { beacon, beaconInfo, status: 'SUCCESS' }]] : []);
  renderInTheme(
    <Provider store={store}>
      <ModalManagerProvider>
        <RideBoardingModal
          {...handlers}
          openedAt={Date.now()}
          boardingType="START"
          whitelistedTrips={[{ tripId: 'ride' }]}
        />
      </ModalManagerProvider>
    </Provider>,
  );
  await later(1000);
};
const FAILED = 'We were unable to register the start of your trip.';
beforeEach(() => jest.resetAllMocks());

test('a failure that comes after the dialog was closed is told all the same, and tried again', async () => {
  await open(true);
  let fail: (error: Error) => void = () => undefined;
  handlers.onSelect.mockReturnValueOnce(new Promise((_, reject) => (fail = reject)));
  await press('Confirm boarding');
  await press('Cancel');
  expect(screen.queryByText(FAILED)).toBeNull();
  fail(new Error('late'));
  await later(1000);
  expect(screen.getByText(FAILED)).toBeTruthy();

  await press('Try Again');
  await press('Confirm boarding');
  expect(handlers.onSelect).toHaveBeenCalledTimes(2);
  expect(handlers.onSelect.mock.calls[1][0].selectionDuration).toBe(5000);
  expect(screen.queryByText('Register your boarding on this ride')).toBeNull();
  expect(handlers.reportIntermediateBeaconScan).toHaveBeenCalledTimes(1);
});

test('without the vehicle there is a way on after a while, and a way back', async () => {
  await open(false);
  expect(button('My vehicle is not on the list')).toBeDisabled();
  await later(4500);
  await press('My vehicle is not on the list');
  await press('Back');
  expect(button('My vehicle is not on the list')).toBeEnabled();
  await press('My vehicle is not on the list');
  await press('Continue');
  expect(handlers.onNotFound).toHaveBeenCalledWith(expect.objectContaining({ boardingType: 'START' }));
  expect(screen.queryByRole('header')).toBeNull();
});
