import { differenceInMinutes } from 'date-fns';
import { containsErrorCode, getErrorWithCode } from '@/backend/graphqlErrorCodes';
import type { TextKey } from '@/utils/translate';

/** The first match is used. */
const refusals: [code: string, text: TextKey][] = [
  ['VOUCHER_MAX_VOUCHERS_USED_FOR_CAMPAIGN', 'voucher_error_max_vouchers_used_for_campaign'],
  ['VOUCHER_NOT_YET_AVAILABLE', 'voucher_error_not_yet_available'],
  ['VOUCHER_EXPIRED', 'voucher_error_expired'],
  ['VOUCHER_OUT_OF_STOCK', 'voucher_error_out_of_stock'],
  ['VOUCHER_NOT_FOUND', 'voucher_error_not_found'],
  ['VOUCHER_LIMIT_REACHED_FOR_CUSTOMER', 'voucher_error_limit_reached_for_customer'],
];

/** The reason for which a code can't be redeemed. */
export const refusalText = (error: unknown): TextKey =>
  refusals.find(([code]) => containsErrorCode(error, code))?.[1] ?? 'voucher_error_unknown';

const MAX_TRIES = 5;
const HOUR = 60;

interface Limit {
  maxTries: number;
  minutesLeft: number;
}

/** Set after too many wrong codes. */
export const rateLimitIn = (error: unknown, now = Date.now()): Limit | undefined => {
  const refusal = getErrorWithCode(error, 'VOUCHER_RATE_LIMIT_REACHED');
  if (!refusal) return undefined;
  const { attempts, blockedUntil } = (refusal.extensions?.meta ?? {}) as {
    attempts?: number;
    blockedUntil?: string;
  };
  const until = Date.parse(blockedUntil ?? '');
  return {
    maxTries: attempts ?? MAX_TRIES,
    minutesLeft: Number.isNaN(until) ? HOUR : Math.max(0, differenceInMinutes(until, now)),
  };
};
