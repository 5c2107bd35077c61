import type { TranslatedValue } from '@/backend/graphqlOperations';
import type { Account } from '../accounts';
import { refuse } from '../graphql/errors';
import { isRepeatedRequest } from '../repeatedRequest';
import { text } from '../tickets/product';
import { products } from '../tickets/products';
import type { TicketOffice } from '../tickets/office';
import type { Clock } from '../world';
import { HOUR } from '../world/time';

const MAX_TRIES = 5;

export interface Campaign {
  code: string;
  campaignCode: string;
  /** The product of the ticket, or the reason why the code is refused. */
  productId?: string;
  refusal?: string;
  /** Accepted at first, but refused when it is redeemed. */
  failsLate?: boolean;
}

/** A code for each possible answer. Other codes are unknown, or belong to a ticket that is passed on. */
export const campaigns: Campaign[] = [
  { code: 'WELCOME27', campaignCode: 'WELCOME', productId: 'M1D' },
  { code: 'ALLUSED27', campaignCode: 'SPRING', refusal: 'VOUCHER_MAX_VOUCHERS_USED_FOR_CAMPAIGN' },
  { code: 'TOOEARLY27', campaignCode: 'SUMMER', refusal: 'VOUCHER_NOT_YET_AVAILABLE' },
  { code: 'TOOLATE26', campaignCode: 'AUTUMN', refusal: 'VOUCHER_EXPIRED' },
  { code: 'SOLDOUT27', campaignCode: 'WINTER', refusal: 'VOUCHER_OUT_OF_STOCK' },
  { code: 'ONCEONLY27', campaignCode: 'ONCE', refusal: 'VOUCHER_LIMIT_REACHED_FOR_CUSTOMER' },
  { code: 'TOOSLOW27', campaignCode: 'RACE', productId: 'M60', failsLate: true },
];

const gift = text('Welkomstgeschenk', 'Cadeau de bienvenue', 'Welcome gift');

/** Redeems codes. After a few wrong ones the account has to wait. */
export const createVoucherDesk = (clock: Clock, tickets: TicketOffice) => {
  const refuseGuess = (account: Account) => {
    (account.wrongCodes ??= []).push(clock.now());
    return refuse('Nothing belongs to this code.', { code: 'VOUCHER_NOT_FOUND' });
  };

  const expectNoGuesser = (account: Account) => {
    const since = clock.now() - HOUR;
    account.wrongCodes = account.wrongCodes?.filter(moment => moment > since);
    const tries = account.wrongCodes ?? [];
    if (tries.length < MAX_TRIES) return;
    const blockedUntil = new Date(tries.at(-MAX_TRIES)! + HOUR).toISOString();
    throw refuse('Too many wrong codes.', {
      code: 'VOUCHER_RATE_LIMIT_REACHED',
      status: 429,
      meta: { attempts: MAX_TRIES, blockedUntil },
    });
  };

  const campaignOf = (code: string) => campaigns.find(one => one.code === code);
  const expectGood = (account: Account, campaign?: Campaign) => {
    if (campaign?.refusal) throw refuse('This code gives nothing.', { code: campaign.refusal });
    if (campaign && account.campaigns?.[campaign.campaignCode])
      throw refuse('It was redeemed before.', { code: 'VOUCHER_LIMIT_REACHED_FOR_CUSTOMER' });
  };

  return {
    check(account: Account, code: string) {
      expectNoGuesser(account);
      const campaign = campaignOf(code);
      expectGood(account, campaign);
      const ticket = campaign?.productId ? undefined : tickets.onItsWay(account, code);
      const productId = campaign?.productId ?? ticket?.productId;
      if (!productId) throw refuseGuess(account);
      const description: TranslatedValue | null | undefined = products[productId]!.info.name;
      const campaignCode = campaign?.campaignCode ?? 'TRANSFER';
      // The id must not contain the code, which is worth money.
      return { id: ticket?.id ?? campaignCode, code, campaignCode, description };
    },

    redeem(account: Account, code: string) {
      expectNoGuesser(account);
      const campaign = campaignOf(code);
      if (campaign && isRepeatedRequest(clock, account.campaigns?.[campaign.campaignCode])) return;
      expectGood(account, campaign);
      if (!campaign) {
        if (!tickets.receive(account, code)) throw refuseGuess(account);
        return;
      }
      if (campaign.failsLate) throw refuse('Somebody was faster.', { code: 'VOUCHER_OUT_OF_STOCK' });
      account.campaigns = { ...account.campaigns, [campaign.campaignCode]: clock.now() };
      tickets.give(account, { productId: campaign.productId!, channel: 'voucher', campaign: gift, price: 0 });
    },
  };
};

export type VoucherDesk = ReturnType<typeof createVoucherDesk>;
