import type { Line, LineTimetableGrid } from '@/backend/graphqlOperations';

interface Day {
  date: Date;
  line?: Line | null;
  grid?: LineTimetableGrid | null;
  isFlex: boolean;
  isWaiting: boolean;
  hasFailed: boolean;
}

const timeOf = (date?: string | null) => Date.parse(date ?? '');

/** What to show below the header. */
export const lineScreenState = ({ date, line, grid, isFlex, isWaiting, hasFailed }: Day) => {
  if (line?.isRemoved) return 'removed';
  if (isFlex) return 'flex';
  if (hasFailed) return 'failed';
  if (isWaiting || !grid) return 'loading';
  if (grid.hasRides) return 'timetable';
  if (date.getTime() < timeOf(line?.nextInPlanning)) return 'startsLater';
  if (date.getTime() > timeOf(line?.lastInPlanning)) return 'notPlannedYet';
  return 'noService';
};
