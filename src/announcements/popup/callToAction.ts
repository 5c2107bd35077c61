import { isPresent } from '@/utils/typeGuards';
import type { ChangeEvent } from '../changes/kinds';

/** "more", "stops" and "lines" open the change's screen; "ok" only closes the pop-up. */
export type CallToAction = 'ok' | 'more' | 'stops' | 'lines';

/** The button of a change. Only "ok" if its screen has no further information. */
export const callToAction = (event: ChangeEvent): CallToAction => {
  switch (event.__typename) {
    case 'ChangeLineEvent':
      return isPresent(event.routeLabel) ? 'more' : 'ok';
    case 'ChangeStopEvent':
      return isPresent(event.locationLabel) || isPresent(event.changedLinesLabel) ? 'more' : 'ok';
    case 'RemoveStopEvent':
      return isPresent(event.nearbyStopsButton) ? 'stops' : 'ok';
    case 'RemoveLineEvent':
      return isPresent(event.alternativeLinesButton) ? 'lines' : 'ok';
    default:
      return 'ok';
  }
};
