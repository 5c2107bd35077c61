import type {
  RouteDetour,
  RouteLineBox,
  RouteResultStep,
  RouteStation,
  RouteStop,
  TransportOperator,
} from '@/backend/graphqlOperations';
import {
  encodePolyline,
  type Call,
  type HiredLeg,
  type Leg,
  type Line,
  type RideLeg,
  type World,
} from '../../world';
import { isServed, type Records } from '../records';
import { joined, shortDate } from '../texts';
import { minutesBetween } from '../../world/time';

interface Surroundings {
  before?: Leg;
  after?: Leg;
  world: World;
  records: Records;
}

/** The operators of shared vehicles. */
const hired: Record<
  HiredLeg['kind'],
  {
    typename: 'SharedBicycleStep' | 'SharedScooterStep';
    operator: TransportOperator;
    name: string;
    colour: string;
  }
> = {
  'hired-bicycle': { typename: 'SharedBicycleStep', operator: 'VINK_BIKE', name: 'Vink', colour: '#0B7A4B' },
  'hired-scooter': { typename: 'SharedScooterStep', operator: 'MUS_SCOOTER', name: 'Mus', colour: '#C2410C' },
};

export const writeLeg = (leg: Leg, around: Surroundings): RouteResultStep[] => {
  if (leg.kind === 'ride') return writeRide(leg, around);
  const { metres: distance, start, end, path } = leg;
  const stretch = { distance, minutes: minutesBetween(start, end), polyline: encodePolyline(path) };
  if (leg.kind === 'walk') return [{ __typename: 'WalkingStep', type: 'WALKING', ...stretch }];
  if (leg.kind === 'cycle') return [{ __typename: 'OwnBicycleStep', type: 'OWN_BICYCLE', ...stretch }];
  const { typename, operator, name, colour } = hired[leg.kind];
  const { nameOf } = around.records;
  return [
    {
      __typename: typename,
      type: leg.kind === 'hired-bicycle' ? 'SHARED_BICYCLE' : 'SHARED_SCOOTER',
      ...stretch,
      ...coloursFrom(colour),
      operator,
      operatorName: name,
      departureName: leg.pickUp && nameOf(leg.pickUp),
      arrivalName: leg.dropOff && nameOf(leg.dropOff),
      departureTimestamp: new Date(start).toISOString(),
      arrivalTimestamp: new Date(end).toISOString(),
    },
  ];
};

const writeRide = (leg: RideLeg, around: Surroundings): RouteResultStep[] => {
  const { world, records } = around;
  const { ride, from, to, path } = leg;
  const { line } = ride;
  const calls = world.callsOf(ride, records.now).slice(from, to + 1);
  const common = {
    polyline: encodePolyline(path),
    lineDestination: records.rideLine(ride).destination,
    lineBox: boxOf(line),
    ...coloursFrom(line.colors.backgroundBorderColor),
    operator: line.operator,
  };
  if (line.travelType === 'train' || line.travelType === 'metro') {
    const stations = calls.map((call, i) => writeStation(call, records, i === calls.length - 1));
    const isTrain = line.travelType === 'train';
    return [
      ...entrance(leg, calls[0]!, around, 'before'),
      {
        ...(isTrain
          ? { __typename: 'TrainStep', type: 'TRAIN' }
          : { __typename: 'MetroStep', type: 'METRO' }),
        ...common,
        departureStation: stations[0]!,
        intermediateStations: stations.slice(1, -1),
        arrivalStation: stations.at(-1)!,
      },
      ...entrance(leg, calls.at(-1)!, around, 'after'),
    ];
  }
  const stops = calls.map((call, i) => writeStop(call, records, i === calls.length - 1));
  const isTram = line.travelType === 'tram';
  return [
    {
      ...(isTram ? { __typename: 'TramStep', type: 'TRAM' } : { __typename: 'BusStep', type: 'BUS' }),
      ...common,
      nrOfStopsNotServed: stops.filter(stop => !stop.isServed).length,
      departureStop: stops[0]!,
      intermediateStops: stops.slice(1, -1),
      arrivalStop: stops.at(-1)!,
      detours: detoursOf(leg, around),
    },
  ];
};

/** The entrance or exit of a station; without a name if there is no street nearby. */
const entrance = (
  { start, end }: RideLeg,
  { stop }: Call,
  { records, ...legs }: Surroundings,
  side: 'before' | 'after',
): RouteResultStep[] => {
  const neighbour = legs[side];
  if (!neighbour || neighbour.kind === 'ride') return [];
  const { nl, fr } = stop.street;
  return [
    {
      __typename: 'AccessPointStep',
      type: 'ACCESS_POINT',
      arrivalName: nl
        ? records.nameOf({ nl: `Toegang ${nl}`, fr: `Accès ${fr}`, en: `Entrance ${nl}` })
        : undefined,
      arrivalTimestamp: new Date(side === 'before' ? Math.min(neighbour.end, start) : end).toISOString(),
    },
  ];
};

const timesOf = ({ planned, realtime }: Call, isLast: boolean) => {
  const time = isLast ? 'arrival' : 'departure';
  return {
    timestamp: new Date(planned[time]).toISOString(),
    delayInMins: realtime ? minutesBetween(planned[time], realtime[time]) : 0,
    isRealtime: realtime !== undefined,
  };
};

const writeStop = (call: Call, records: Records, isLast: boolean): RouteStop => {
  const { stop } = records.calledStop(call);
  return {
    name: stop.name,
    stopId: stop.id,
    isServed: isServed(call),
    badges: stop.badges,
    accessibility: call.stop.accessibility,
    coordinate: stop.coordinate,
    ...timesOf(call, isLast),
  };
};

const writeStation = (call: Call, records: Records, isLast: boolean): RouteStation => ({
  name: records.nameOf(call.stop.name),
  coordinate: call.stop.coordinate,
  ...timesOf(call, isLast),
});

const detoursOf = ({ ride }: RideLeg, { world, records }: Surroundings): RouteDetour[] => {
  const { detour } = ride;
  if (!detour) return [];
  return [
    {
      title: records.nameOf(detour.title),
      description: records.nameOf(
        joined({ nl: 'Tot ', fr: "Jusqu'au ", en: 'Until ' }, shortDate(detour.to)),
      ),
      affectedStops: detour.stopIds.map(id => records.stop(world.stop(id)!)),
      affectedLines: detour.lineIds.map(id => records.line(world.line(id)!)),
    },
  ];
};

const boxOf = ({ numberPublic, colors }: Line): RouteLineBox => ({
  line: numberPublic,
  backgroundColor: colors.backgroundColor,
  borderColor: colors.backgroundBorderColor,
  textColor: colors.foregroundColor,
});

/** The line's colour for the timeline, and two lighter ones for backgrounds. */
const coloursFrom = (colour: string) => ({
  timelineColor: colour,
  timelineLabelBackgroundColor: lighten(colour, 0.82),
  routeStepBackgroundColor: lighten(colour, 0.82),
});

const lighten = (colour: string, part: number): string =>
  `#${[1, 3, 5]
    .map(place => Number.parseInt(colour.slice(place, place + 2), 16))
    .map(value =>
      Math.round(value + (255 - value) * part)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
