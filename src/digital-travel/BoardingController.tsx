import { useEffect, useRef, useState } from 'react';
import { BoardingFailure } from '@/beacons/BoardingFailure';
import { isBluetoothReady } from '@/beacons/scanning';
import { areLocationServicesOn } from '@/device/permissions';
import { navigate, navigationRef } from '@/navigation/navigation';
import { Screens, Stacks } from '@/navigation/routeNames';
import { useNotificationManager } from '@/notifications/useNotificationManager';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { mayLocate } from '@/store/locationReady';
import { androidNeedsLocationForBluetooth } from '@/store/platformRules';
import { getState } from '@/store/storeRef';
import { t } from '@/utils/translate';
import type { DigitalTravelRequest, DigitalTravelValue } from './DigitalTravelContext';
import { PermissionQuestions, type Question } from './permissions/PermissionQuestions';
import { createHandlers } from './registration/handlers';
import { RideBoardingModal, type RideBoardingOptions } from './ride/RideBoardingModal';

const isLocationMissing = async () =>
  androidNeedsLocationForBluetooth && !(mayLocate(getState()) && (await areLocationServicesOn()));

/** Controls every boarding: permissions, the choice of the vehicle and the registration. */
export const BoardingController = ({ onOpen }: { onOpen: (controller: DigitalTravelValue) => void }) => {
  const manager = useNotificationManager();
  const getManager = useLatestCallback(() => manager);
  const [handlers] = useState(() => createHandlers(getManager));
  const [question, setQuestion] = useState<Question>();
  const [ride, setRide] = useState<RideBoardingOptions & { openedAt: number }>();

  const [hasFailed, setHasFailed] = useState(false);
  /** The scan screen tells of a failed boarding itself, unless the traveller has left it meanwhile. */
  const tellLater =
    <Selection,>(register: (selection: Selection) => Promise<void>) =>
    async (selection: Selection) => {
      const scan = navigationRef.getCurrentRoute()?.key;
      try {
        await register(selection);
      } catch (error) {
        if (navigationRef.getCurrentRoute()?.key === scan) throw error;
        setHasFailed(true);
      }
    };

  /** A new request replaces the one before. */
  const latest = useRef<Question>(undefined);
  const ask = (kind: Question['kind']) =>
    new Promise<void>((resolve, reject) => {
      latest.current?.turnBack();
      latest.current = { kind, goOn: resolve, turnBack: reject };
      setQuestion(latest.current);
    });

  const checkIfBluetoothOk = useLatestCallback(async () => {
    if (await isLocationMissing()) await ask('location');
    if (!(await isBluetoothReady())) await ask('bluetooth');
  });

  /** Ends silently when the traveller cancels. */
  const begin = async (open: () => void) => {
    try {
      await checkIfBluetoothOk();
    } catch {
      return;
    }
    open();
  };

  const travelWithModal = useLatestCallback((request: DigitalTravelRequest) =>
    begin(() => {
      const { boardingType, whitelistedStop, showDepartures } = request;
      const params = {
        mode: 'digital_travel',
        title: t('digital_travel_which_line'),
        onSelect: tellLater(handlers.createSelectHandler(request, 'modal')),
        onNotFound: tellLater(handlers.createNotFoundHandler(request, 'modal')),
        withConfirm: true,
        boardingType,
        reportIntermediateBeaconScan: handlers.reportIntermediateBeaconScan,
        stop: whitelistedStop,
        showDepartures,
      } as const;
      navigate(Stacks.SCAN_VEHICLES_MODAL, { screen: Screens.SCAN_VEHICLES, params });
    }),
  );

  const travelWithDialog = useLatestCallback((request: DigitalTravelRequest) =>
    begin(() => {
      const { boardingType, whitelistedTrips = [] } = request;
      setRide({
        openedAt: Date.now(),
        boardingType,
        whitelistedTrips,
        onSelect: handlers.createSelectHandler(request, 'dialog'),
        onNotFound: handlers.createNotFoundHandler(request, 'dialog'),
        reportIntermediateBeaconScan: handlers.reportIntermediateBeaconScan,
      });
    }),
  );

  useEffect(
    () => onOpen({ checkIfBluetoothOk, travelWithModal, travelWithDialog }),
    [onOpen, checkIfBluetoothOk, travelWithModal, travelWithDialog],
  );

  return (
    <>
      <PermissionQuestions question={question} />
      {ride && <RideBoardingModal key={ride.openedAt} {...ride} />}
      <BoardingFailure visible={hasFailed} onClose={() => setHasFailed(false)} />
    </>
  );
};
