import type { StopPassage } from '@/backend/graphqlOperations';
import { getConfig, getDigitalTravelDepartureFilterThresholdInSeconds } from '@/config/remoteConfig';
import { isDeparted, isSkipped, timeOf } from '@/signs/departures';

const LOOKED_AT = 10;

/** The departures that can be boarded now. Only the first ones of the board are considered. */
export const filterStopDeparturesForDigitalTravel = <Departures extends StopPassage[] | null | undefined>(
  departures: Departures,
  now = Date.now(),
) => {
  const latest = now + getDigitalTravelDepartureFilterThresholdInSeconds(getConfig()) * 1000;
  return departures?.slice(0, LOOKED_AT).filter(passage => {
    const time = Date.parse(timeOf('departure', passage.realtime, passage.planned) ?? '');
    return !isDeparted(passage) && !isSkipped(passage) && !passage.isLastStop && time < latest;
  });
};
