import { ApolloError } from '@apollo/client/errors';
import { formatVoucherCode, getSanitizedVoucherCode, isLongEnough } from './code';
import { rateLimitIn, refusalText } from './refusal';

test.each([
  ['abc', 'ABC', false],
  ['abcdef', 'ABC DEF', true],
  ['ab-c d1 23', 'ABC D123', true],
  ['é1', '1', false],
  ['a'.repeat(25), `AAA ${'A'.repeat(17)}`, true],
])('"%s" is written as "%s"', (typed, written, canBeSent) => {
  expect([formatVoucherCode(typed), isLongEnough(written)]).toEqual([written, canBeSent]);
  expect(getSanitizedVoucherCode(written)).not.toContain(' ');
});

const refusal = (code: string, meta?: object) =>
  new ApolloError({ graphQLErrors: [{ message: '', extensions: { code, meta } }] });

test('a refusal says why, and anything else that nobody knows', () => {
  expect(refusalText(refusal('VOUCHER_EXPIRED'))).toBe('voucher_error_expired');
  expect(refusalText(new Error('offline'))).toBe('voucher_error_unknown');
});

test('too many tries tell how long to wait', () => {
  const now = Date.parse('2027-01-01T12:00:00Z');
  const limit = (meta?: object) => rateLimitIn(refusal('VOUCHER_RATE_LIMIT_REACHED', meta), now);
  expect(limit()).toEqual({ maxTries: 5, minutesLeft: 60 });
  const meta = { attempts: 3, blockedUntil: '2027-01-01T12:30:30Z' };
  expect(limit(meta)).toEqual({ maxTries: 3, minutesLeft: 30 });
  expect(rateLimitIn(refusal('VOUCHER_EXPIRED'), now)).toBeUndefined();
});
