import type { Line as LineRecord, Stop as StopRecord, StopPassage } from '@/backend/graphqlOperations';
import type { Language } from '../pages/page';
import { calendarDayOf, instant, instantOrNone, timeOfDay } from '../world';
import type { Call, CallTimes, Day, Line, LocalName, Ride, Stop, World } from '../world';
import { firstValid, lineBadges, stopBadges } from './badges';
import { translated } from './texts';

/** Converts the world's data to GraphQL records, for one language and one moment. */
export type Records = ReturnType<typeof createRecords>;

const times = ({ arrival, departure }: CallTimes) => {
  const written = instant(departure);
  return { arrival: arrival === departure ? written : instant(arrival), departure: written };
};

export const createRecords = (world: World, language: Language) => {
  const now = world.clock.now();
  const today = calendarDayOf(now);
  const serverTime = instant(now);
  /** Cached, since departures contain the same lines repeatedly. */
  const lines = new Map<string, LineRecord>();

  const nameOf = (name: LocalName) => name[language] ?? name.nl;
  /** Future rides have the stops of their day; past ones the current stops. */
  const dayOf = ({ day }: Ride) => (day > today ? day : today);
  const skippingDetour = (stop: Stop, day: Day) => {
    const noon = Date.parse(`${day}T11:00:00Z`);
    return world
      .detours()
      .find(({ stopIds, from, to }) => stopIds.includes(stop.id) && from <= noon && noon < to);
  };

  const writeLine = (line: Line, day: Day): LineRecord => {
    const state = world.lineOn(line, day);
    return {
      __typename: 'Line',
      id: line.id,
      date: state.date,
      number: line.number,
      numberPublic: line.numberPublic,
      entityNumber: line.entityNumber,
      lineGroupId: line.groupId,
      nextInPlanning: instantOrNone(state.nextInPlanning),
      lastInPlanning: instantOrNone(state.lastInPlanning),
      destination: nameOf(line.destination),
      description: nameOf(line.description),
      directionCode: String(line.directionCode),
      lineIdInOtherDirection: line.otherDirectionId,
      colors: line.colors,
      travelType: line.travelType,
      lineType: line.lineType,
      isRemoved: state.isRemoved,
      isChanged: state.isChanged,
      isNew: state.isNew,
      isFlex: line.isFlex,
      badges: lineBadges(state),
    };
  };

  const records = {
    now,
    nameOf,

    line(line: Line, day: Day = today): LineRecord {
      const key = line.id + day;
      let record = lines.get(key);
      if (!record) lines.set(key, (record = writeLine(line, day)));
      return record;
    },

    stop(stop: Stop, day: Day = today): StopRecord {
      const state = world.stopOn(stop, day);
      const regular = state.lines.filter(({ isFlex }) => !isFlex);
      const flexible = state.lines.filter(({ isFlex }) => isFlex);
      const leavesFromHere = ({ stopIds, isLoop }: Line) => isLoop || stopIds.at(-1) !== stop.id;
      const destinationsOf = (list: Line[]) => [
        ...new Set(list.filter(leavesFromHere).map(line => nameOf(line.destination))),
      ];
      return {
        __typename: 'Stop',
        id: stop.id,
        redirectId: state.redirectId,
        date: state.date,
        name: nameOf(stop.name),
        address: [nameOf(stop.street), `${stop.town.postalCode} ${nameOf(stop.town.name)}`]
          .filter(Boolean)
          .join(', '),
        nextInPlanning: instantOrNone(state.nextInPlanning),
        lastInPlanning: instantOrNone(state.lastInPlanning),
        accessibility: stop.accessibility,
        coordinate: stop.coordinate,
        destinations: destinationsOf(state.lines),
        isKelboOnly: state.isKelboOnly,
        isFlexOnly: state.isFlexOnly,
        isTemporaryStop: state.isTemporary,
        isRemoved: state.isRemoved,
        isChanged: state.isChanged,
        isNew: state.isNew,
        isServed: state.isServed,
        lines: state.lines.map(line => records.line(line, day)),
        badges: stopBadges(state, now, state.isServed ? undefined : skippingDetour(stop, day)),
        lineDestinations: destinationsOf(regular),
        flexDestinations: flexible.map(({ destination }) => translated(destination)),
      };
    },

    /** A stop of a ride, with a single badge. */
    calledStop({ stop, ride }: Call) {
      const record = records.stop(stop, dayOf(ride));
      return { stop: record, badge: firstValid(record.badges ?? [], now) };
    },

    rideLine: (ride: Ride): LineRecord => records.line(ride.line, dayOf(ride)),

    /** The common fields of a call, for stops, timetables and rides. */
    call: ({ planned, realtime, statuses, occupancy }: Call) => ({
      serverTime,
      planned: times(planned),
      realtime: realtime && times(realtime),
      realtimeStatuses: statuses,
      occupancy,
    }),

    /** Adds fields to the existing record, since copying seven hundred records would be slow. */
    stopPassage: (call: Call): StopPassage =>
      Object.assign(records.call(call), {
        line: records.rideLine(call.ride),
        isLastStop: call.isLastStop,
        rideId: call.ride.id,
        vehicleNumber: call.ride.isTracked ? call.ride.vehicleNumber : undefined,
      }),
  };
  return records;
};

/** The planned time; the app adds the deviation. */
export const departureText = ({ planned }: Call) => timeOfDay(planned.departure);

export const isServed = ({ statuses }: Call) =>
  !statuses.includes('CANCELLED') && !statuses.includes('NOT_SERVED');
