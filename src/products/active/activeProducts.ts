import type { ActiveProduct } from '@/backend/graphqlOperations';

const momentOf = (text?: string | null) => Date.parse(text ?? '');

/**
 * The one rule for which tickets run and which have run out, the newest first. Those that the traveller has put away
 * are in neither list; one without a readable end goes on for ever.
 */
export const splitActiveProducts = <Ticket extends ActiveProduct>(
  tickets: readonly Ticket[],
  putAway: readonly string[],
  now = Date.now(),
) => {
  const shown = tickets
    .filter(({ id }) => !putAway.includes(id))
    .toSorted((one, other) => momentOf(other.validFrom) - momentOf(one.validFrom));
  const isExpired = ({ validUntil }: Ticket) => now > momentOf(validUntil);
  return {
    activeProducts: shown.filter(ticket => !isExpired(ticket)),
    expiredProducts: shown.filter(isExpired),
  };
};
