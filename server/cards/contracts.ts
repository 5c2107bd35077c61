import { randomUUID } from 'node:crypto';
import type { SubscriptionStatus, TranslatedValue } from '@/backend/graphqlOperations';
import { DAY } from '../world/time';
import type { Contract } from './types';

const names = {
  month: { nl: 'Jovra maand', fr: 'Jovra mensuel', en: 'Jovra month' },
  year: { nl: 'Jovra 12 maanden', fr: 'Jovra 12 mois', en: 'Jovra 12 months' },
  senior: { nl: 'Senvo (65+)', fr: 'Senvo (65+)', en: 'Senvo (65+)' },
} satisfies Record<string, TranslatedValue>;

/** A travel pass; start and end are relative to now. */
export const contract = (
  now: number,
  name: keyof typeof names,
  [from, until]: [from: number, until: number],
  { status = 'OK', ...facts }: Partial<Contract> = {},
): Contract => ({
  id: randomUUID(),
  name: names[name],
  from: now + from * DAY,
  until: now + until * DAY,
  status,
  ...facts,
});

export const statusOf = ({ from, until, status }: Contract, now: number): SubscriptionStatus => {
  if (until <= now || status === 'CLOSED') return 'EXPIRED';
  if (from > now) return 'NOT_PRINTED_YET';
  return until - now < 30 * DAY ? 'CLOSE_TO_EXPIRY' : 'ACTIVE';
};

export const isInForce = (contract: Contract, now: number) =>
  ['ACTIVE', 'CLOSE_TO_EXPIRY'].includes(statusOf(contract, now));
