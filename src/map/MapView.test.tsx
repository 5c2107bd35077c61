import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import { getConfig, getConsentPermissionConfig } from '@/config/remoteConfig';
import { consentsActions } from '@/store/consents';
import { getLocation } from '@/store/location';
import { preferencesActions } from '@/store/preferences';
import { Camera, Marker } from '@maplibre/maplibre-react-native';
import { Map, type MapMarker } from './MapView';
import { ModalManagerProvider } from '@/shared/ModalManager';
import { renderInTheme } from '@/shared/testing/inTheme';

const mockFitBounds = jest.fn();
const mockNavigate = jest.fn();
let mockMap: Record<string, (event?: object) => void>;

jest.mock('@/navigation/navigation', () => ({ useNavigate: () => mockNavigate }));
jest.mock('@/store/location', () => ({ getLocation: jest.fn() }));
jest.mock('@/device/location', () => ({
  watchPosition: async (listener: (position: object) => void) => {
    listener({ latitude: 50.84, longitude: 4.34 });
    return mockStopWatch;
  },
}));
let mockIsInUse = true;
const mockStopWatch = jest.fn();
jest.mock('./canvas/useIsInUse', () => ({ useIsInUse: () => mockIsInUse }));
let mockIsDeep = false;
jest.mock('@/navigation/useIsDeepInStack', () => ({ useIsDeepInStack: () => mockIsDeep }));
jest.mock('@maplibre/maplibre-react-native', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  const Inside = ({ children }: { children?: ReactNode }) => children;
  return {
    Map: ({ children, ...events }: { children: ReactNode }) => {
      mockMap = events as typeof mockMap;
      return children;
    },
    Camera: ({ ref }: { ref: never }) => {
      useImperativeHandle(ref, () => ({ fitBounds: mockFitBounds }));
      return null;
    },
    GeoJSONSource: Inside,
    Layer: () => null,
    Marker: ({ children }: { children?: ReactNode }) => children,
  };
});

const hidden = { includeHiddenElements: true };
const [id = ''] = getConsentPermissionConfig(getConfig()).locationConsentIds;
const words = { nl: '', fr: '', en: '' };

const allow = (permission: boolean, consent: boolean) => {
  const status = consent ? 'GIVEN' : 'REJECTED';
  store.dispatch(preferencesActions.setHasLocationPermission(permission));
  store.dispatch(consentsActions._setConsents({ data: [{ id, name: words, description: words, status }] }));
};

const show = async (props: Parameters<typeof Map>[0] = {}) => {
  const { UNSAFE_root: root } = renderInTheme(
    <Provider store={store}>
      <ModalManagerProvider>
        <Map {...props} />
      </ModalManagerProvider>
    </Provider>,
  );
  const layout = { width: 400, height: 800 };
  fireEvent(
    root.find(({ props: { onLayout } }) => onLayout),
    'layout',
    { nativeEvent: { layout } },
  );
  await act(async () => mockMap.onDidFinishLoadingStyle?.());
};

/** Simulates the end of a map movement. */
const rest = (bounds = [4.3, 50.8, 4.4, 50.9], zoom = 15) =>
  act(() => mockMap.onRegionDidChange?.({ nativeEvent: { bounds, zoom } }));

const press = async (name: string) => {
  await act(async () => {
    fireEvent.press(screen.getByRole('button', { name }));
  });
};
const center = () =>
  act(async () => {
    fireEvent.press(screen.getByTestId('location-button'));
  });

beforeEach(() => {
  mockFitBounds.mockClear();
  jest.mocked(getLocation).mockResolvedValue({ type: 'UserLocation', latitude: 50.84, longitude: 4.34 });
});

it.each`
  permission | consent  | reason                            | screen                | params
  ${false}   | ${true}  | ${/not yet given the app access/} | ${'Permissions'}      | ${undefined}
  ${false}   | ${false} | ${/not yet given the app access/} | ${'Permissions'}      | ${undefined}
  ${true}    | ${false} | ${/not yet given permission/}     | ${'ConsentsSettings'} | ${{ mode: 'MODAL' }}
`(
  'shows no traveller and leads to what is missing: permission $permission, consent $consent',
  async ({ permission, consent, reason, screen: name, params }) => {
    allow(permission, consent);
    await show({ showCenterUserLocationButton: true });
    expect(screen.queryByTestId('map-traveller', hidden)).toBeNull();
    await center();
    expect(screen.getByText(reason)).toBeTruthy();
    await press('Open settings');
    expect(mockNavigate).toHaveBeenLastCalledWith('PermissionsStack', {
      screen: name,
      ...(params && { params }),
    });
    expect(getLocation).not.toHaveBeenCalled();
  },
);

it('watches the position only while it is in use, and keeps the last one', async () => {
  allow(true, true);
  await show();
  expect(mockStopWatch).not.toHaveBeenCalled();
  mockIsInUse = false;
  await rest();
  expect(mockStopWatch).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('map-traveller', hidden)).toBeTruthy();
  mockIsInUse = true;
});

