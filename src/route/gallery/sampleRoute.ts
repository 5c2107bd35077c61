import type { RouteResult, RouteStation, RouteStop } from '@/backend/graphqlOperations';
import type { RouteInput } from '../types';

const at = (time: string) => `2027-01-05T${time}:00+01:00`;

const stop = (
  name: string,
  stopId: string,
  time: string,
  [lt, ln]: [number, number],
  more: Partial<RouteStop> = {},
): RouteStop => ({
  name,
  stopId,
  timestamp: at(time),
  coordinate: { lt, ln },
  isServed: true,
  isRealtime: false,
  ...more,
});

const station = (
  name: string,
  time: string,
  [lt, ln]: [number, number],
  more: Partial<RouteStation> = {},
): RouteStation => ({ name, timestamp: at(time), coordinate: { lt, ln }, isRealtime: false, ...more });

const box = (line: string, backgroundColor: string) => ({
  line,
  backgroundColor,
  borderColor: backgroundColor,
  textColor: '#ffffff',
});

const colors = (timelineColor: string, timelineLabelBackgroundColor: string) => ({
  timelineColor,
  timelineLabelBackgroundColor,
  routeStepBackgroundColor: timelineLabelBackgroundColor,
});

/** A route with one step of every type. */
export const sampleRoute = {
  __typename: 'RouteResult',
  id: 'every-kind',
  routeIsPossible: true,
  departureTimestamp: at('14:02'),
  arrivalTimestamp: at('16:20'),
  nrOfTransfers: 5,
  nrOfStopsNotServed: 1,
  walkingMinutes: 5,
  bikingMinutes: 12,
  totalMinutes: 138,
  steps: [
    {
      __typename: 'WalkingStep',
      type: 'WALKING',
      polyline: 'BFw2y3Jgy2WkD4DkD0F8BsE',
      distance: 350,
      minutes: 5,
    },
    {
      __typename: 'BusStep',
      type: 'BUS',
      polyline: 'BF0-y3J4_2W0KoLoLoQwHoV8GoV',
      operator: 'RAVELO',
      lineBox: box('12', '#1D4F91'),
      lineDestination: 'Harbour',
      ...colors('#1D4F91', '#D6E2F2'),
      nrOfStopsNotServed: 1,
      departureStop: stop('Market Square', '200101', '14:07', [51.0513, 3.7222], {
        isRealtime: true,
        delayInMins: 4,
        accessibility: ['MOTORISCH_MET_ASSIST'],
      }),
      intermediateStops: [
        stop('Castle', '200102', '14:09', [51.053, 3.724]),
        stop('Bakers Lane', '200103', '14:11', [51.0548, 3.7266], { isServed: false }),
        stop('Old Mill', '200104', '14:13', [51.056, 3.73]),
      ],
      arrivalStop: stop('Museum', '200105', '14:16', [51.0571, 3.7334], { isRealtime: true, delayInMins: 0 }),
    },
    {
      __typename: 'TramStep',
      type: 'TRAM',
      polyline: 'BF8i03J4l5W0FwWgFgZwHgZ',
      operator: 'RAVELO',
      lineBox: box('1', '#C8102E'),
      lineDestination: 'Central Station',
      ...colors('#C8102E', '#F9D9DE'),
      nrOfStopsNotServed: 0,
      departureStop: stop('Museum', '200106', '14:20', [51.0571, 3.7334], { isServed: false }),
      intermediateStops: [stop('Gardens', '200107', '14:23', [51.058, 3.737])],
      arrivalStop: stop('Central Station', '200108', '14:28', [51.06, 3.745], {
        isRealtime: true,
        delayInMins: -1,
      }),
    },
    {
      __typename: 'AccessPointStep',
      type: 'ACCESS_POINT',
      arrivalName: 'South entrance',
      arrivalTimestamp: at('14:30'),
    },
    { __typename: 'WaitingStep', type: 'WAITING', minutes: 60 },
    {
      __typename: 'TrainStep',
      type: 'TRAIN',
      polyline: 'BFg103Jou7Ww-B49CgrCg9D4kCg9D',
      operator: 'ZERL',
      lineBox: box('IC', '#005CA9'),
      lineDestination: 'Eastborough',
      ...colors('#005CA9', '#D5E6F5'),
      departureStation: station('Central Station', '15:30', [51.06, 3.745]),
      intermediateStations: [
        station('Northfield', '15:38', [51.07, 3.76]),
        station('Greenbridge', '15:44', [51.082, 3.78]),
      ],
      arrivalStation: station('Eastborough', '15:51', [51.093, 3.8], { isRealtime: true, delayInMins: 2 }),
    },
    {
      __typename: 'MetroStep',
      type: 'METRO',
      polyline: 'BFoj73JgmmXwMofwMof',
      operator: 'WOV',
      lineBox: box('5', '#00857C'),
      lineDestination: 'Airport',
      ...colors('#00857C', '#D3EEEB'),
      departureStation: station('Eastborough', '15:56', [51.093, 3.8]),
      intermediateStations: [],
      arrivalStation: station('University', '16:00', [51.097, 3.81]),
    },
    {
      __typename: 'SharedBicycleStep',
      type: 'SHARED_BICYCLE',
      polyline: 'BFo873JwkoXoGwMkDwM',
      operator: 'UNKNOWN',
      operatorName: 'Town bikes',
      distance: 1250,
      minutes: 5,
      ...colors('#43802A', '#DDEBD6'),
      departureName: 'University Gate',
      departureTimestamp: at('16:03'),
      arrivalName: 'Park Corner',
      arrivalTimestamp: at('16:08'),
    },
    {
      __typename: 'SharedScooterStep',
      type: 'SHARED_SCOOTER',
      polyline: 'BF0l83Jw9oXkDwM4D0P',
      operator: 'UNKNOWN',
      operatorName: 'Zip',
      distance: 900,
      minutes: 4,
      ...colors('#6A2C91', '#E7DAEF'),
      departureTimestamp: at('16:09'),
      arrivalTimestamp: at('16:13'),
    },
    {
      __typename: 'OwnBicycleStep',
      type: 'OWN_BICYCLE',
      polyline: 'BFws83J05pXwCsJwC4N',
      distance: 2400,
      minutes: 7,
    },
  ],
} satisfies RouteResult;

export const sampleRouteInput: RouteInput = {
  id: 'sample',
  transports: ['BUS', 'TRAIN', 'TRAM', 'METRO'],
  transfers: 5,
  maxWalkDistance: 2000,
  departure: { name: 'Current location', coordinate: { lt: -1, ln: -1 } },
  arrival: { name: 'Station Street 4, Riverton', type: 'ADRES', coordinate: { lt: 51.1004, ln: 3.8222 } },
};
