import type { BeaconScanInput, BoardingEventInput, CoordinateInput } from '@/backend/graphqlOperations';
import type { NotFoundSelection, VehicleSelection } from '@/beacons/scanParams';
import type { DigitalTravelRequest } from '../DigitalTravelContext';

type Scan = Pick<VehicleSelection, 'allBeacons' | 'allBeaconInfo'>;
type Selection = NotFoundSelection & Partial<Pick<VehicleSelection, 'selectedBeaconInfo'>>;

/** Everything that the phone has heard, with what came to be known of it. */
export const scanInput = (
  { allBeacons, allBeaconInfo }: Scan,
  scanDurationInMs: number,
): BeaconScanInput => ({
  beacons: allBeacons.map(({ __typename, ...beacon }) => {
    const { status, beaconInfo } = allBeaconInfo.get(beacon.vehicleNumber) ?? {};
    return { ...beacon, vehicleDataState: status, dataSource: beaconInfo?.dataSource };
  }),
  scanDurationInMs,
  timestamp: new Date().toISOString(),
});

interface Facts {
  cardNumber: string;
  coordinate?: CoordinateInput;
}

/** The vehicle tells best what it is; where it is silent, the screen that asked knows. Only the stop is the other way. */
export const boardingInput = (
  { boardingType, boardingScreen, fallbackContext, overrideContext }: DigitalTravelRequest,
  selection: Selection,
  { cardNumber, coordinate }: Facts,
): BoardingEventInput => {
  const info = selection.selectedBeaconInfo;
  return {
    cardNumber,
    boardingType: selection.boardingType ?? boardingType,
    boardingScreen,
    boardingDurationInMs: selection.selectionDuration,
    // A vehicle that is only known from the timetable has an empty number.
    vehicleNumber: info?.vehicleNumber || fallbackContext?.vehicleNumber || undefined,
    tripId: info?.tripId || fallbackContext?.tripId || undefined,
    stopId: overrideContext ? overrideContext.stopId : info?.stopId,
    block: info?.block,
    zone: info?.zone,
    dataSource: info?.dataSource,
    coordinate,
    beaconScan: scanInput(selection, selection.selectionDuration),
  };
};
