import type { Transport } from '@/backend/graphqlOperations';

/** Added transports come last. */
export const toggleTransport = (transports: Transport[], transport: Transport) =>
  transports.includes(transport)
    ? transports.filter(other => other !== transport)
    : [...transports, transport];
