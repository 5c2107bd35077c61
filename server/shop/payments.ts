import { randomUUID } from 'node:crypto';
import type { Account } from '../accounts';
import { textIn } from '../request';
import type { Clock } from '../world';
import { methods, testCards, unknownCard } from './bank';
import type { CashDesk, Order } from './cashDesk';
import type { StoredMethod } from './types';

/** In milliseconds, until a pending payment is accepted. */
const PENDING_FOR = 10_000;

interface Payment {
  id: string;
  account: Account;
  /** Undefined for linking a payment method. */
  order?: Order;
  keeps?: StoredMethod;
  amount: number;
  /** The refusal code if the traveller declines at the bank. */
  refusal: string;
  isDecided?: boolean;
  isAgreed?: boolean;
}

interface Charge {
  amount: number;
  paymentMethod: unknown;
  storePaymentMethod: boolean;
}

const refused = (refusalReasonCode: string, refusalReason: string) => ({
  resultCode: 'Refused',
  refusalReason,
  refusalReasonCode,
});

/** The sheet sends test cards unencrypted, with this prefix. */
const readField = (fields: unknown, name: string) => textIn(fields, name).replace(/^test_/, '');

/** The payment method in the request, and the data to store if it is linked. */
const readMethod = (account: Account, given: unknown): StoredMethod & { by?: string } => {
  const storedId = textIn(given, 'storedPaymentMethodId');
  const stored = account.storedMethods?.find(({ shown }) => shown.id === storedId);
  if (stored) return stored;
  const method = methods.find(({ type }) => type === textIn(given, 'type')) ?? methods[0]!;
  const number = readField(given, 'encryptedCardNumber').replace(/\s/g, '');
  const card = testCards.find(one => one.number.replaceAll(' ', '') === number);
  const isCard = method.type === 'scheme' && card;
  return {
    by: method.by,
    outcome: method.by ? 'second step' : (card?.outcome ?? unknownCard),
    shown: {
      id: randomUUID(),
      type: method.kept,
      brand: isCard ? card.brand : method.brand,
      brandName: isCard && card.brand === 'MASTERCARD' ? 'Mastercard' : method.brandName,
      cardNumber: method.by ? '' : `•••• ${number.slice(-4)}`,
      expirationMonth: readField(given, 'encryptedExpiryMonth') || null,
      expirationYear: readField(given, 'encryptedExpiryYear') || null,
    },
  };
};

/** The payment provider: charges an order once, and reports the payment. */
export const createPayments = (clock: Clock, desk: CashDesk) => {
  const payments = new Map<string, Payment>();

  const remember = ({ account, keeps }: Payment) => {
    if (!keeps) return;
    const others = (account.storedMethods ?? []).filter(
      ({ shown }) => shown.brand !== keeps.shown.brand || shown.cardNumber !== keeps.shown.cardNumber,
    );
    account.storedMethods = [...others, keeps];
  };

  const take = (payment: Payment, from?: number) => {
    if (payment.order) desk.settle(payment.order, from);
    remember(payment);
  };

  /** The traveller's decision on the bank's page applies at once, also if the app is closed. */
  const decide = (payment: Payment, isAgreed: boolean) => {
    if (payment.isDecided) return;
    Object.assign(payment, { isDecided: true, isAgreed });
    if (isAgreed) take(payment);
    else if (payment.order) payment.order.state = 'open';
  };

  const actionFor = ({ id }: Payment, origin: string, by?: string) => {
    const page = `${origin}/bank/${id}`;
    if (by !== 'banking app') return { type: 'redirect', method: 'GET', url: page, paymentData: id };
    return {
      type: 'qrCode',
      paymentMethodType: 'bcmc_mobile',
      qrCodeData: `BEP://payment/${id}`,
      url: `bepgenapp://pay?page=${encodeURIComponent(page)}`,
      paymentData: id,
    };
  };

  return {
    /** Undefined if the order is already paid or being paid. */
    charge(account: Account, order: Order | undefined, charge: Charge, origin: string) {
      const { by, ...method } = readMethod(account, charge.paymentMethod);
      const amount = order?.amount ?? 0;
      if (charge.amount !== amount) return refused('7', 'Invalid Amount');
      if ((order && order.state !== 'open') || method.outcome === 'started already') return undefined;
      const { outcome } = method;
      if (typeof outcome === 'object') return refused(outcome.refusal, outcome.reason);
      const payment: Payment = {
        id: randomUUID(),
        account,
        order,
        amount,
        keeps: charge.storePaymentMethod ? method : undefined,
        refusal: by ? '16' : '11',
      };
      if (outcome === 'second step') {
        if (order) order.state = 'at the bank';
        payments.set(payment.id, payment);
        return { resultCode: 'RedirectShopper', action: actionFor(payment, origin, by) };
      }
      const isPending = outcome === 'pending';
      take(payment, isPending ? clock.now() + PENDING_FOR : undefined);
      return { resultCode: isPending ? 'Pending' : 'Authorised' };
    },

    /** For the bank's page. */
    find: (id: string) => payments.get(id),
    decide,

    /** Without a decision the payment is refused for good, since the app tells the traveller so. */
    outcomeOf(account: Account, id: string) {
      const payment = payments.get(id);
      if (payment?.account.id !== account.id) return undefined;
      decide(payment, false);
      return payment.isAgreed
        ? { resultCode: 'Authorised' }
        : refused(payment.refusal, 'Cancelled at the bank');
    },
  };
};

export type Payments = ReturnType<typeof createPayments>;
