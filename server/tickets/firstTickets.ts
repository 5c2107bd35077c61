import type { Kind } from '../accounts';
import { DAY, HOUR, MINUTE } from '../world/time';
import { createTicket, newTransferCode, startRide, type NewTicket } from './ticket';
import type { HeldTicket } from './types';

const SECOND = 1000;

interface Used {
  /** When each ride began, in milliseconds before now. */
  rides: number[];
  licensePlate?: string;
}

const laidOut = (now: number, ticket: NewTicket, { rides, licensePlate }: Used = { rides: [] }) => {
  // Listed since a day, so that it is visible at once.
  const held = createTicket(now, { boughtAt: now - 3 * DAY, listedAt: now - DAY, ...ticket });
  for (const ago of rides) Object.assign(startRide(held, now - ago), { licensePlate });
  return held;
};

const inEveryState = (now: number): HeldTicket[] => {
  const campaign = { nl: 'Week van de mobiliteit', fr: 'Semaine de la mobilité', en: 'Mobility week' };
  return [
    laidOut(
      now,
      { productId: 'ML', boughtAt: now - 90 * DAY },
      { rides: [40, 31, 30, 22, 12, 5, 2].map(days => days * DAY) },
    ),
    laidOut(now, { productId: 'M60', boughtAt: now - 362 * DAY, expires: now + 3 * DAY }),
    laidOut(now, { productId: 'M1D', travellers: 4 }),
    laidOut(now, { productId: 'M60', transferCode: newTransferCode() }),
    laidOut(now, { productId: 'M60', channel: 'voucher', receivedAt: now - DAY }),
    laidOut(now, { productId: 'M1D', channel: 'voucher', campaign, price: 0 }),
    laidOut(now, { productId: 'MEV', holdsFrom: now + 9 * DAY, expires: now + 20 * DAY }),
    laidOut(now, { productId: 'PR1' }),
    // Active, or expired.
    laidOut(now, { productId: 'M1D', travellers: 3 }, { rides: [5 * HOUR] }),
    laidOut(now, { productId: 'M60' }, { rides: [HOUR - 20 * SECOND] }),
    laidOut(now, { productId: 'PR1' }, { rides: [20 * MINUTE] }),
    laidOut(now, { productId: 'PR1' }, { rides: [2 * HOUR], licensePlate: '1-abc-234' }),
    laidOut(now, { productId: 'M60' }, { rides: [2 * HOUR] }),
  ];
};

/** The initial tickets of a kind of account. */
export const firstTicketsOf = (kind: Kind, now: number): HeldTicket[] =>
  kind === 'tickets' ? inEveryState(now) : [];
