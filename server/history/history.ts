import type { ProductHistoryItem, ProductHistoryYear, ProductUsageYear } from '@/backend/graphqlOperations';
import type { Account } from '../accounts';
import type { Company } from '../company';
import { products } from '../tickets/products';
import type { HeldTicket, Ride } from '../tickets/types';
import { instantOrNone } from '../world/time';
import { pastTicketsOf } from './pastTickets';

/** All tickets of an account, latest purchase first. */
export const allTicketsOf = ({ tickets, world }: Company, account: Account): HeldTicket[] => {
  const now = world.clock.now();
  return [...tickets.ticketsOf(account), ...pastTicketsOf(account, now)]
    .filter(({ listedAt }) => listedAt <= now)
    .sort((one, other) => other.boughtAt - one.boughtAt);
};

const dayInBelgium = new Intl.DateTimeFormat('en', {
  timeZone: 'Europe/Brussels',
  year: 'numeric',
  month: 'numeric',
});

const monthOf = (moment: number) => {
  const [month, year] = dayInBelgium.format(moment).split('/').map(Number) as [number, number];
  return { year, month: month - 1 };
};

const same = <Key extends string>(key: Key, one: Record<Key, number>, other?: Record<Key, number>) =>
  one[key] === other?.[key];

/** Groups sorted items by year and month. */
const byMonth = <Item>(items: Item[], momentOf: (item: Item) => number) => {
  const years: { year: number; months: { month: number; items: Item[] }[] }[] = [];
  for (const item of items) {
    const when = monthOf(momentOf(item));
    if (!same('year', when, years.at(-1))) years.push({ year: when.year, months: [] });
    const { months } = years.at(-1)!;
    if (!same('month', when, months.at(-1))) months.push({ month: when.month, items: [] });
    months.at(-1)!.items.push(item);
  }
  return years;
};

const usageOf = (rides: Ride[]): ProductUsageYear[] =>
  byMonth(rides.toReversed(), ({ from }) => from).map(({ year, months }) => ({
    year,
    months: months.map(({ month, items }) => ({
      month,
      usage: items.map(({ id, from, until }) => ({
        id,
        activationTs: instantOrNone(from),
        expirationTs: instantOrNone(until),
      })),
    })),
  }));

const historyItem = (ticket: HeldTicket): ProductHistoryItem => ({
  id: ticket.id,
  expires: instantOrNone(ticket.expires),
  purchaseTs: instantOrNone(ticket.boughtAt),
  nrOfTicketsLeft: ticket.ridesLeft,
  travellers: ticket.travellers,
  price: ticket.price,
  salesChannel: ticket.channel,
  sentAt: instantOrNone(ticket.sentAt),
  receivedAt: instantOrNone(ticket.receivedAt),
  campaign: ticket.campaign ?? null,
  productInfo: products[ticket.productId]!.info,
  usage: usageOf(ticket.rides),
});

export const historyOf = (tickets: HeldTicket[]): ProductHistoryYear[] =>
  byMonth(tickets, ({ boughtAt }) => boughtAt).map(({ year, months }) => ({
    year,
    months: months.map(({ month, items }) => ({ month, products: items.map(historyItem) })),
  }));
