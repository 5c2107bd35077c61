import { useContext, useEffect, useRef, useState } from 'react';
import { syncBeaconsWithBeaconData, useBeaconData } from '@/beacons/beaconInfoCache';
import { BluetoothContext } from '@/beacons/BluetoothContext';
import { DigitalTravelVehicleNotFoundModal } from '@/beacons/DigitalTravelVehicleNotFoundModal';
import type { ScanVehiclesParams } from '@/beacons/scanParams';
import {
  getConfig,
  getDigitalTravelDialogVehicleNotFoundButtonTimeoutInMs,
  getDigitalTravelIntermediateBeaconScanTimeoutInMs,
} from '@/config/remoteConfig';
import type { BoardingEventType } from '@/backend/graphqlOperations';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { Alert } from '@/shared/Alert';
import { Dialog } from '@/shared/Dialog';
import { Text } from '@/shared/Text';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { useTimeout } from '@/shared/useTimeout';
import { t } from '@/utils/translate';
import type { BoardableTrip } from '../DigitalTravelContext';
import { matchVehicle } from './matchVehicle';
import { useListening } from './useListening';
import { VehicleFound } from './VehicleFound';
import { VehicleSearch } from './VehicleSearch';

type Handlers = Required<
  Pick<ScanVehiclesParams, 'onSelect' | 'onNotFound' | 'reportIntermediateBeaconScan'>
>;

export interface RideBoardingOptions extends Handlers {
  boardingType: BoardingEventType;
  /** The rides whose vehicles are offered. */
  whitelistedTrips: BoardableTrip[];
}

interface Props extends RideBoardingOptions {
  openedAt: number;
}

/** Only one dialog at a time: the next opens when the previous one has closed. */
type Step = 'vehicle' | 'not-found' | 'failure';

/** Lets the traveller confirm the vehicle of a ride as soon as it is in range. Mounted anew for each boarding. */
export const RideBoardingModal = ({
  openedAt,
  boardingType,
  whitelistedTrips,
  onSelect,
  onNotFound,
  reportIntermediateBeaconScan,
}: Props) => {
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const { beacons } = useContext(BluetoothContext);
  const { beaconData } = useBeaconData();
  const [step, setStep] = useState<Step | undefined>('vehicle');
  const next = useRef<Step>(undefined);
  const [isSending, setIsSending] = useState(false);
  const [hasSearched, setHasSearched] = useState(false);

  useListening(step === 'vehicle');
  useEffect(() => syncBeaconsWithBeaconData(beacons), [beacons]);

  const timeout = getDigitalTravelDialogVehicleNotFoundButtonTimeoutInMs(getConfig());
  useEffect(() => {
    if (step !== 'vehicle') return;
    const timer = setTimeout(() => setHasSearched(true), timeout);
    return () => clearTimeout(timer);
  }, [step, timeout]);

  const scan = { allBeacons: beacons, allBeaconInfo: beaconData };
  const scanDurationInMs = getDigitalTravelIntermediateBeaconScanTimeoutInMs(getConfig());
  useTimeout(scanDurationInMs, () => reportIntermediateBeaconScan({ ...scan, scanDurationInMs }));

  const close = (following?: Step) => {
    next.current = following;
    setStep(undefined);
  };
  const showNext = () => {
    const following = next.current;
    next.current = undefined;
    if (following) setStep(following);
  };
  /** The traveller may have closed the dialog during the request. */
  const fail = useLatestCallback(() => (step ? close('failure') : setStep('failure')));

  // Ignores further presses while a vehicle is being registered.
  const isBusy = useRef(false);
  const send = async (register: () => void | Promise<void>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsSending(true);
    try {
      await register();
      close();
    } catch {
      fail();
    } finally {
      isBusy.current = false;
      setIsSending(false);
    }
  };
  const found = () => ({ ...scan, selectionDuration: Date.now() - openedAt, boardingType });

  const match = matchVehicle(beaconData, whitelistedTrips);
  const { beacon, beaconInfo } = match ?? {};
  const confirm = () => {
    if (!beacon || !beaconInfo) return;
    void send(() => onSelect({ ...found(), selectedBeacon: beacon, selectedBeaconInfo: beaconInfo }));
  };
  const tryAgain = () => {
    setHasSearched(false);
    close('vehicle');
  };

  return (
    <>
      <Dialog visible={step === 'vehicle'} onDialogClose={() => close()} onModalHide={showNext}>
        <Dialog.Header style={{ padding: 16, paddingBottom: 8 }}>
          <Text XL bold accessibilityRole="header">
            {t('digital_travel_ride_boarding_modal_title')}
          </Text>
        </Dialog.Header>
        <Dialog.Content>
          {beacon ? (
            <VehicleFound
              beacon={beacon}
              beaconInfo={beaconInfo}
              isSending={isSending}
              onConfirm={confirm}
              onCancel={() => close()}
            />
          ) : (
            <VehicleSearch
              trips={whitelistedTrips}
              onPressNotFound={hasSearched || screenReaderEnabled ? () => close('not-found') : undefined}
            />
          )}
        </Dialog.Content>
      </Dialog>
      <DigitalTravelVehicleNotFoundModal
        isVisible={step === 'not-found'}
        loading={isSending}
        onConfirm={() => void send(() => onNotFound(found()))}
        onCancel={() => close('vehicle')}
        onModalHide={showNext}
      />
      <Alert
        visible={step === 'failure'}
        title={t('error_title')}
        description={t('digital_travel_register_fail_description')}
        actionButtonText={t('try_again')}
        actionButtonOnPress={tryAgain}
        cancelButtonText={t('cancel')}
        cancelButtonOnPress={() => close()}
        onModalHide={showNext}
      />
    </>
  );
};
