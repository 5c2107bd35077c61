import { isPresent } from '@/utils/typeGuards';
import type { ChangeEvent } from '../changes/kinds';

/** "more" and "stops" both open the change's own screen, "lines" too; "ok" only closes. */
export type CallToAction = 'ok' | 'more' | 'stops' | 'lines';

/** A change is worth a screen of its own only when that tells more than the pop-up. */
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
