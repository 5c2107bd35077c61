import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInTheme } from '@/shared/testing/inTheme';
import { BLE } from './BLE';
import { BluetoothContext } from './BluetoothContext';
import { BluetoothDebugScreen } from './BluetoothDebugScreen';
import type { Beacon } from './parseBeacon';

jest.mock('./BLE', () => ({ BLE: { addBeaconListener: jest.fn(), removeBeaconListener: jest.fn() } }));
jest.mock('@/device/keepAwake');
jest.mock('@/backend/graphqlOperations', () => ({
  useStopQuery: () => ({ data: { stop: { name: 'Harbour' } }, loading: false }),
}));
jest.useFakeTimers({ now: 1_800_000_000_000 });

const beacon = (vehicleNumber: string) =>
  ({
    vehicleNumber,
    visibleStop: 303058,
    connectionStrength: -60,
    timestamp: Date.now() - 1000,
    stopChangePerformed: Date.now(),
    updateState: 'FROZEN',
  }) as Beacon;

test('lists the vehicles, the pinned ones first, and tells in which the traveller seems to be', async () => {
  const stopScanning = jest.fn();
  const value = {
    beacons: ['2101', '2102'].map(beacon),
    isScanning: true,
    isEnabled: true,
    startScanning: jest.fn(),
    stopScanning,
  };
  renderInTheme(
    <BluetoothContext value={value}>
      <BluetoothDebugScreen
        route={{ key: '', name: 'Bluetooth', params: undefined }}
        navigation={{ setOptions: jest.fn() } as never}
      />
    </BluetoothContext>,
  );
  const vehicles = () =>
    screen.getAllByRole('button', { name: /^Vehicle/ }).map(card => card.props.accessibilityLabel);
  expect(vehicles()).toEqual(['Vehicle 2101', 'Vehicle 2102']);
  expect(screen.getAllByText('Harbour')).toHaveLength(2);

  fireEvent.press(screen.getByRole('button', { name: 'Vehicle 2102' }));
  expect(vehicles()).toEqual(['Vehicle 2102', 'Vehicle 2101']);

  const [[hear]] = jest.mocked(BLE.addBeaconListener).mock.calls as [[(heard: Beacon) => void]];
  hear(beacon('2101'));
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(screen.getByText('Current vehicle')).toBeTruthy();

  fireEvent.press(screen.getByRole('button', { name: 'Stop bluetooth' }));
  expect(stopScanning).toHaveBeenCalledWith('BLE_DEBUG');
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(screen.queryByText('Current vehicle')).toBeNull();
});
