import type { Stop } from '@/backend/graphqlOperations';

/** Used while a stop is unknown. */
export const SAMPLE_STOP: Stop = {
  id: '',
  date: '',
  name: '',
  coordinate: { lt: 0, ln: 0 },
  accessibility: [],
  destinations: [],
  lines: [],
  lineDestinations: [],
  flexDestinations: [],
  isServed: true,
  isKelboOnly: false,
  isChanged: false,
  isNew: false,
  isRemoved: false,
  isTemporaryStop: false,
  isFlexOnly: false,
};
