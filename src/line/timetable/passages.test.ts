import type { LinePassage, LineTimetableRow, RealtimeStatus } from '@/backend/graphqlOperations';
import { deviationOf, getRowLabel, stateOf } from './passages';

const at = (time: string) => ({ arrival: null, departure: `2027-01-04T${time}+01:00` });

const passage = (statuses: RealtimeStatus[], expected?: string): LinePassage => ({
  __typename: 'LinePassage',
  rideId: 'ride',
  departureText: '08:15',
  planned: at('08:15:00'),
  realtime: expected ? at(expected) : undefined,
  realtimeStatuses: statuses,
});

test.each<[RealtimeStatus[], string | undefined, boolean, string, string]>([
  [['REALTIME', 'EARLY'], '08:12:30', false, 'early', '-3'],
  [['REALTIME', 'EARLY'], '08:12:36', false, 'early', '-2'],
  [['REALTIME', 'EARLY'], '08:12:30', true, 'gone', ''],
  [['REALTIME', 'LATE'], '08:27:00', false, 'late', '+12'],
  [['REALTIME', 'LATE'], '08:15:20', false, 'onTime', '+0'],
  [['REALTIME'], '08:15:00', false, 'onTime', '+0'],
  [['NOREALTIME'], undefined, false, 'planned', ''],
  [['REALTIME', 'LATE', 'CANCELLED'], '08:27:00', true, 'cancelled', ''],
  [['NOT_SERVED'], undefined, true, 'notServed', ''],
])('%j, expected at %s, gone: %s: %s %s', (statuses, expected, isGone, state, deviation) => {
  const cell = passage(statuses, expected);
  expect(stateOf(cell, isGone)).toBe(state);
  expect(deviationOf(cell, stateOf(cell, isGone))).toBe(deviation);
});

const row = (
  columns: LineTimetableRow['columns'],
  isServed = true,
  gone: number[] = [],
): LineTimetableRow => ({
  stopId: '303011',
  stopName: 'Market',
  isServed,
  greyedOutPassageIndices: gone,
  columns,
});
const nothingPasses = { __typename: 'LineTimetableNoPassage' } as const;
const planned = passage(['NOREALTIME']);

test.each<[string, LineTimetableRow, string]>([
  [
    'late ones are read with both times, gone ones not at all',
    row([passage([]), nothingPasses, passage(['REALTIME', 'LATE'], '08:17:00'), planned], true, [0]),
    'The bus leaves here at 08 hour 17 instead of 08 hour 15, 08 hour 15',
  ],
  ['nothing passes', row([nothingPasses]), 'No buses leave stop Market'],
  ['a diversion', row([passage(['CANCELLED'])], false), 'Due to a diversion, no buses leave stop Market'],
  ['a diversion that spares a ride', row([planned], false), 'The bus leaves here at 08 hour 15'],
  ['a missing time', row([{ ...planned, planned: null }]), 'The bus leaves here at 08:15'],
])('reads a row aloud: %s', (_, spoken, label) => {
  expect(getRowLabel(spoken)).toBe(label);
});
