/** How the world's records are written on the wire. */
import type { Call, LineOnDay, LocalName, Moment, StopOnDay, World } from '../world';

const instant = (moment?: Moment) => (moment === undefined ? null : new Date(moment).toISOString());

/** A name of the region, in the app's three languages: English readers see what stands on the sign. */
export const translated = ({ nl, fr }: LocalName) => ({ nl, fr, en: nl });

const signName = ({ nl, fr }: LocalName) => (nl === fr ? nl : `${nl} - ${fr}`);

export const stopRecord = (world: World, { stop, ...day }: StopOnDay) => ({
  __typename: 'Stop',
  id: stop.id,
  redirectId: day.redirectId,
  date: day.date,
  name: signName(stop.name),
  address: `${signName(stop.street)}, ${signName(stop.town.name)}`,
  accessibility: stop.accessibility,
  coordinate: stop.coordinate,
  nextInPlanning: instant(day.nextInPlanning),
  lastInPlanning: instant(day.lastInPlanning),
  isKelboOnly: day.isKelboOnly,
  isFlexOnly: day.isFlexOnly,
  isTemporaryStop: day.isTemporary,
  isRemoved: day.isRemoved,
  isChanged: day.isChanged,
  isNew: day.isNew,
  isServed: day.isServed,
  lines: day.lines.map(line => lineRecord(world.lineOn(line))),
  destinations: [...new Set(day.lines.map(line => signName(line.destination)))],
  lineDestinations: [
    ...new Set(day.lines.filter(line => !line.isFlex).map(line => signName(line.destination))),
  ],
  flexDestinations: day.lines.filter(line => line.isFlex).map(line => translated(line.destination)),
});

export const lineRecord = ({ line, ...day }: LineOnDay) => ({
  __typename: 'Line',
  id: line.id,
  date: day.date,
  number: line.number,
  numberPublic: line.numberPublic,
  entityNumber: line.entityNumber,
  lineGroupId: line.groupId,
  nextInPlanning: instant(day.nextInPlanning),
  lastInPlanning: instant(day.lastInPlanning),
  destination: signName(line.destination),
  description: signName(line.description),
  directionCode: String(line.directionCode),
  lineIdInOtherDirection: line.otherDirectionId,
  colors: line.colors,
  travelType: line.travelType,
  lineType: line.lineType,
  isRemoved: day.isRemoved,
  isChanged: day.isChanged,
  isNew: day.isNew,
  isFlex: line.isFlex,
});

const times = ({ arrival, departure }: { arrival: Moment; departure: Moment }) => ({
  arrival: instant(arrival),
  departure: instant(departure),
});

/** What a call has in common wherever it is shown: at a stop, in a line's timetable, along a ride. */
export const passageTimes = (world: World, call: Call) => ({
  serverTime: instant(world.clock.now()),
  planned: times(call.planned),
  realtime: call.realtime && times(call.realtime),
  realtimeStatuses: call.statuses,
  occupancy: call.occupancy,
});

export const stopPassage = (world: World, call: Call) => ({
  ...passageTimes(world, call),
  line: lineRecord(world.lineOn(call.ride.line)),
  isLastStop: call.isLastStop,
  rideId: call.ride.id,
  vehicleNumber: call.ride.isTracked ? call.ride.vehicleNumber : null,
});
