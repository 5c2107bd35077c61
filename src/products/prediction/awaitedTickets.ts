import { formatISO } from 'date-fns';
import { isOnItsWay } from '@/transactions/outcome';
import type { Transaction, TransactionKind } from '@/transactions/store';

/** The number of expected tickets, and the time of the last transaction; undefined if there are none. */
export const awaitedTickets = (transactions: readonly Transaction[], kinds: readonly TransactionKind[]) => {
  const awaited = transactions.filter(one => kinds.includes(one.kind) && isOnItsWay(one));
  if (!awaited.length) return undefined;
  return {
    count: awaited.reduce((sum, { count = 1 }) => sum + count, 0),
    since: formatISO(Math.max(...awaited.map(({ at }) => at))),
  };
};
