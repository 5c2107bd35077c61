import type { Order } from '../orders/orders';
import type { TolviaActiveTicket, TolviaBoughtTicket } from '../sdk/records';

/** The partner's limit of contracts in a wallet. */
const MAX_CONTRACTS = 8;

interface Held {
  activeTickets: Pick<TolviaActiveTicket, 'id'>[];
  boughtTickets: Pick<TolviaBoughtTicket, 'contractSerialNumber'>[];
  /** Orders that are paid but not delivered yet. */
  pendingOrders: Pick<Order, 'count'>[];
}

/** How many more tickets can be bought, so that all of them fit in the wallet. */
export const mostToBuy = (
  { activeTickets, boughtTickets, pendingOrders }: Held,
  orderAmountLimit: number,
): number => {
  const held = new Set([
    ...activeTickets.map(({ id }) => id),
    ...boughtTickets.map(({ contractSerialNumber }) => contractSerialNumber),
  ]);
  const awaited = pendingOrders.reduce((sum, { count = 1 }) => sum + count, 0);
  const room = Math.max(0, MAX_CONTRACTS - held.size - awaited);
  return Math.min(room, Math.max(1, orderAmountLimit));
};
