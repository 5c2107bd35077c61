import type { Order } from '../orders/orders';
import type { TolviaActiveTicket, TolviaBoughtTicket } from '../sdk/records';

/** A wallet holds no more contracts. */
const MOST_CONTRACTS = 8;

interface Held {
  activeTickets: Pick<TolviaActiveTicket, 'id'>[];
  boughtTickets: Pick<TolviaBoughtTicket, 'contractSerialNumber'>[];
  /** Paid for, and on their way into the wallet. */
  pendingOrders: Pick<Order, 'count'>[];
}

/** How many more the traveller may buy, so that everything paid for finds its place. */
export const mostToBuy = (
  { activeTickets, boughtTickets, pendingOrders }: Held,
  orderAmountLimit: number,
): number => {
  const held = new Set([
    ...activeTickets.map(({ id }) => id),
    ...boughtTickets.map(({ contractSerialNumber }) => contractSerialNumber),
  ]);
  const awaited = pendingOrders.reduce((sum, { count = 1 }) => sum + count, 0);
  const room = Math.max(0, MOST_CONTRACTS - held.size - awaited);
  return Math.min(room, Math.max(1, orderAmountLimit));
};
