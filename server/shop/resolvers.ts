import type {
  MutationConsumeVoucherByCodeArgs,
  MutationCreateOrderArgs,
  MutationDeleteStoredPaymentMethodArgs,
  QueryDbsProductsForLocationArgs,
  QueryValidateVoucherByCodeArgs,
} from '@/backend/graphqlOperations';
import type { Account } from '../accounts';
import type { Context } from '../graphql/context';
import { refuse } from '../graphql/errors';
import { requireAccount, optionalAccount } from '../graphql/traveller';
import { distance, toPoint } from '../world/geometry';
import { nameIn } from './bank';
import type { Order } from './cashDesk';
import { buyable, municipalOffers, sectionsFor } from './offers';

const boughtBy = (context: Context) => {
  const account = optionalAccount(context);
  return account ? context.desk.boughtToday(account) : () => 0;
};

const orderFacts = ({ id, amount, state }: Order) => ({
  id,
  amount,
  paymentReference: id.slice(0, 8).toUpperCase(),
  status: state === 'paid' ? 'PAID' : 'CREATED',
  orderNeedsPayment: amount > 0,
});

const storedBy = ({ customerId, storedMethods = [] }: Account, { language }: Context) => ({
  customerId,
  storedPaymentMethods: storedMethods.map(({ shown }) => ({
    ...shown,
    brandName: nameIn(language, shown.brandName),
  })),
});

/** In metres: the distance from a town within which its offers are valid. */
const REACH = 8000;

export const shopQueries = {
  productSections: (_: unknown, __: unknown, context: Context) => sectionsFor(boughtBy(context)),

  /** Without a position, the offers of all towns are returned. */
  dbsProductsForLocation(_: unknown, { input }: QueryDbsProductsForLocationArgs, context: Context) {
    const { location } = input;
    const bought = boughtBy(context);
    const near = context.world.towns.filter(
      ({ coordinate }) => !location || distance(toPoint(coordinate), toPoint(location)) < REACH,
    );
    const offers = [
      ...(near.some(({ isCity }) => isCity) ? municipalOffers.city : []),
      ...(near.some(({ isCity }) => !isCity) ? municipalOffers.villages : []),
    ];
    return offers.map(offer => buyable(offer, bought));
  },

  validateVoucherByCode: (_: unknown, { input }: QueryValidateVoucherByCodeArgs, context: Context) =>
    context.vouchers.check(requireAccount(context), input.code),

  storedPaymentMethods: (_: unknown, __: unknown, context: Context) =>
    storedBy(requireAccount(context), context),
};

export const shopMutations = {
  createOrder(_: unknown, { input: { orderLine } }: MutationCreateOrderArgs, context: Context) {
    const { productCode, number, travellers } = orderLine;
    return orderFacts(
      context.desk.order(requireAccount(context), { productCode, number, travellers: travellers ?? 1 }),
    );
  },

  consumeVoucherByCode(_: unknown, { input }: MutationConsumeVoucherByCodeArgs, context: Context) {
    context.vouchers.redeem(requireAccount(context), input.code);
    return true;
  },

  deleteStoredPaymentMethod(_: unknown, { input }: MutationDeleteStoredPaymentMethodArgs, context: Context) {
    const account = requireAccount(context);
    const stored = account.storedMethods?.find(({ shown }) => shown.id === input.id);
    if (stored?.isInUse)
      throw refuse('Request failed with status code 400', { code: 'PAYMENT_METHOD_IN_USE' });
    account.storedMethods = account.storedMethods?.filter(one => one !== stored);
    return storedBy(account, context);
  },
};
