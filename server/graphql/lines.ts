import type {
  AlternativeAndReplacementLines,
  AlternativeLinesInput,
  Line as LineRecord,
  QueryAlternativeAndReplacementLinesArgs,
  QueryAlternativeLinesArgs,
  QueryLineArgs,
} from '@/backend/graphqlOperations';
import { calendarDayOf, type Day, type Line, type World } from '../world';
import type { Context } from './context';
import { momentFrom } from './moments';

const MAX_ALTERNATIVES = 5;

/** Lines that also connect two stops of this line, those with the most common stops first. */
export const alternativesTo = (world: World, line: Line, day: Day): Line[] => {
  const shared = new Map<Line, string[]>();
  for (const stopId of line.stopIds) {
    const stop = world.stop(stopId);
    for (const other of stop ? world.stopOn(stop, day).lines : []) {
      if (other.groupId !== line.groupId && !other.isFlex) {
        shared.set(other, [...(shared.get(other) ?? []), stopId]);
      }
    }
  }
  return [...shared]
    .filter(
      ([{ stopIds }, stops]) =>
        stops.length > 1 && stopIds.indexOf(stops[0]!) < stopIds.lastIndexOf(stops.at(-1)!),
    )
    .sort(([, a], [, b]) => b.length - a.length)
    .slice(0, MAX_ALTERNATIVES)
    .map(([other]) => other);
};

const standInsFor = ({ lineId, timestamp }: AlternativeLinesInput, { world, records }: Context) => {
  const line = world.line(lineId);
  if (!line) return undefined;
  const day = calendarDayOf(momentFrom(timestamp, records.now));
  const write = (lines: Line[]): LineRecord[] => lines.map(one => records.line(one, day));
  const replacements = line.replacementIds.flatMap(id => world.line(id) ?? []);
  const alternatives = alternativesTo(world, line, day).filter(other => !replacements.includes(other));
  return { replacements: write(replacements), alternatives: write(alternatives) };
};

export const lineQueries = {
  line(_: unknown, { input }: QueryLineArgs, { world, records }: Context): LineRecord | undefined {
    const line = world.line(input.lineId);
    return line && records.line(line, calendarDayOf(momentFrom(input.timestamp, records.now)));
  },

  alternativeLines: (_: unknown, { input }: QueryAlternativeLinesArgs, context: Context) =>
    standInsFor(input, context)?.alternatives,

  alternativeAndReplacementLines: (
    _: unknown,
    { input }: QueryAlternativeAndReplacementLinesArgs,
    context: Context,
  ): AlternativeAndReplacementLines | undefined => standInsFor(input, context),
};
