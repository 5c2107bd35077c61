import { contract } from './contracts';
import type { Contract, HeldCard } from './types';

interface RegisteredCard {
  /** The 19 digits: six of the issuer, thirteen of the card. */
  number: string;
  contracts: (now: number) => Contract[];
  asksUntilSynced?: HeldCard['asksUntilSynced'];
  /** Only the holder's national registry number gives it away. */
  registryNumber?: string;
  /** Somebody else boards with it. */
  isInUseElsewhere?: boolean;
}

const month = (now: number) => [contract(now, 'month', [-3, 27])];

/** Cards that anybody in the town may link, to be typed in or put on the reader. */
export const registeredCards: Record<string, RegisteredCard> = {
  // These two end in the same five digits.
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

/** Well-formed, but nobody's. */
export const unknownCard = '6298521002003999992';

/** Everybody in the town was born on the same day. */
export const BIRTH_DATE = '1994-05-17';
