import { useContext, useRef, useState } from 'react';
import { View } from 'react-native';
import type { BeaconInfo } from '@/backend/graphqlOperations';
import {
  getConfig,
  getDigitalTravelIntermediateBeaconScanTimeoutInMs,
  getDigitalTravelVehicleNotFoundButtonTimeoutInMs,
} from '@/config/remoteConfig';
import { isEmulator } from '@/device/facts';
import { useNavigate, type ScreenProps } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { dialogClosed } from '@/shared/dialogClosed';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { columnWith } from '@/shared/styleUtil';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { useTimeout } from '@/shared/useTimeout';
import { StopBar } from '@/signs/StopBar';
import { useOpenAllLines, useOpenLine } from '@/signs/useOpenLine';
import { logEvent } from '@/telemetry/analytics';
import { BoardingFailure } from './BoardingFailure';
import { DigitalTravelVehicleNotFoundModal } from './DigitalTravelVehicleNotFoundModal';
import type { Beacon } from './parseBeacon';
import { BluetoothOff } from './scan/BluetoothOff';
import { findAgain, itemOf, type ListItem } from './scan/items';
import { ScanFooter } from './scan/ScanFooter';
import { ScanVehiclesView } from './scan/ScanVehiclesView';
import { useVehicles } from './scan/useVehicles';
import { VehicleList } from './scan/VehicleList';

/** Lets the traveller choose their vehicle among those nearby, to follow its ride or to board. */
export const ScanVehiclesScreen = ({ route: { params }, navigation }: ScreenProps<'ScanVehicles'>) => {
  const { mode, onSelect, onNotFound, boardingType, stop, reportIntermediateBeaconScan } = params;
  const isDigitalTravel = mode === 'digital_travel';
  const navigate = useNavigate();
  const openLine = useOpenLine();
  const openAllLines = useOpenAllLines();
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const { beacons, beaconData, hasError, isEnabled, items, isSearching } = useVehicles(params);
  const [openedAt] = useState(Date.now);

  const [chosen, setChosen] = useState<ListItem>();
  const selected = chosen && findAgain(items, chosen);
  // A vehicle that has left the list is no longer selected, also when it comes back.
  if (chosen && !selected) setChosen(undefined);

  const [isSending, setIsSending] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const [isNotFoundAsked, setIsNotFoundAsked] = useState(false);
  const [isNotFoundAllowed, setIsNotFoundAllowed] = useState(false);

  useTimeout(getDigitalTravelVehicleNotFoundButtonTimeoutInMs(getConfig()), () => setIsNotFoundAllowed(true));
  const scanDurationInMs = getDigitalTravelIntermediateBeaconScanTimeoutInMs(getConfig());
  useTimeout(scanDurationInMs, () =>
    reportIntermediateBeaconScan?.({ allBeacons: beacons, allBeaconInfo: beaconData, scanDurationInMs }),
  );

  const found = () => ({
    selectionDuration: Date.now() - openedAt,
    allBeacons: beacons,
    allBeaconInfo: beaconData,
  });

  // Ignores further presses while a vehicle is being registered.
  const isBusy = useRef(false);
  const send = async (action: () => void | Promise<void>) => {
    if (isBusy.current) return true;
    isBusy.current = true;
    setIsSending(true);
    try {
      await action();
      return true;
    } catch {
      return false;
    } finally {
      isBusy.current = false;
      setIsSending(false);
    }
  };

  const board = async (selectedBeacon: Beacon | undefined, selectedBeaconInfo: BeaconInfo) => {
    if (!onSelect || !boardingType) return;
    const selection = { ...found(), selectedBeacon, selectedBeaconInfo, boardingType };
    if (!(await send(() => onSelect(selection)))) setHasFailed(true);
  };

  const follow = (selectedBeacon: Beacon | undefined, info: BeaconInfo) => {
    const { vehicleNumber, tripId, line } = info;
    void logEvent('FOLLOW_YOUR_RIDE_BEACON_SELECTED', { vehicleNumber, beacon: selectedBeacon });
    if (onSelect) {
      void onSelect({ ...found(), selectedBeacon, selectedBeaconInfo: info });
      navigation.goBack();
    } else if (tripId && line) {
      const ride = {
        mode: 'follow_your_ride',
        vehicleId: vehicleNumber,
        rideId: tripId,
        lineId: line.id,
      } as const;
      navigate({ name: Screens.RIDE, params: ride });
    }
  };

  const onPress = useLatestCallback((beacon: Beacon | undefined, info: BeaconInfo) => {
    if (!isDigitalTravel) follow(beacon, info);
    else if (!params.withConfirm || screenReaderEnabled) void board(beacon, info);
    else setChosen(itemOf(items, { beacon, info }));
  });

  const confirmNotFound = async () => {
    const isDone = await send(() => boardingType && onNotFound?.({ ...found(), boardingType }));
    setIsNotFoundAsked(false);
    if (isDone) return;
    await dialogClosed();
    setHasFailed(true);
  };
  const askNotFound = () => (screenReaderEnabled ? void confirmNotFound() : setIsNotFoundAsked(true));
  const mayAskNotFound = onNotFound && !isSending && (isNotFoundAllowed || screenReaderEnabled);
  const onPressNotFound = mayAskNotFound ? askNotFound : undefined;

  const body = () => {
    if (!isEnabled && !isEmulator()) return <BluetoothOff />;
    if (isSearching) {
      return (
        <ScanVehiclesView
          willShowNotFound={Boolean(onNotFound)}
          onPressNotFound={onPressNotFound}
          isDigitalTravel={isDigitalTravel}
          stop={stop}
        />
      );
    }
    return (
      <>
        <VehicleList
          items={items}
          hasError={hasError}
          selectedKey={selected?.key}
          mode={mode}
          onPress={onPress}
        />
        <ScanFooter
          isChosen={Boolean(selected)}
          isSending={isSending}
          onConfirm={() => selected && void board(selected.beacon, selected.info)}
          showsNotFound={Boolean(onNotFound)}
          onPressNotFound={onPressNotFound}
        />
      </>
    );
  };

  return (
    <NonCenteredSceneContainer>
      {stop && (
        <View style={columnWith(16)}>
          <StopBar
            stop={stop}
            stopId={stop.id}
            title={stop.name}
            onLinePressed={openLine}
            onOpenAllLines={openAllLines}
          />
        </View>
      )}
      {body()}
      <DigitalTravelVehicleNotFoundModal
        isVisible={isNotFoundAsked}
        loading={isSending}
        onConfirm={() => void confirmNotFound()}
        onCancel={() => setIsNotFoundAsked(false)}
      />
      <BoardingFailure visible={hasFailed} onClose={() => setHasFailed(false)} />
    </NonCenteredSceneContainer>
  );
};
