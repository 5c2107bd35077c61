import { UNKNOWN_LINE_OBJECT } from '@/signs/sampleLines';
import { lineScreenState } from './lineScreenState';

const date = new Date('2027-01-04T08:00:00+01:00');
const [before, after] = ['2027-01-03T00:00:00+01:00', '2027-01-05T00:00:00+01:00'];
const line = UNKNOWN_LINE_OBJECT;
const empty = { hasRides: false };
const loaded = { date, line, grid: { hasRides: true }, isFlex: false, isWaiting: false, hasFailed: false };

test.each([
  ['timetable', {}],
  ['removed', { line: { ...line, isRemoved: true }, hasFailed: true }],
  ['flex', { isFlex: true, hasFailed: true }],
  ['failed', { hasFailed: true }],
  ['loading', { isWaiting: true }],
  ['startsLater', { grid: empty, line: { ...line, nextInPlanning: after, lastInPlanning: before } }],
  ['notPlannedYet', { grid: empty, line: { ...line, nextInPlanning: before, lastInPlanning: before } }],
  ['noService', { grid: empty, line: { ...line, nextInPlanning: before, lastInPlanning: after } }],
  ['noService', { grid: empty }],
])('shows %s', (content, day) => {
  expect(lineScreenState({ ...loaded, ...day })).toBe(content);
});
