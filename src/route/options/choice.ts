import type { Transport } from '@/backend/graphqlOperations';

/** In any order. */
export const isSameChoice = (a: Transport[], b: Transport[]) =>
  a.length === b.length && a.every(transport => b.includes(transport));

/** Shared vehicles alone aren't enough for a search: they only lead to and from public transport. */
export const isSharedOnly = (transports: Transport[]) =>
  transports.length > 0 && transports.every(transport => transport === 'SHARED_BIKE_SCOOTER');
