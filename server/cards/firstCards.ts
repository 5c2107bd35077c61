import { randomUUID } from 'node:crypto';
import type { Account } from '../accounts/types';
import { DAY } from '../world/time';
import { contract } from './contracts';
import { completeNumber } from './numbers';
import type { Contract, HeldCard } from './types';

interface Laid {
  status: HeldCard['status'];
  /** In days from now. */
  until: number;
  contracts?: Contract[];
  asksUntilSynced?: number;
}

const inEveryState = (now: number): Laid[] => [
  {
    status: 'OK',
    until: 900,
    contracts: [
      contract(now, 'year', [-200, 165], { isRenewable: true }),
      contract(now, 'month', [-28, 2], { status: 'TO_RENEW' }),
    ],
  },
  {
    status: 'TO_RENEW',
    until: 20,
    contracts: [
      contract(now, 'year', [-350, 15], { status: 'TO_RENEW', isRenewable: true }),
      contract(now, 'month', [-60, -30], { status: 'EXPIRED', isRenewable: true }),
    ],
  },
  { status: 'EXPIRED', until: -12 },
  {
    status: 'DEACTIVATED',
    until: 400,
    contracts: [
      contract(now, 'senior', [-300, 65]),
      contract(now, 'month', [-90, -70], { status: 'CLOSED', isRenewable: true }),
    ],
  },
  { status: 'REQUESTED', until: 1800, contracts: [contract(now, 'year', [-1, 364], { isNew: true })] },
  { status: 'OK', until: 700, asksUntilSynced: 3, contracts: [contract(now, 'month', [-5, 25])] },
];

/** Each account has its own card numbers, so that accounts don't affect each other. */
export const firstNumberOf = (customerId: string, index = 0) =>
  completeNumber(`629852${customerId.padStart(11, '1')}${index + 1}`);

/** The cards that are linked initially. */
export const firstCardsOf = ({ kind, customerId, person }: Account, now: number): HeldCard[] =>
  (kind === 'cards' ? inEveryState(now) : []).map(({ until, contracts = [], ...card }, index) => ({
    id: randomUUID(),
    travelPassUuid: randomUUID(),
    number: firstNumberOf(customerId, index),
    owner: `${person.givenName} ${person.familyName}`,
    expires: now + until * DAY,
    contracts,
    asksUntilSynced: 0,
    ...card,
  }));
