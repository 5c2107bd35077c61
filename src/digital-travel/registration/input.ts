import type { BeaconScanInput, BoardingEventInput, CoordinateInput } from '@/backend/graphqlOperations';
import type { NotFoundSelection, VehicleSelection } from '@/beacons/scanParams';
import type { DigitalTravelRequest } from '../DigitalTravelContext';

type Scan = Pick<VehicleSelection, 'allBeacons' | 'allBeaconInfo'>;
type Selection = NotFoundSelection & Partial<Pick<VehicleSelection, 'selectedBeaconInfo'>>;

/** All received beacons with their data. */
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

/** The vehicle's own data has priority, then the screen's. Only for the stop it is the other way round. */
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
    // Empty for a vehicle that is only known from the timetable.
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
