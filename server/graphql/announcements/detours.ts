import type {
  Detour as DetourRecord,
  DetourPeriod,
  DetourV2,
  Line as LineRecord,
  QueryDetourArgs,
  QueryLinesForStopAndDetourArgs,
  QueryStopAlternativesArgs,
  Stop as StopRecord,
} from '@/backend/graphqlOperations';
import { addDays, calendarDayOf, startOfServiceDay, type Detour, type Moment } from '../../world';
import type { InLanguages } from '../../pages/page';
import type { Context } from '../context';
import { momentFrom } from '../moments';
import { joined, longDate, shortDate, translated } from '../texts';

/** Shorter detours are listed day by day. */
const FEW_DAYS = 3;
/** In metres, to another stop. */
const WALK = 750;

const asOf: InLanguages = { nl: '', fr: 'du ', en: '' };
const to: InLanguages = { nl: ' tot en met ', fr: ' au ', en: ' to ' };

/** From the start of one service day to the end of another. */
const periodOf = (from: Moment, end: Moment): DetourPeriod => {
  const last = startOfServiceDay(addDays(calendarDayOf(end), -1));
  const isOneDay = last <= from;
  return {
    from: new Date(from).toISOString(),
    to: new Date(end).toISOString(),
    label: isOneDay ? shortDate(from) : joined(shortDate(from), ' – ', shortDate(last)),
    accessibilityLabel: isOneDay ? longDate(from) : joined(asOf, longDate(from), to, longDate(last)),
  };
};

const daysOf = ({ from, to: end }: Detour): Moment[] => {
  const days: Moment[] = [];
  for (let day = from; day < end; day = startOfServiceDay(addDays(calendarDayOf(day), 1))) days.push(day);
  return days;
};

const detourRecord = (detour: Detour, at: Moment, { world, records }: Context): DetourV2 => {
  const days = daysOf(detour);
  const isRecurring = days.length > 1 && days.length <= FEW_DAYS;
  const periods = isRecurring
    ? days.map((day, i) => periodOf(day, days[i + 1] ?? detour.to))
    : [periodOf(detour.from, detour.to)];
  const hasBegun = ({ from }: DetourPeriod) => Date.parse(from!) <= at;
  const isPast = (period: DetourPeriod) => Date.parse(period.to!) <= at;
  const stopIds = [...detour.stopIds, ...detour.replacementStopIds];
  return {
    __typename: 'DetourV2',
    id: detour.id,
    detourType: isRecurring ? 'RECURRING' : 'CONTINUOUS',
    title: translated(detour.title),
    activeDates: periods.filter(period => hasBegun(period) && !isPast(period)),
    futureDates: periods.filter(period => !hasBegun(period)),
    affectedStops: stopIds.flatMap(id => world.stop(id) ?? []).map(stop => records.stop(stop)),
    affectedLines: detour.lineIds.flatMap(id => world.line(id) ?? []).map(line => records.line(line)),
    sections: detour.lineIds.map(lineId => ({
      lineId,
      canceledStopIds: detour.stopIds,
      replacementAndTemporaryStopIds: detour.replacementStopIds,
    })),
  };
};

/** The entity whose detours have a single description, in the older format. */
const OLD_FASHIONED = 5;

const describedAsAWhole = (detour: Detour, { world, records }: Context): DetourRecord => {
  const { label, accessibilityLabel } = periodOf(detour.from, detour.to);
  const stopsOf = (ids: string[]) => ids.flatMap(id => world.stop(id) ?? []).map(stop => records.stop(stop));
  const [from] = detour.stopIds.flatMap(id => world.stop(id) ?? []);
  const name = translated(from!.name);
  return {
    __typename: 'Detour',
    id: detour.id,
    detourTitle: translated(detour.title),
    detourDescription: {
      nl: `Bussen rijden om en stoppen **niet** aan ${name.nl}.\n\n- Stap op aan een vervanghalte.\n- Reken op 5 minuten extra.`,
      fr: `Les bus sont déviés et ne s'arrêtent **pas** à ${name.fr}.\n\n- Montez à un arrêt de remplacement.\n- Comptez 5 minutes de plus.`,
      en: `Buses make a detour and **don't** call at ${name.en}.\n\n- Get on at a replacement stop.\n- Allow 5 minutes more.`,
    },
    dateBadge: label,
    dateBadgeAccessible: accessibilityLabel,
    from: new Date(detour.from).toISOString(),
    to: new Date(detour.to).toISOString(),
    affectedLines: detour.lineIds.flatMap(id => world.line(id) ?? []).map(line => records.line(line)),
    canceledStops: stopsOf(detour.stopIds),
    replacementStops: stopsOf(detour.replacementStopIds),
    temporaryStops: [],
  };
};

/** In the format of the entity that has planned it. */
export const announcedDetour = (detour: Detour, at: Moment, context: Context): DetourRecord | DetourV2 => {
  const entities = detour.lineIds.map(id => context.world.line(id)?.entityNumber);
  return entities.every(entity => entity === OLD_FASHIONED)
    ? describedAsAWhole(detour, context)
    : detourRecord(detour, at, context);
};

export const detourQueries = {
  /** A link contains the id of the event or of its group. */
  detour(_: unknown, { input }: QueryDetourArgs, context: Context): DetourV2 | undefined {
    const { networkEventId, combinedDetourId, timestamp } = input;
    const detour = context.world.detours().find(({ id }) => id === networkEventId || id === combinedDetourId);
    return detour && detourRecord(detour, momentFrom(timestamp, context.records.now), context);
  },

  linesForStopAndDetour(
    _: unknown,
    { input }: QueryLinesForStopAndDetourArgs,
    { world, records }: Context,
  ): { lines: LineRecord[] } {
    const detours = world
      .detours()
      .filter(
        ({ id, stopIds }) => stopIds.includes(input.stopId) && (!input.detourId || input.detourId === id),
      );
    const lineIds = new Set(detours.flatMap(detour => detour.lineIds));
    const lines = [...lineIds].flatMap(id => world.line(id) ?? []);
    return {
      lines: lines.filter(line => line.stopIds.includes(input.stopId)).map(line => records.line(line)),
    };
  },

  /** The replacement stop first, then the line's other stops within walking distance. */
  stopAlternatives(
    _: unknown,
    { input }: QueryStopAlternativesArgs,
    { world, records }: Context,
  ): { stops: StopRecord[] } | undefined {
    const stop = world.stop(input.stopId);
    const line = world.line(input.lineId);
    if (!stop || !line) return undefined;
    const at = momentFrom(input.timestamp, records.now);
    const detours = world
      .detours()
      .filter(({ lineIds, from, to: end }) => lineIds.includes(line.id) && from <= at && at < end);
    const closed = new Set([stop.id, ...detours.flatMap(({ stopIds }) => stopIds)]);
    const standIns = new Set(detours.flatMap(detour => detour.replacementStopIds));
    const near = world
      .nearestStops(stop.coordinate, WALK)
      .filter(({ stop: { id } }) => !closed.has(id) && (standIns.has(id) || line.stopIds.includes(id)))
      .sort((a, b) => Number(standIns.has(b.stop.id)) - Number(standIns.has(a.stop.id)));
    const day = calendarDayOf(at);
    return { stops: near.map(({ stop: one, distance }) => ({ ...records.stop(one, day), distance })) };
  },
};
