import type {
  ActiveProduct,
  BoughtProduct,
  MutationActivateProductArgs,
  MutationGenerateVoucherArgs,
  MutationReportBeaconScanForTicketArgs,
  MutationRevokeVoucherArgs,
  MutationValidateLicensePlateArgs,
  Voucher,
} from '@/backend/graphqlOperations';
import type { Account } from '../accounts';
import type { Context } from '../graphql/context';
import { refuse } from '../graphql/errors';
import { requireAccount } from '../graphql/traveller';
import { DAY, instantOrNone } from '../world/time';
import { products } from './products';
import { canBeActivated } from './ticket';
import type { HeldTicket, Ride } from './types';

/** In milliseconds: how long an expired ticket stays in the list of active ones. */
const SHOWN_AFTER_END = DAY / 2;
const CLOSE_TO_EXPIRY = 7 * DAY;

const activeProduct = ({ person }: Account, ticket: HeldTicket, ride: Ride): ActiveProduct => ({
  id: ride.id,
  productInfo: products[ticket.productId]!.info,
  qrCode: ride.code,
  validFrom: instantOrNone(ride.from),
  validUntil: instantOrNone(ride.until),
  firstName: person.givenName,
  lastName: person.familyName,
  price: ticket.price,
  travellers: ticket.travellers,
  licensePlate: ride.licensePlate ?? null,
});

const boughtProduct = (ticket: HeldTicket, now: number): BoughtProduct => ({
  id: ticket.id,
  productInfo: products[ticket.productId]!.info,
  isActivatable: canBeActivated(ticket, now),
  expires: instantOrNone(ticket.expires),
  isCloseToExpiry: ticket.expires - now < CLOSE_TO_EXPIRY,
  nrOfTicketsLeft: ticket.ridesLeft,
  travellers: ticket.travellers,
  transferCode: ticket.transferCode ?? null,
  transferredOn: instantOrNone(ticket.receivedAt),
  isInTransfer: Boolean(ticket.transferCode),
  campaignName: ticket.campaign ?? null,
});

const rideOf = ({ tickets, world }: Context, account: Account, id: string) => {
  const ride = tickets
    .ticketsOf(account)
    .flatMap(({ rides }) => rides)
    .find(one => one.id === id);
  if (!ride || ride.until < world.clock.now())
    throw refuse('No such ticket is in use.', { code: 'TICKET_NOT_FOUND', status: 404 });
  return ride;
};

const voucherFor = ({ id, productId }: HeldTicket, code: string): Voucher => ({
  id,
  code,
  campaignCode: 'TRANSFER',
  description: products[productId]!.info.name,
});

/** The text that the app shares with a transfer code. */
const invitation = ({ productId }: HeldTicket, code: string) => {
  const { nl, fr, en } = products[productId]!.info.name!;
  return {
    nl: `Hier is een ticket voor jou: ${nl}. Wissel de code ${code} in bij "Tickets kopen" in de app van Ravelo.`,
    fr: `Voici un ticket pour vous : ${fr}. Échangez le code ${code} sous « Acheter des tickets » dans l'app Ravelo.`,
    en: `Here is a ticket for you: ${en}. Redeem the code ${code} under "Buy tickets" in the Ravelo app.`,
  };
};

export const ticketQueries = {
  activeProducts(_: unknown, __: unknown, context: Context): ActiveProduct[] {
    const account = requireAccount(context);
    const now = context.world.clock.now();
    return context.tickets
      .ticketsOf(account)
      .flatMap(ticket =>
        ticket.rides
          .filter(({ listedAt, until }) => listedAt <= now && now < until + SHOWN_AFTER_END)
          .map(ride => activeProduct(account, ticket, ride)),
      );
  },

  boughtProducts(_: unknown, __: unknown, context: Context): BoughtProduct[] {
    const now = context.world.clock.now();
    return context.tickets
      .ticketsOf(requireAccount(context))
      .filter(
        ({ ridesLeft, sentAt, listedAt, expires }) =>
          ridesLeft > 0 && !sentAt && listedAt <= now && now <= expires,
      )
      .map(ticket => boughtProduct(ticket, now));
  },
};

export const ticketMutations = {
  activateProduct(_: unknown, { input }: MutationActivateProductArgs, context: Context) {
    return { id: context.tickets.activate(requireAccount(context), input.boughtProductId).id };
  },

  reportBeaconScanForTicket(_: unknown, { input }: MutationReportBeaconScanForTicketArgs, context: Context) {
    return Boolean(rideOf(context, requireAccount(context), input.ticketId));
  },

  /** Accepts any number plate, unless `/control` makes it fail. */
  validateLicensePlate(_: unknown, { input }: MutationValidateLicensePlateArgs, context: Context) {
    rideOf(context, requireAccount(context), input.ticketUuid).licensePlate = input.licensePlate;
    return { result: true };
  },

  generateVoucher(_: unknown, { input }: MutationGenerateVoucherArgs, context: Context): Voucher {
    const { ticket, code } = context.tickets.passOn(requireAccount(context), input.id);
    return { ...voucherFor(ticket, code), description: invitation(ticket, code) };
  },

  revokeVoucher(_: unknown, { input }: MutationRevokeVoucherArgs, context: Context) {
    context.tickets.keep(requireAccount(context), input.id);
    return true;
  },
};
