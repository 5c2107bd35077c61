import type { RidePassage } from '@/backend/graphqlOperations';
import { isSkipped } from '@/signs/departures';

/**
 * The index of the vehicle's next stop, which is highlighted; -1 if none is marked. The server marks it, and between two
 * of its answers `updateRideWithVehicleData` does.
 */
export const getHighlightedIndex = (passages: RidePassage[]) =>
  passages.findIndex(passage => passage.isHighlighted && !isSkipped(passage));
