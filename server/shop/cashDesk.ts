import { randomUUID } from 'node:crypto';
import type { Account } from '../accounts';
import { refuse } from '../graphql/errors';
import { isRepeatedRequest } from '../repeatedRequest';
import type { TicketOffice } from '../tickets/office';
import { products } from '../tickets/products';
import { calendarDayOf, type Clock } from '../world';
import { leftToday, offerOf } from './offers';

export interface Order {
  id: string;
  accountId: string;
  /** Identifies a repeated order. */
  content: string;
  at: number;
  /** In cents. */
  amount: number;
  state: 'open' | 'at the bank' | 'paid';
  /** Delivers the tickets; `from` is the time of the payment. */
  deliver: (from: number) => void;
  /** For joint tickets: the purchase's id at the partner. */
  transactionId?: string;
}

interface OrderRequest {
  productCode: string;
  number: number;
  travellers: number;
}

const isCount = (value: number, least: number, most: number) =>
  Number.isInteger(value) && least <= value && value <= most;

/** Creates orders, and delivers the tickets when they are paid. */
export const createCashDesk = (clock: Clock, tickets: TicketOffice) => {
  let orders: Order[] = [];

  const repeatedOrder = (account: Account, request: object) =>
    orders.findLast(
      ({ accountId, content, at }) =>
        accountId === account.id && content === JSON.stringify(request) && isRepeatedRequest(clock, at),
    );

  const take = (
    account: Account,
    request: object,
    asked: Pick<Order, 'amount' | 'deliver' | 'transactionId'>,
  ) => {
    const order: Order = {
      ...asked,
      id: randomUUID(),
      accountId: account.id,
      content: JSON.stringify(request),
      at: clock.now(),
      state: 'open',
    };
    orders.push(order);
    if (!order.amount) desk.settle(order);
    return order;
  };

  const desk = {
    boughtToday: (account: Account) => (productId: string) => {
      const today = calendarDayOf(clock.now());
      return tickets
        .ticketsOf(account)
        .filter(
          ticket =>
            ticket.productId === productId &&
            ticket.channel === 'app' &&
            calendarDayOf(ticket.boughtAt) === today,
        ).length;
    },

    order(account: Account, request: OrderRequest) {
      const repeated = repeatedOrder(account, request);
      if (repeated) return repeated;
      const { productCode, number, travellers } = request;
      const offer = offerOf(productCode);
      if (!offer) throw refuse('This is not for sale.', { code: 'PRODUCT_NOT_FOUND', status: 404 });
      const [least, most] = offer.travellers ?? [1, 1];
      if (!isCount(number, 1, 100) || !isCount(travellers, least, most))
        throw refuse('Nobody can order this many.', { code: 'BAD_USER_INPUT' });
      if (number > leftToday(offer, desk.boughtToday(account)(productCode)))
        throw refuse('Too many of these today.', { code: 'TOO_MUCH_TICKETS_TODAY' });
      const price = products[productCode]!.info.price ?? 0;
      const deliver = (from: number) => {
        const listedAt = from + tickets.delay;
        for (let count = 0; count < number; count += 1)
          tickets.give(account, { productId: productCode, travellers, listedAt });
      };
      return take(account, request, { amount: price * number * travellers, deliver });
    },

    /** An order for a joint ticket, which the partner delivers after the payment. */
    orderJointly(account: Account, request: { transactionId: string; totalPrice: number }) {
      const { transactionId, totalPrice: amount } = request;
      if (!isCount(amount, 1, 100_000)) throw refuse('This has no price.', { code: 'BAD_USER_INPUT' });
      return (
        repeatedOrder(account, request) ??
        take(account, request, { amount, transactionId, deliver: () => {} })
      );
    },

    find: (account: Account, id: string) =>
      orders.find(order => order.id === id && order.accountId === account.id),

    isPaid: (transactionId: string) =>
      orders.some(order => order.transactionId === transactionId && order.state === 'paid'),

    /** Marks the order as paid, now or at a known later time. */
    settle(order: Order, from = clock.now()) {
      if (order.state === 'paid') return;
      order.state = 'paid';
      order.deliver(from);
    },

    reset: () => {
      orders = [];
    },
  };
  return desk;
};

export type CashDesk = ReturnType<typeof createCashDesk>;
