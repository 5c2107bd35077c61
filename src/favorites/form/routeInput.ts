import type { RouteInput, Transport } from '@/backend/graphqlOperations';
import type { RouteplannerLocationItemData } from '@/route/types';
import { t } from '@/utils/translate';
import { HERE } from '@/signs/places';

type Place = RouteplannerLocationItemData;

export const isSameEnd = (a: Place, b: Place) =>
  (a.isCurrentLocation && b.isCurrentLocation) ||
  (a.location?.latitude === b.location?.latitude && a.location?.longitude === b.location?.longitude);

/** Only the current location may have no position. */
export const hasPlace = (end?: Place): end is Place =>
  Boolean(end && (end.isCurrentLocation || end.location));

const endInput = ({ isCurrentLocation, title, location, type }: Place) => ({
  name: isCurrentLocation ? t('current_location') : title,
  coordinate: isCurrentLocation || !location ? HERE : { lt: location.latitude, ln: location.longitude },
  type,
});

/** The input of the mutation that saves a route. */
export const routeInput = (
  id: string,
  departure: Place,
  arrival: Place,
  transports: Transport[],
): RouteInput => ({ id, departure: endInput(departure), arrival: endInput(arrival), transports });