const near = (...bounds: number[]) => bounds.map(side => expect.closeTo(side, 8));

it('centres on the traveller from near by, as long as the map shows nothing yet', async () => {
  allow(true, true);
  await show({ showCenterUserLocationButton: true });
  expect(screen.getByTestId('map-traveller', hidden)).toBeTruthy();
  await center();
  const bounds = near(4.33975, 50.83955, 4.34025, 50.84045);
  expect(mockFitBounds).toHaveBeenLastCalledWith(bounds, expect.anything());
});

it('centres at the zoom that was chosen, also on a second try', async () => {
  allow(true, true);
  await show({ showCenterUserLocationButton: true });
  rest([4.3, 50.8, 4.4, 50.9]);
  jest.mocked(getLocation).mockRejectedValueOnce(new Error('Location not enabled'));
  await center();
  expect(mockFitBounds).not.toHaveBeenCalled();
  await press('Try Again');
  expect(mockFitBounds).toHaveBeenLastCalledWith(near(4.29, 50.79, 4.39, 50.89), expect.anything());
});

it('shows first what was asked for before there was a map', async () => {
  const corners = [
    { latitude: 50.8, longitude: 4.3 },
    { latitude: 50.9, longitude: 4.2 },
  ];
  const edgePadding = { top: 32, bottom: 900, left: 32, right: 32 };
  await show({ ref: map => map?.fitToCoordinates(corners, { edgePadding, animated: true }) });
  expect(mockFitBounds).toHaveBeenCalledTimes(1);
  const [bounds, { padding, duration }] = mockFitBounds.mock.calls[0];
  expect(bounds).toEqual([4.2, 50.8, 4.3, 50.9]);
  expect(duration).toBe(0);
  expect(padding.top + padding.bottom).toBeCloseTo(600);
});

it('leaves while its screen is deep in the stack, and then shows the same area again', async () => {
  allow(true, true);
  await show();
  mockIsDeep = true;
  rest([4.31, 50.81, 4.32, 50.82]);
  expect(screen.UNSAFE_queryByType(Camera)).toBeNull();
  mockIsDeep = false;
  act(() => allow(false, true));
  const { initialViewState } = screen.UNSAFE_getByType(Camera).props;
  expect(initialViewState).toEqual({ bounds: [4.31, 50.81, 4.32, 50.82] });
});

describe('markers', () => {
  const marker = (number: number, longitude: number): MapMarker => ({
    id: String(number),
    coordinate: { latitude: 50.85, longitude },
    state: 'INACTIVE',
    calloutTitle: `Stop ${number}`,
  });
  const markers = [marker(1, 4.31), marker(2, 4.35), marker(3, 4.350001), marker(4, 4.5)];

  it('are those in view; the second press opens a stop that has a callout', async () => {
    const onMarkerPressed = jest.fn();
    await show({ markers, onMarkerPressed, calloutButtonLabel: 'View stop' });
    rest();
    expect(screen.queryByTestId('map-stop-4', hidden)).toBeNull();
    fireEvent.press(screen.getByTestId('map-stop-1', hidden));
    expect(onMarkerPressed).not.toHaveBeenCalled();
    fireEvent.press(screen.getByText('View stop', hidden));
    expect(onMarkerPressed).toHaveBeenCalledWith('1');
    expect(screen.queryByText('View stop', hidden)).toBeNull();
  });

  it('are pressed through the map on Android, where touches do not reach them', async () => {
    jest.replaceProperty(Platform, 'OS', 'android');
    const onMarkerPressed = jest.fn();
    await show({ markers, onMarkerPressed, calloutButtonLabel: 'View stop' });
    rest();
    const pressFirstPin = (lngLat: [number, number]) => {
      const [pin] = screen.UNSAFE_getAllByType(Marker);
      const event = { stopPropagation: () => undefined, nativeEvent: { lngLat } };
      act(() => pin!.props.onPress(event));
    };
    globalThis.countsEveryPress = false;
    pressFirstPin([4.31, 50.85]);
    // The second one of a double tap, which would open the stop.
    pressFirstPin([4.31, 50.85]);
    globalThis.countsEveryPress = true;
    expect(onMarkerPressed).not.toHaveBeenCalled();
    const layout = { width: 160, height: 80 };
    fireEvent(screen.getByTestId('map-callout', hidden), 'layout', { nativeEvent: { layout } });
    // On the callout, 60 points above the stop, below which the map still finds the first pin.
    pressFirstPin([4.31, 50.8508]);
    expect(onMarkerPressed).toHaveBeenCalledWith('1');
    jest.restoreAllMocks();
  });

  it('stand together where they would overlap', async () => {
    const onClusterPressed = jest.fn();
    await show({ markers, onClusterPressed, clusteringEnabled: true });
    rest();
    fireEvent.press(screen.getByTestId('map-cluster', hidden));
    expect(onClusterPressed.mock.calls[0][0].map((stop: MapMarker) => stop.id)).toEqual(['2', '3']);
  });
});
