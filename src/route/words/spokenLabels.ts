import type {
  BusStep,
  MetroStep,
  RouteStepType,
  SharedBicycleStep,
  SharedScooterStep,
  TrainStep,
  TramStep,
} from '@/backend/graphqlOperations';
import { t } from '@/utils/translate';
import { getDistanceText } from './stepTexts';
import {
  getAccessibleDuration,
  getAccessibleTime,
  getFormattedProvider,
  getFormattedTransportType,
  otherProvider,
  tidy,
} from './spokenWords';

export { getAccessibleDuration, getAccessibleTime, getAccessibleTimeWithOptionalDate } from './spokenWords';

type StopKind = 'stop' | 'station';

const timeOf = (timestamp?: string | null) => (timestamp ? getAccessibleTime(timestamp) : '');

/** The label of a step on foot or on one's own bicycle. */
export const getAccessibleWalkOrBike = (
  type: RouteStepType | null | undefined,
  distance: string,
  duration: string,
) =>
  `${t(type === 'WALKING' ? 'acc_route_detail_walk' : 'acc_route_detail_cycle')} ${distance} ${t('acc_route_detail_estimate_duration', { duration })}`;

export const getAccessibleBusTramMetroStep = ({
  operator,
  type,
  lineBox,
  lineDestination,
}: BusStep | TramStep | MetroStep) =>
  tidy(
    t('acc_route_detail_bus_metro_tram', {
      operator: otherProvider(operator),
      type: getFormattedTransportType(type) ?? '',
      lineId: lineBox?.line ?? '',
      lineDestination: lineDestination ?? '',
    }),
  );

/** The number of intermediate stops or stations. */
export const getIntermediateStops = (count: number, kind: StopKind) => {
  if (count === 0) return '';
  if (count === 1) {
    return t(
      kind === 'stop' ? 'acc_route_detail_intermediate_stop' : 'acc_route_detail_intermediate_station',
      {
        intermediateStopsCount: count,
      },
    );
  }
  return t('acc_route_detail_intermediate_stops', {
    intermediateStopsCount: count,
    translatedStopType: t(kind === 'stop' ? 'acc_route_detail_stops' : 'acc_route_detail_stations'),
  });
};

const stopWords = {
  stop: { one: 'acc_route_detail_stop', more: 'acc_route_detail_stops' },
  station: { one: 'acc_route_detail_station', more: 'acc_route_detail_stations' },
} as const;

export const getIntermediateStopsHint = (count: number, kind: StopKind, isExpanded: boolean) =>
  t(
    isExpanded ? 'acc_route_detail_intermediate_stop_hint_close' : 'acc_route_detail_intermediate_stop_hint',
    {
      translatedStopType: t(stopWords[kind][count === 1 ? 'one' : 'more']),
    },
  );

export const getAccessibleTrainStep = (step: TrainStep) =>
  tidy(
    `${t('acc_route_detail_train', {
      operator: getFormattedProvider(step.operator),
      trainType: step.lineBox?.line ?? '',
      lineDestination: step.lineDestination ?? '',
      departureTimestamp: timeOf(step.departureStation?.timestamp),
      departureStation: step.departureStation?.name ?? '',
      arrivalStation: step.arrivalStation?.name ?? '',
      arrivalTimestamp: timeOf(step.arrivalStation?.timestamp),
    })} ${getIntermediateStops(step.intermediateStations?.length ?? 0, 'station')}`,
  );

export const getAccessibleSharedTransport = (step: SharedBicycleStep | SharedScooterStep) =>
  t('acc_route_detail_bus_scooter', {
    operator: getFormattedProvider(step.operator),
    transportType: getFormattedTransportType(step.__typename) ?? '',
    departureName: step.departureName ?? t('bicycle_unknown_start_location'),
    departureTimestamp: timeOf(step.departureTimestamp),
    translatedTransportType: t(
      step.__typename === 'SharedScooterStep' ? 'acc_route_detail_scooter' : 'acc_route_detail_cycle',
    ),
    distance: getDistanceText(step.distance ?? 0),
    duration: getAccessibleDuration(step.minutes || 1),
    arrivalName: step.arrivalName ?? t('bicycle_unknown_end_location'),
    arrivalTimestamp: timeOf(step.arrivalTimestamp),
  });

const getAccessibleRealtimeLabel = (delay: number) => {
  if (delay === 0) return '';
  if (delay === -1) return t('acc_route_detail_departure_early_single_minute');
  if (delay === 1) return t('acc_route_detail_departure_late_single_minute');
  return delay < 0
    ? t('acc_route_detail_departure_early', { earlyMinutes: -delay })
    : t('acc_route_detail_departure_late', { lateMinutes: delay });
};

/** The label of a departure or arrival stop. */
export const getAccessibleStopLabelWithTime = (
  step: BusStep | TramStep | MetroStep | TrainStep,
  which: 'departure' | 'arrival',
) => {
  const transportType = getFormattedTransportType(step.__typename) ?? '';
  const isDeparture = which === 'departure';
  const label = (kind: StopKind, name?: string | null, timestamp?: string | null) =>
    t('acc_route_detail_departure_arrival_stop_label', {
      transportType,
      translatedStopType: t(stopWords[kind].one),
      name: name ?? '',
      time: timeOf(timestamp),
    });

  if (step.__typename === 'MetroStep' || step.__typename === 'TrainStep') {
    const station = isDeparture ? step.departureStation : step.arrivalStation;
    return label('station', station?.name, station?.timestamp);
  }
  const { departureStop, arrivalStop } = step as BusStep | TramStep;
  const stop = isDeparture ? departureStop : arrivalStop;
  const delay = getAccessibleRealtimeLabel(stop?.delayInMins ?? 0);
  return [
    label('stop', stop?.name, stop?.timestamp),
    delay && `${t('acc_route_detail_departure_arrival_stop_article', { transportType })} ${delay}`,
    stop?.isServed === false && t('acc_route_detail_intermediate_stop_not_served'),
  ]
    .filter(Boolean)
    .join(' ');
};
