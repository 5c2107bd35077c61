import type { Account } from '../accounts';
import { createTicket, startRide, type NewTicket } from '../tickets/ticket';
import type { HeldTicket } from '../tickets/types';
import { createRandom, pick, type Random } from '../world/random';
import { DAY, HOUR } from '../world/time';

const YEARS = 2;

/** The usual purchases of a regular traveller. */
const usual: readonly NewTicket[] = [
  { productId: 'M60' },
  { productId: 'M60' },
  { productId: 'M60', travellers: 2 },
  { productId: 'M1D' },
  { productId: 'M1D', travellers: 3 },
  { productId: 'PR1' },
  { productId: 'ML' },
  { productId: 'ML' },
];

const rare: readonly Partial<HeldTicket>[] = [
  { channel: 'support' },
  {
    channel: 'voucher',
    price: 0,
    campaign: { nl: 'Autoloze zondag', fr: 'Dimanche sans voiture', en: 'Car-free Sunday' },
  },
  { channel: 'web' },
];

/** Between 06:00 and 19:00 UTC. */
const inTheDay = (day: number, random: Random) => Math.floor(day / DAY) * DAY + (6 + random() * 13) * HOUR;

/** Most tickets are used up; a few have expired with rides left. */
const spend = (ticket: HeldTicket, now: number, random: Random) => {
  const isForgotten = random() < 0.15;
  const wanted = isForgotten ? Math.floor(ticket.ridesLeft * random()) : ticket.ridesLeft;
  let day = ticket.boughtAt;
  for (let ride = 0; ride < wanted; ride += 1) {
    const from = ride === 0 ? ticket.boughtAt + 0.2 * HOUR : inTheDay(day, random);
    if (from > Math.min(now - DAY, ticket.expires)) return;
    startRide(ticket, from);
    day = from + DAY * (1 + Math.floor(random() * 9));
  }
};

/** Random tickets of the last two years: bought, received and passed on. */
const layOut = (now: number, random: Random): HeldTicket[] => {
  const tickets: HeldTicket[] = [];
  let day = now - YEARS * 365 * DAY;
  while (day < now - 5 * DAY) {
    const boughtAt = inTheDay(day, random);
    const special = random() < 0.12 ? pick(rare, random) : {};
    const ticket = createTicket(boughtAt, { ...pick(usual, random), ...special });
    const fate = random();
    if (fate < 0.06) ticket.sentAt = boughtAt + 2 * HOUR;
    else spend(ticket, now, random);
    if (fate > 0.95) ticket.receivedAt = boughtAt + HOUR / 6;
    tickets.push(ticket);
    day += DAY * (3 + Math.floor(random() * 9));
  }
  return tickets;
};

const known = new WeakMap<Account, HeldTicket[]>();

/** Earlier tickets, which only appear in the history. */
export const pastTicketsOf = (account: Account, now: number): HeldTicket[] => {
  if (account.kind !== 'tickets') return [];
  const past = known.get(account) ?? layOut(now, createRandom(Number(account.customerId)));
  known.set(account, past);
  return past;
};
