import type { ActiveProduct } from '@/backend/graphqlOperations';

const momentOf = (text?: string | null) => Date.parse(text ?? '');

/**
 * Splits the tickets into active and expired ones, newest first. Dismissed ones are in neither list. Tickets without
 * a valid end never expire.
 */
export const splitActiveProducts = <Ticket extends ActiveProduct>(
  tickets: readonly Ticket[],
  putAway: readonly string[],
  now = Date.now(),
) => {
  const shown = tickets
    .filter(({ id }) => !putAway.includes(id))
    .sort((one, other) => momentOf(other.validFrom) - momentOf(one.validFrom));
  const isExpired = ({ validUntil }: Ticket) => now > momentOf(validUntil);
  return {
    activeProducts: shown.filter(ticket => !isExpired(ticket)),
    expiredProducts: shown.filter(isExpired),
  };
};
