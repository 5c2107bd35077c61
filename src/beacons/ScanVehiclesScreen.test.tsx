import { act, fireEvent, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import type { BeaconInfo } from '@/backend/graphqlOperations';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { ModalManagerProvider } from '@/shared/ModalManager';
import { renderInTheme } from '@/shared/testing/inTheme';
import { UNKNOWN_LINE_OBJECT } from '@/signs/sampleLines';
import type { BeaconDataEntry } from './beaconInfoCache';
import { BluetoothContext } from './BluetoothContext';
import type { Beacon } from './parseBeacon';
import type { ScanVehiclesParams } from './scanParams';
import { ScanVehiclesScreen } from './ScanVehiclesScreen';

const mockNavigate = jest.fn();
let mockData: Map<string, BeaconDataEntry>;
jest.mock('./beaconInfoCache', () => ({
  syncBeaconsWithBeaconData: jest.fn(),
  refreshBeaconData: jest.fn(),
  useBeaconData: () => ({ beaconData: mockData, hasError: false }),
}));
jest.mock('./scanning', () => ({ startScanning: jest.fn(), stopScanning: jest.fn() }));
jest.mock('@/navigation/navigation', () => ({ useNavigate: () => mockNavigate }));
jest.mock('@/device/facts', () => ({ ...jest.requireActual('@/device/facts'), isEmulator: () => false }));
jest.mock('@/shared/useNetworkInfo', () => ({ useNetworkInfo: () => ({ isConnected: true }) }));
jest.useFakeTimers();

const beaconOf = (vehicleNumber: string) => ({ vehicleNumber, connectionStrength: -60 }) as Beacon;
const infoOf = (vehicleNumber: string): BeaconInfo => ({
  vehicleNumber,
  tripId: `trip of ${vehicleNumber}`,
  line: { ...UNKNOWN_LINE_OBJECT, id: '40', description: `Line of ${vehicleNumber}` },
});
const numbers = ['2101', '2102'];
mockData = new Map(
  numbers.map(number => [
    number,
    { beacon: beaconOf(number), status: 'SUCCESS', beaconInfo: infoOf(number) } as const,
  ]),
);

const navigation = { setOptions: jest.fn(), goBack: jest.fn() };
const nothing = async () => undefined;

const open = async (
  params: ScanVehiclesParams,
  { heard = numbers, isEnabled = true, screenReaderEnabled = false } = {},
) => {
  const tree = (vehicles: string[]) => (
    <Provider store={store}>
      <ModalManagerProvider>
        <AccessibilityContext value={{ screenReaderEnabled }}>
          <BluetoothContext
            value={{
              beacons: vehicles.map(beaconOf),
              isScanning: true,
              isEnabled,
              startScanning: nothing,
              stopScanning: nothing,
            }}
          >
            <ScanVehiclesScreen
              route={{ key: '', name: 'ScanVehicles', params }}
              navigation={navigation as never}
            />
          </BluetoothContext>
        </AccessibilityContext>
      </ModalManagerProvider>
    </Provider>
  );
  const view = renderInTheme(tree(heard));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  return { hear: (vehicles: string[]) => view.rerender(tree(vehicles)) };
};
const vehicle = (number: string) => screen.getByRole('button', { name: new RegExp(`Line of ${number}`) });
const press = async (button: ReturnType<typeof vehicle>) => {
  fireEvent.press(button);
  // Two presses in quick succession count as one.
  await act(() => jest.advanceTimersByTimeAsync(1000));
};
const confirmButton = () => screen.queryByRole('button', { name: 'Confirm' });

beforeEach(() => jest.clearAllMocks());

test('a vehicle that is followed opens its ride', async () => {
  await open({ mode: 'follow_your_ride' });
  await press(vehicle('2102'));
  expect(mockNavigate).toHaveBeenCalledWith({
    name: 'Ride',
    params: { mode: 'follow_your_ride', vehicleId: '2102', rideId: 'trip of 2102', lineId: '40' },
  });
});

test('without Bluetooth it says what is missing', async () => {
  await open({ mode: 'follow_your_ride' }, { isEnabled: false });
  expect(screen.getByText(/^Activate Bluetooth/)).toBeTruthy();
});

describe('who boards', () => {
  const boarding = (changes: Partial<ScanVehiclesParams> = {}) => ({
    mode: 'digital_travel' as const,
    withConfirm: true,
    boardingType: 'START' as const,
    onSelect: jest.fn(),
    ...changes,
  });

  test('confirms the vehicle, and can try again when that fails', async () => {
    const params = boarding({ onSelect: jest.fn().mockRejectedValueOnce(new Error('refused')) });
    await open(params);
    await press(vehicle('2101'));
    expect(params.onSelect).not.toHaveBeenCalled();
    await press(confirmButton()!);
    expect(screen.getByText('We were unable to register the start of your trip.')).toBeTruthy();
    await press(confirmButton()!);
    expect(params.onSelect).toHaveBeenCalledTimes(2);
    expect(params.onSelect).toHaveBeenLastCalledWith(
      expect.objectContaining({
        selectedBeacon: beaconOf('2101'),
        selectedBeaconInfo: infoOf('2101'),
        allBeacons: numbers.map(beaconOf),
        boardingType: 'START',
      }),
    );
  });

  test('loses the choice with a vehicle that drives away', async () => {
    const { hear } = await open(boarding());
    await press(vehicle('2101'));
    expect(confirmButton()).toBeTruthy();
    hear(['2102']);
    expect(confirmButton()).toBeNull();
    hear(numbers);
    expect(confirmButton()).toBeNull();
  });

  test('boards with one press when a screen reader is on', async () => {
    const params = boarding();
    await open(params, { screenReaderEnabled: true });
    await press(vehicle('2101'));
    expect(params.onSelect).toHaveBeenCalledTimes(1);
  });

  test('may board without a vehicle after three seconds, when the first findings are reported, once', async () => {
    const params = boarding({ onNotFound: jest.fn(), reportIntermediateBeaconScan: jest.fn() });
    await open(params);
    const notListed = () => screen.getByRole('button', { name: 'My vehicle is not on the list' });
    expect(notListed()).toBeDisabled();
    expect(params.reportIntermediateBeaconScan).not.toHaveBeenCalled();
    await act(() => jest.advanceTimersByTimeAsync(10_000));
    expect(params.reportIntermediateBeaconScan).toHaveBeenCalledTimes(1);
    await press(notListed());
    expect(params.onNotFound).not.toHaveBeenCalled();
    await press(screen.getByRole('button', { name: 'Continue' }));
    expect(params.onNotFound).toHaveBeenCalledWith(expect.objectContaining({ boardingType: 'START' }));
  });
});
