import type { Line } from '@/backend/graphqlOperations';

export interface SplitLines {
  /** Shown with a badge, in this order. */
  linesSummary: Line[];
  /** Counted in the "+N" badge. */
  linesExpanded: Line[];
  /** All flexible lines, which share one badge. */
  flexLines: Line[];
}

interface Options {
  favoriteIds: ReadonlySet<string>;
  sortByNumber: boolean;
  limit?: number;
}

/**
 * Both directions of a line share a badge. Zones of the flexible transport have the same public number but are
 * different lines.
 */
const keyOf = ({ numberPublic, number }: Line) => (numberPublic === 'Flex' ? `Flex ${number}` : numberPublic);

const uniqueLines = (lines: Line[]) => {
  const firsts = new Map<unknown, Line>();
  for (const line of lines) if (!firsts.has(keyOf(line))) firsts.set(keyOf(line), line);
  return [...firsts.values()];
};

const leadingNumber = ({ numberPublic }: Line) => {
  const number = parseInt(numberPublic ?? '', 10);
  return Number.isNaN(number) ? Infinity : number;
};

const byNumber = (a: Line, b: Line) => {
  const [first, second] = [leadingNumber(a), leadingNumber(b)];
  return first === second ? 0 : first - second;
};

export const splitAndSortLines = (
  lines: Line[],
  { favoriteIds, sortByNumber, limit = 5 }: Options,
): SplitLines => {
  const isFavorite = ({ lineGroupId }: Line) => !!lineGroupId && favoriteIds.has(lineGroupId);
  const unique = uniqueLines(lines);
  const flexLines = unique.filter(line => line.isFlex);
  const flex = flexLines.find(isFavorite) ?? flexLines[0];
  const flexBox = flex ? [flex] : [];

  const numbered = unique.filter(line => !line.isFlex);
  const favorites = numbered.filter(isFavorite);
  const others = numbered.filter(line => !isFavorite(line));
  if (sortByNumber) [favorites, others].forEach(group => group.sort(byNumber));

  const fits = numbered.length + flexBox.length <= limit;
  const room = fits ? numbered.length : Math.max(0, limit - 1 - flexBox.length);
  const shownFavorites = favorites.slice(0, room);
  const shownOthers = others.slice(0, room - shownFavorites.length);

  return {
    linesSummary:
      flex && isFavorite(flex)
        ? [...shownFavorites, flex, ...shownOthers]
        : [...shownFavorites, ...shownOthers, ...flexBox],
    linesExpanded: [...favorites.slice(shownFavorites.length), ...others.slice(shownOthers.length)],
    flexLines,
  };
};
