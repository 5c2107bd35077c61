import type { Account, Accounts } from '../accounts';
import { refuse } from '../graphql/errors';
import { isRepeatedRequest } from '../repeatedRequest';
import type { Clock } from '../world';
import { firstTicketsOf } from './firstTickets';
import { canBeActivated, createTicket, newTransferCode, startRide, type NewTicket } from './ticket';
import type { HeldTicket, Ride } from './types';

const USUAL_DELAY = 8000;

/** All tickets: their lists, activation and transfer. */
export const createTicketOffice = (clock: Clock, accounts: Accounts) => {
  const office = {
    /** In milliseconds, until new tickets and rides appear in the lists. */
    delay: USUAL_DELAY,

    resetDelay() {
      office.delay = USUAL_DELAY;
    },

    /** Created on first use, so that their times are relative to that. */
    ticketsOf: (account: Account): HeldTicket[] =>
      (account.tickets ??= firstTicketsOf(account.kind, clock.now())),

    give(account: Account, ticket: NewTicket) {
      const now = clock.now();
      const given = createTicket(now, { listedAt: now + office.delay, ...ticket });
      office.ticketsOf(account).push(given);
      return given;
    },

    find(account: Account, id: string) {
      const ticket = office.ticketsOf(account).find(one => one.id === id);
      if (!ticket) throw refuse('There is no such ticket.', { code: 'TICKET_NOT_FOUND', status: 404 });
      return ticket;
    },

    activate(account: Account, id: string): Ride {
      const now = clock.now();
      const ticket = office.find(account, id);
      const last = ticket.rides.at(-1);
      if (last && isRepeatedRequest(clock, last.from)) return last;
      if (!canBeActivated(ticket, now))
        throw refuse('This ticket cannot be activated now.', { code: 'TICKET_NOT_ACTIVATABLE' });
      return startRide(ticket, now, now + office.delay);
    },

    /** Returns the code for passing on a ticket; the same one each time. */
    passOn(account: Account, id: string) {
      const ticket = office.find(account, id);
      const isWhole = ticket.rides.length === 0;
      if (!isWhole) throw refuse('Rides of it are used.', { code: 'GENERATE_VOUCHER_CONTRACT_INCOMPLETE' });
      if (ticket.sentAt || ticket.receivedAt || ticket.expires < clock.now())
        throw refuse('It cannot be passed on.', { code: 'GENERATE_VOUCHER_CONTRACT_NOT_ALLOWED' });
      ticket.transferCode ??= newTransferCode();
      return { ticket, code: ticket.transferCode };
    },

    keep(account: Account, id: string) {
      const ticket = office.find(account, id);
      if (ticket.sentAt) throw refuse('It has gone already.', { code: 'VOUCHER_ALREADY_REDEEMED' });
      ticket.transferCode = undefined;
    },

    /** The ticket that is being passed on with this code. */
    onItsWay(receiver: Account, code: string) {
      const ticket = accounts
        .all()
        .filter(({ id }) => id !== receiver.id)
        .flatMap(({ tickets = [] }) => tickets)
        .find(({ transferCode }) => transferCode === code);
      const isRepeated = ticket?.sentTo === receiver.id && isRepeatedRequest(clock, ticket.sentAt);
      return ticket && (!ticket.sentAt || isRepeated) ? ticket : undefined;
    },

    /** False if no ticket is being passed on with this code. */
    receive(receiver: Account, code: string) {
      const ticket = office.onItsWay(receiver, code);
      if (!ticket) return false;
      if (ticket.sentAt) return true;
      const now = clock.now();
      ticket.sentAt = now;
      ticket.sentTo = receiver.id;
      const { productId, boughtAt, expires, holdsFrom, travellers, price, campaign } = ticket;
      const same = { productId, boughtAt, expires, holdsFrom, travellers, price, campaign };
      office.give(receiver, { ...same, channel: 'voucher', receivedAt: now });
      return true;
    },
  };
  return office;
};

export type TicketOffice = ReturnType<typeof createTicketOffice>;
