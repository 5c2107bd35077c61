import type {
  BusStep,
  RouteResult,
  RouteResultStep,
  TrainStep,
  TransportOperator,
} from '@/backend/graphqlOperations';

const walk = (minutes: number): RouteResultStep => ({ __typename: 'WalkingStep', type: 'WALKING', minutes });

const ride = (line: string, color: string, soft: string, operator: TransportOperator = 'RAVELO') => ({
  operator,
  lineBox: { line, backgroundColor: color, borderColor: color, textColor: '#ffffff' },
  routeStepBackgroundColor: soft,
  timelineColor: color,
});

const bus = (...which: Parameters<typeof ride>): BusStep => ({
  __typename: 'BusStep',
  type: 'BUS',
  ...ride(...which),
});
const train = (line: string, operator: TransportOperator): TrainStep => ({
  __typename: 'TrainStep',
  type: 'TRAIN',
  ...ride(line, '#005CA9', '#D5E6F5', operator),
});
const tram: RouteResultStep = { __typename: 'TramStep', type: 'TRAM', ...ride('4', '#00857C', '#D3EEEB') };
const metro: RouteResultStep = {
  __typename: 'MetroStep',
  type: 'METRO',
  ...ride('2', '#6A2C91', '#E8DAF0', 'STER_METRO'),
};
const bicycle: RouteResultStep = { __typename: 'OwnBicycleStep', type: 'OWN_BICYCLE', minutes: 12 };
const scooter: RouteResultStep = {
  __typename: 'SharedScooterStep',
  type: 'SHARED_SCOOTER',
  minutes: 9,
  operator: 'KREKEL_SCOOTER',
  routeStepBackgroundColor: '#E6DDF2',
  timelineColor: '#6B3FA0',
};

const journey = (id: string, totalMinutes: number, steps: RouteResultStep[]): RouteResult => ({
  id,
  departureTimestamp: '2027-01-05T08:05:00+01:00',
  arrivalTimestamp: new Date(Date.parse('2027-01-05T08:05:00+01:00') + totalMinutes * 60_000).toISOString(),
  totalMinutes,
  routeIsPossible: true,
  steps,
});

export const direct = journey('direct', 24, [walk(3), bus('12', '#1D4F91', '#D6E2F2'), walk(2)]);
export const changing = journey('changing', 61, [
  walk(3),
  bus('N1234', '#C8102E', '#F9D9DE'),
  tram,
  train('IC', 'ZERL'),
  walk(6),
]);
export const long = journey('long', 180, [
  walk(3),
  bus('12', '#1D4F91', '#D6E2F2'),
  tram,
  train('IC', 'ZERL'),
  metro,
  bus('506', '#C94500', '#FBE3D6', 'LINDE_BUS'),
  scooter,
  bicycle,
]);
export const walked = journey('walked', 60, [walk(60)]);
export const cycled = journey('cycled', 26, [bicycle, walk(14)]);
