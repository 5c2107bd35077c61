import { bluetoothActions, bluetoothSelectors } from '@/beacons/store';
import { TextInput } from '@/shared/TextInput';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions, preferencesSelectors } from '@/store/preferences';
import { useTolviaDebugMode } from '@/store/useTolviaDebugMode';
import type { DeveloperRow } from './DeveloperItem';

/** Switches for debug information and simulated errors. */
export const useSwitches = () => {
  const dispatch = useAppDispatch();
  const [isTolviaDebugged, debugTolvia] = useTolviaDebugMode();
  const showsKeys = useAppSelector(preferencesSelectors.shouldShowTranslationKeys);
  const logsBeacons = useAppSelector(bluetoothSelectors.isBeaconLoggingEnabled);
  const debugsBeacons = useAppSelector(bluetoothSelectors.isDebugBluetoothEnabled);
  const debugsTripContext = useAppSelector(bluetoothSelectors.isDebugTripContextEnabled);
  const duration = useAppSelector(bluetoothSelectors.getTripContextScanDuration);
  const failsToLocate = useAppSelector(preferencesSelectors.getMockLocationFetchFailure);
  const showsZoom = useAppSelector(preferencesSelectors.getEnableDebugZoomLevelView);

  const changeDuration = (text: string) => {
    const milliseconds = parseInt(text, 10);
    if (Number.isNaN(milliseconds)) console.log('Not a number?');
    else dispatch(bluetoothActions.setTripContextScanDuration(milliseconds));
  };
  const showZoom = (value: boolean) => dispatch(preferencesActions.setEnableDebugZoomLevelView(value));

  return {
    tolvia: {
      id: 'TOGGLE_ENABLE_TOLVIA_DEBUG_MODE',
      text: 'Enable Tolvia debug mode',
      toggle: { value: isTolviaDebugged, onChange: debugTolvia },
    },
    translationKeys: {
      id: 'TOGGLE_SHOW_TRANSLATION_KEYS',
      text: 'Show translation keys',
      toggle: {
        value: showsKeys,
        onChange: value => dispatch(preferencesActions.setShowTranslationKeys(value)),
      },
    },
    beaconLogging: {
      id: 'TOGGLE_SET_BEACON_LOGGING_ENABLED',
      text: 'Enable beacon logging',
      toggle: {
        value: logsBeacons,
        onChange: value => dispatch(bluetoothActions.setBeaconLoggingEnabled(value)),
      },
    },
    debugBeacons: {
      id: 'TOGGLE_SET_BLUETOOTH_DEBUG_ENABLED',
      text: 'Enable Bluetooth debug',
      toggle: {
        value: debugsBeacons,
        onChange: value => dispatch(bluetoothActions.setDebugBeaconsEnabled(value)),
      },
    },
    debugTripContext: {
      id: 'TOGGLE_SET_DEBUG_TRIP_CONTEXT_ENABLED',
      text: 'Enable trip context debug mode',
      toggle: {
        value: debugsTripContext,
        onChange: value => dispatch(bluetoothActions.setDebugTripContextEnabled(value)),
      },
    },
    scanDuration: {
      id: 'TOGGLE_SET_TRIP_CONTEXT_SCAN_DURATION',
      text: 'Trip context scan duration',
      end: (
        <TextInput
          keyboardType="number-pad"
          accessibilityLabel="Trip context scan duration"
          tabIndex={-1}
          value={String(duration)}
          onChangeText={changeDuration}
          containerStyle={{ width: 96 }}
          inputStyle={{ textAlign: 'right' }}
        />
      ),
    },
    locationFailure: {
      id: 'TOGGLE_MOCK_LOCATION_FETCH_FAILURE',
      text: 'Mock location fetch failure',
      toggle: {
        value: failsToLocate,
        onChange: value => dispatch(preferencesActions.setMockLocationFetchFailure(value)),
      },
    },
    zoomLevel: {
      id: 'ENABLE_DEBUG_ZOOM_LEVEL_VIEW',
      text: 'Enable debug zoom level view',
      onPress: () => showZoom(!showsZoom),
      toggle: { value: showsZoom, onChange: showZoom },
    },
  } satisfies Record<string, DeveloperRow>;
};
