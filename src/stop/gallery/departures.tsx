import { View } from 'react-native';
import type { Line, RealtimeStatus, StopPassage } from '@/backend/graphqlOperations';
import { UNKNOWN_LINE_OBJECT } from '@/signs/sampleLines';
import type { Example } from '@/shared/Gallery';
import { DepartureAsMinutes } from '@/signs/DepartureAsMinutes';
import { DepartureAsTimestamp } from '@/signs/DepartureAsTimestamp';
import { LivingBoard } from './LivingBoard';

const serverTime = '2027-01-04T08:00:00+01:00';

/** In minutes from the examples' current time. */
const at = (minutes: number) => {
  const time = new Date(Date.parse(serverTime) + minutes * 60_000).toISOString();
  return { arrival: time, departure: time };
};

const line = (numberPublic: string, destination: string, color: string, more?: Partial<Line>): Line => ({
  ...UNKNOWN_LINE_OBJECT,
  id: numberPublic,
  numberPublic,
  destination,
  description: 'Station – Market Square – Harbour',
  colors: { backgroundColor: color, backgroundBorderColor: color, foregroundColor: '#ffffff' },
  ...more,
});

const tram = line('4', 'Harbour', '#00857C', { lineType: 'TRAM', travelType: 'tram' });
const bus = line('N14', 'University Hospital', '#6A2C91');
const far = line('506', 'Sint-Katelijne-Waver Station Platform 3 and Park and Ride', '#C94500');

const passage = (
  statuses: RealtimeStatus[],
  planned: number,
  realtime?: number,
  more: Partial<StopPassage> = {},
): StopPassage => ({
  __typename: 'StopPassage',
  line: bus,
  serverTime,
  planned: at(planned),
  realtime: realtime === undefined ? undefined : at(realtime),
  realtimeStatuses: statuses,
  isLastStop: false,
  rideId: `${planned}`,
  vehicleNumber: '4711',
  ...more,
});

const crowd = (score: number) => ({ occupancy: { id: `${score}`, score } });

export const passages: Record<string, StopPassage> = {
  departed: passage(['REALTIME', 'DEPARTED'], -2, -1, crowd(0.1)),
  'at the stop': passage(['REALTIME', 'ATSTOP', 'NOW', 'ON_TIME'], 0, 0, { line: tram, ...crowd(0.8) }),
  arriving: passage(['REALTIME', 'ARRIVING_AT_STOP', 'NOW', 'LATE'], -3, 0, crowd(0.6)),
  late: passage(['REALTIME', 'LATE'], 3, 7, { line: tram, ...crowd(0.3) }),
  early: passage(['REALTIME', 'EARLY'], 14, 12, { line: far, ...crowd(0.1) }),
  'on time': passage(['REALTIME', 'ON_TIME'], 18, 18),
  'two hours away': passage(['REALTIME', 'ON_TIME'], 125, 125, { line: tram }),
  untracked: passage(['NO_LIVE_TRACKING'], 21),
  'by the timetable': passage([], 33, undefined, { line: far }),
  cancelled: passage(['CANCELLED'], 24, undefined, { line: tram }),
  'not served': passage(['REALTIME', 'NOT_SERVED'], 26, 26),
  'final stop': passage(['REALTIME', 'ON_TIME'], 28, 28, { isLastStop: true, ...crowd(0.1) }),
};

const board = (Row: typeof DepartureAsMinutes) =>
  Object.fromEntries(
    Object.entries(passages).map(([state, departure]) => [
      state,
      <View key={state} style={{ width: '100%' }}>
        <Row departure={departure} onPress={() => undefined} onSolutionsPress={() => undefined} />
      </View>,
    ]),
  );

export const departureExamples: Example[] = [
  { name: 'Departure in minutes', states: board(DepartureAsMinutes) },
  { name: 'Departure by the clock', states: board(DepartureAsTimestamp) },
  { name: 'Departures now', states: { 'twelve lines': <LivingBoard /> } },
];
