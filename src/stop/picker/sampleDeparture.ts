import type { StopPassage } from '@/backend/graphqlOperations';
import { UNKNOWN_LINE_OBJECT } from '@/signs/sampleLines';
import type { LanguageCode } from '@/utils/translate';

const start = Date.now();
const at = (time: number) => new Date(time).toISOString();
const both = (time: number) => ({ arrival: at(time), departure: at(time) });

/** Two minutes late. Relative to the app's start, so that the example doesn't change. */
const sample = (destination: string, description: string): StopPassage => ({
  __typename: 'StopPassage',
  line: {
    ...UNKNOWN_LINE_OBJECT,
    id: '550|6',
    lineGroupId: '550|6',
    number: 550,
    numberPublic: '550',
    entityNumber: 1,
    directionCode: '6',
    travelType: 'bus',
    lineType: 'RAVELO',
    date: at(start),
    description,
    destination,
    colors: {
      backgroundColor: '#995511',
      backgroundBorderColor: '#995511',
      foregroundColor: '#FFFFFF',
      foregroundBorderColor: '#000000',
    },
  },
  planned: both(start + 10 * 60_000),
  realtime: both(start + 12 * 60_000),
  realtimeStatuses: ['REALTIME'],
  rideId: 'mock',
  serverTime: at(start),
  isLastStop: false,
});

export const sampleDepartures: Record<LanguageCode, StopPassage> = {
  nl: sample('Station perron 2', 'Haven - Markt - Station'),
  fr: sample('Gare quai 2', 'Port - Place du Marché - Gare'),
  en: sample('Station Platform 2', 'Harbour - Market Square - Station'),
};
