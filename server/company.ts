import { createAccounts, createTokens, type Accounts, type Tokens } from './accounts';
import { createGate, type Gate } from './boarding/gate';
import { createCardDesk, type CardDesk } from './cards/desk';
import { createFleet, type Fleet } from './beacons/fleet';
import { createJointOffice, type JointOffice } from './jointTickets/office';
import { createConfiguration, type Configuration } from './services/configuration';
import { createNewsroom, type Newsroom } from './services/content/newsroom';
import { createInbox, type Inbox } from './services/inbox';
import { createMailbox, type Mailbox } from './services/mailbox';
import { createCashDesk, type CashDesk } from './shop/cashDesk';
import { createPayments, type Payments } from './shop/payments';
import { createVoucherDesk, type VoucherDesk } from './shop/vouchers';
import { createTicketOffice, type TicketOffice } from './tickets/office';
import { createWorld, type World } from './world';

/** The state of the local network, shared by all its services. */
export interface Company {
  world: World;
  /** The vehicles' beacons. */
  fleet: Fleet;
  accounts: Accounts;
  tokens: Tokens;
  configuration: Configuration;
  content: Newsroom;
  inbox: Inbox;
  mailbox: Mailbox;
  tickets: TicketOffice;
  /** Digital boarding. */
  gate: Gate;
  /** Smart cards. */
  cards: CardDesk;
  desk: CashDesk;
  payments: Payments;
  vouchers: VoucherDesk;
  /** The service of the joint city ticket. */
  jointTickets: JointOffice;
}

export const createCompany = (world: World = createWorld()): Company => {
  const accounts = createAccounts(world);
  const cards = createCardDesk(world.clock);
  const tickets = createTicketOffice(world.clock, accounts);
  const desk = createCashDesk(world.clock, tickets);
  return {
    world,
    fleet: createFleet(world),
    accounts,
    tokens: createTokens(world.clock, accounts),
    configuration: createConfiguration(),
    content: createNewsroom(world.clock),
    inbox: createInbox(world.clock),
    mailbox: createMailbox(world.clock, accounts),
    gate: createGate(world, cards.mayBoard),
    cards,
    tickets,
    desk,
    payments: createPayments(world.clock, desk),
    vouchers: createVoucherDesk(world.clock, tickets),
    jointTickets: createJointOffice(world.clock, accounts, desk.isPaid),
  };
};
