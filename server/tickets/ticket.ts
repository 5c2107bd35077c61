import { randomBytes, randomUUID } from 'node:crypto';
import { DAY } from '../world/time';
import { products } from './products';
import type { HeldTicket, Ride } from './types';

/** Without characters that look alike. */
const SIGNS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';

export const newTransferCode = () => [...randomBytes(10)].map(byte => SIGNS[byte % SIGNS.length]).join('');

export type NewTicket = Pick<HeldTicket, 'productId'> & Partial<HeldTicket>;

export const createTicket = (now: number, { productId, ...given }: NewTicket): HeldTicket => {
  const { info } = products[productId]!;
  const travellers = given.travellers ?? 1;
  return {
    id: randomUUID(),
    productId,
    boughtAt: now,
    expires: now + 365 * DAY,
    travellers,
    ridesLeft: info.nrOfTickets ?? 1,
    rides: [],
    price: (info.price ?? 0) * travellers,
    channel: 'app',
    listedAt: now,
    ...given,
  };
};

/** Starts a ride and uses it up. */
export const startRide = (ticket: HeldTicket, from: number, listedAt = from): Ride => {
  const id = randomUUID();
  const until = from + products[ticket.productId]!.minutes * 60_000;
  const ride = { id, from, until, listedAt, code: `RVL1.${id}.${randomBytes(12).toString('base64url')}` };
  ticket.ridesLeft -= 1;
  ticket.rides.push(ride);
  return ride;
};

export const canBeActivated = (ticket: HeldTicket, now: number) =>
  ticket.ridesLeft > 0 &&
  !ticket.transferCode &&
  !ticket.sentAt &&
  (ticket.holdsFrom ?? 0) <= now &&
  now <= ticket.expires;

/** Whether the ticket can still be used, now or later. */
export const isStillGood = ({ ridesLeft, rides, expires, sentAt }: HeldTicket, now: number) =>
  !sentAt && ((ridesLeft > 0 && now <= expires) || rides.some(({ until }) => now < until));
