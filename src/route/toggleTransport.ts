import type { Transport } from '@/backend/graphqlOperations';

/** What is added comes last: the order is that of choosing. */
export const toggleTransport = (transports: Transport[], transport: Transport) =>
  transports.includes(transport)
    ? transports.filter(other => other !== transport)
    : [...transports, transport];
