import type { RouteResult, RouteResultStep } from '@/backend/graphqlOperations';
import { t } from '@/utils/translate';
import { countTransfers } from './extraInfo';
import {
  getAccessibleDuration,
  getAccessibleTime,
  getAccessibleTimeWithOptionalDate,
  getFormattedProvider,
  otherProvider,
  tidy,
} from '../words/spokenWords';

const vehicleOf = (step: RouteResultStep) => {
  switch (step.__typename) {
    case 'TramStep':
      return tidy(`${otherProvider(step.operator)} ${t('tram')} ${step.lineBox?.line ?? ''}`);
    case 'MetroStep':
      return tidy(`${otherProvider(step.operator)} ${t('metro')} ${step.lineBox?.line ?? ''}`);
    case 'BusStep':
      return tidy(`${otherProvider(step.operator)} ${t('bus')} ${step.lineBox?.line ?? ''}`);
    case 'TrainStep':
      return step.operator === 'ZERL'
        ? tidy(`${getFormattedProvider(step.operator)} ${step.lineBox?.line ?? ''} ${t('train')}`)
        : t('train');
    default:
      return undefined;
  }
};

const join = (phrases: string[]) => `${phrases.slice(0, -1).join(', ')} ${t('and')} ${phrases.at(-1)}`;

const sayVehicles = (steps: RouteResultStep[]) => {
  const phrases = steps.map(vehicleOf).filter(phrase => phrase !== undefined);
  if (!phrases.length) return t('acc_route_summary_no_vehicles');
  return phrases.length === 1
    ? t('acc_route_summary_single_vehicle', { vehicle: phrases[0]! })
    : t('acc_route_summary_multiple_vehicles', { vehicles: join(phrases) });
};

const sayTransfers = (transfers: number) => {
  if (transfers < 1) return t('acc_route_summary_no_transfers');
  return transfers === 1
    ? t('acc_route_summary_transfers_single')
    : t('acc_route_summary_transfers', { nrOfTransfers: transfers });
};

const sayWalkingAndCycling = (walking: number, cycling: number) => {
  if (walking < 1 && cycling < 1) return '';
  if (walking < 1) return t('acc_route_summary_only_bike');
  return cycling < 1
    ? t('acc_route_summary_only_walk', { walkingMinutes: getAccessibleDuration(walking) })
    : t('acc_route_summary_walk_and_bike_total', {
        totalWalkBikeMinutes: getAccessibleDuration(walking + cycling),
      });
};

const sayTimes = ({ departureTimestamp, arrivalTimestamp }: RouteResult) =>
  departureTimestamp && arrivalTimestamp
    ? t('acc_route_summary_arrival_and_departure', {
        departure: getAccessibleTimeWithOptionalDate(departureTimestamp),
        arrival: getAccessibleTime(arrivalTimestamp),
      })
    : '';

export const getRouteSummaryAccessibilityLabel = (route: RouteResult) => {
  const steps = route.steps ?? [];
  const duration = getAccessibleDuration(route.totalMinutes ?? 0);
  const sentences = [
    sayTimes(route),
    `${t('acc_route_summary_duration', { duration })} ${sayTransfers(countTransfers(steps))}`,
    sayWalkingAndCycling(route.walkingMinutes ?? 0, route.bikingMinutes ?? 0),
    sayVehicles(steps),
    route.routeIsPossible ? '' : t('acc_route_summary_disruption'),
  ];
  // The second full stop makes screen readers pause before the next element.
  return `${sentences.filter(Boolean).join(' ')}.`;
};
