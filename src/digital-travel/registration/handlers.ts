import type { BeaconInfo, TravelState } from '@/backend/graphqlOperations';
import type { NotFoundSelection, ScanVehiclesParams, VehicleSelection } from '@/beacons/scanParams';
import { navigationRef } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { isFeatureEnabled } from '@/store/featureToggles';
import { getLocation } from '@/store/location';
import { dispatch, getState } from '@/store/storeRef';
import { logEvent } from '@/telemetry/analytics';
import { createLogger } from '@/utils/logger';
import { wait } from '@/utils/wait';
import { widgetsActions } from '@/widgets/store';
import type { DigitalTravelRequest } from '../DigitalTravelContext';
import { announceSuccess, giveSignal, presentBoardingSuccess, type Notifications } from './feedback';
import { boardingInput, scanInput } from './input';
import { remindToSearchAgain, withdrawReminder } from './reminder';
import { knownTravelState, registerBoarding, reportScan } from './server';

const logger = createLogger('Boarding');
/** In milliseconds. The boarding shouldn't wait longer for the phone's position. */
const LOCATION_TIMEOUT = 5000;

/** The screen must be closed after the choice; the dialog closes itself. */
export type Entry = 'modal' | 'dialog';

const isOn = (id: Parameters<typeof isFeatureEnabled>[0]) => isFeatureEnabled(id)(getState());

const cardNumber = () => {
  const number = knownTravelState()?.linkedPivexCardNumber;
  if (!number) throw new Error('No pivex card found on travel state');
  return number;
};

const findCoordinate = async () => {
  if (!isOn('digital_travel_send_location')) return undefined;
  const place = await Promise.race([
    getLocation().catch(() => undefined),
    wait(LOCATION_TIMEOUT).then(() => undefined),
  ]);
  return place && { lt: place.latitude, ln: place.longitude };
};

/**
 * Runs the steps after a successful boarding. Their errors are only logged, since they must not look like a failed
 * boarding.
 */
const inTurn = async (steps: (() => unknown)[]) => {
  for (const step of steps) {
    try {
      await step();
    } catch (error) {
      logger.error('A step after the boarding failed', error);
    }
  }
};

const followVehicle = ({ line, tripId, vehicleNumber }: BeaconInfo) =>
  dispatch(
    widgetsActions.setFollowYourRideWidgetBeacon(
      line && tripId ? { line, tripId, vehicleNumber } : undefined,
    ),
  );

/** Returns a function that closes the scan screen, unless the traveller has left it. */
const prepareToLeave = (entry: Entry) => {
  const scan = navigationRef.getCurrentRoute();
  const isScan = entry === 'modal' && scan?.name === Screens.SCAN_VEHICLES;
  return () => {
    if (isScan && navigationRef.getCurrentRoute()?.key === scan.key) navigationRef.goBack();
  };
};

/** The handlers for the traveller's choice. If they reject, the screen or dialog shows an error. */
export const createHandlers = (notifications: () => Notifications) => {
  const tell = (
    state: TravelState,
    request: DigitalTravelRequest,
    leaveScan: () => void,
    isStillWithout: boolean,
  ) => [
    announceSuccess,
    () => presentBoardingSuccess(notifications(), state, isStillWithout),
    giveSignal,
    leaveScan,
    () => request.onSucces?.(),
  ];

  return {
    createSelectHandler:
      (request: DigitalTravelRequest, entry: Entry) =>
      async (selection: VehicleSelection): Promise<void> => {
        const card = cardNumber();
        const leaveScan = prepareToLeave(entry);
        if (!selection.boardingType) throw new Error('Boarding type is required');
        const { selectedBeacon: beacon, selectedBeaconInfo: info } = selection;
        const { vehicleNumber, tripId: rideId, line } = info;
        void logEvent('PRESS_DIGITALTRAVEL_SELECT_VEHICLE', { vehicleNumber, beacon });
        const coordinate = await findCoordinate();
        const input = boardingInput(request, selection, { cardNumber: card, coordinate });
        const state = await registerBoarding(input);
        if (!state) return;
        const { id: lineId, numberPublic: lineNumberPublic } = line ?? {};
        await inTurn([
          () => followVehicle(info),
          withdrawReminder,
          () =>
            void logEvent('DIGITALTRAVEL_CHECK_IN_SUCCESSFUL', {
              rideId,
              lineId,
              lineNumberPublic,
              vehicleNumber,
            }),
          ...tell(state, request, leaveScan, false),
        ]);
      },

    createNotFoundHandler:
      (request: DigitalTravelRequest, entry: Entry) =>
      async (selection: NotFoundSelection): Promise<void> => {
        const card = cardNumber();
        const leaveScan = prepareToLeave(entry);
        const coordinate = await findCoordinate();
        void logEvent('PRESS_DIGITALTRAVEL_VEHICLE_NOT_FOUND');
        const input = boardingInput(request, selection, { cardNumber: card, coordinate });
        const state = await registerBoarding(input);
        if (!state) return;
        const isRevision = input.boardingType === 'REVISION';
        await inTurn([
          () =>
            !isRevision &&
            isOn('digital_travel_revision_notification') &&
            remindToSearchAgain(notifications()),
          () => void logEvent('DIGITALTRAVEL_CHECK_IN_SUCCESSFUL'),
          () => dispatch(widgetsActions.setFollowYourRideWidgetBeacon()),
          ...tell(state, request, leaveScan, isRevision),
        ]);
      },

    reportIntermediateBeaconScan: ({
      scanDurationInMs,
      ...scan
    }: Parameters<NonNullable<ScanVehiclesParams['reportIntermediateBeaconScan']>>[0]) =>
      reportScan(scanInput(scan, scanDurationInMs)).catch(() => undefined),
  };
};
