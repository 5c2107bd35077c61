import type { Transport } from '@/backend/graphqlOperations';

/** The order doesn't count. */
export const isSameChoice = (a: Transport[], b: Transport[]) =>
  a.length === b.length && a.every(transport => b.includes(transport));

/** Nobody gets anywhere with shared bicycles alone: they lead to and from something else. */
export const isSharedOnly = (transports: Transport[]) =>
  transports.length > 0 && transports.every(transport => transport === 'SHARED_BIKE_SCOOTER');
