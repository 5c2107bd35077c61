import { contract } from './contracts';
import type { Contract, HeldCard } from './types';

interface RegisteredCard {
  /** 19 digits: six of the issuer, thirteen of the card. */
  number: string;
  contracts: (now: number) => Contract[];
  asksUntilSynced?: HeldCard['asksUntilSynced'];
  /** Can only be linked with the holder's national register number. */
  registryNumber?: string;
  /** Already used for digital boarding by another account. */
  isInUseElsewhere?: boolean;
}

const month = (now: number) => [contract(now, 'month', [-3, 27])];

/** Cards that any account can link, by number or with the simulated reader. */
export const registeredCards: Record<string, RegisteredCard> = {
  // These two have the same last five digits.
  sharedEnding: {
    number: '6298521002003004124',
    contracts: now => [contract(now, 'year', [-30, 335], { isRenewable: true, isNew: true })],
  },
  sharedEndingToo: { number: '6396531002003004124', contracts: month },
  withRegistryNumber: { number: '3086021002003004121', contracts: month, registryNumber: '94051700143' },
  plain: { number: '3086871002003004122', contracts: month },
  slowToSync: { number: '6298521002003005006', contracts: month, asksUntilSynced: 3 },
  withoutContracts: { number: '6298521002003006004', contracts: () => [] },
  inUseElsewhere: { number: '6298521002003007002', contracts: month, isInUseElsewhere: true },
};

/** A valid number that isn't registered. */
export const unknownCard = '6298521002003999992';

/** The date of birth of all card holders. */
export const BIRTH_DATE = '1994-05-17';
