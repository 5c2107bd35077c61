import { randomUUID } from 'node:crypto';
import type { Account } from '../accounts';
import { refuse } from '../graphql/errors';
import type { Clock } from '../world/clock';
import { DAY } from '../world/time';
import { isInForce } from './contracts';
import { firstCardsOf } from './firstCards';
import { BIRTH_DATE, registeredCards } from './register';
import type { HeldCard } from './types';

const registered = Object.values(registeredCards);
type Registered = (typeof registered)[number];

const unknown = () => refuse('Nobody knows this card.', { code: 'SUBSCRIPTIONS_PIVEX_NOT_FOUND' });

/** Links and unlinks smart cards, and selects one for digital boarding. */
export const createCardDesk = (clock: Clock) => {
  const cardsOf = (account: Account): HeldCard[] => (account.cards ??= firstCardsOf(account, clock.now()));

  /** Linking a card again has no effect. */
  const link = (account: Account, { number, contracts, asksUntilSynced = 0 }: Registered) => {
    const cards = cardsOf(account);
    if (cards.some(card => card.number === number)) return;
    const now = clock.now();
    const { givenName, familyName } = account.person;
    cards.push({
      id: randomUUID(),
      travelPassUuid: randomUUID(),
      number,
      owner: `${givenName} ${familyName}`,
      expires: now + 1000 * DAY,
      status: 'OK',
      contracts: contracts(now),
      asksUntilSynced,
    });
  };
  const find = (number: string) => {
    const card = registered.find(one => one.number === number);
    if (!card) throw unknown();
    return card;
  };

  return {
    cardsOf,

    /** The linked cards. The travel passes of a new card only appear after a few requests. */
    list(account: Account) {
      const cards = cardsOf(account);
      for (const card of cards) card.asksUntilSynced = Math.max(0, card.asksUntilSynced - 1);
      return cards;
    },

    /** By the last five digits or all 19. */
    linkByNumber(account: Account, digits: string, birthDate: string) {
      const fitting = registered.filter(({ number }) =>
        digits.length === 5 ? number.endsWith(digits) : number === digits,
      );
      if (!fitting.length) throw unknown();
      if (birthDate !== BIRTH_DATE)
        throw refuse('Its holder was born on another day.', { code: 'SUBSCRIPTIONS_INVALID_BIRTHDATE' });
      if (fitting.length > 1)
        throw refuse('Several cards end like this.', { code: 'SUBSCRIPTIONS_NOT_UNIQUE' });
      if (fitting[0]!.registryNumber) throw refuse('It must be read.', { code: 'SUBSCRIPTIONS_NRN_NEEDED' });
      link(account, fitting[0]!);
    },

    /** By the data that was read from the card. */
    linkRead(account: Account, number: string, registryNumber?: string) {
      const card = find(number);
      if (card.registryNumber && registryNumber === undefined)
        throw refuse('Whose is it?', { code: 'SUBSCRIPTIONS_NRN_NEEDED' });
      if (card.registryNumber && card.registryNumber !== registryNumber)
        throw refuse('It belongs to somebody else.', { code: 'SUBSCRIPTIONS_INVALID_NRN' });
      link(account, card);
    },

    /** Whether the card for digital boarding has a valid travel pass. */
    mayBoard(account: Account) {
      const card = cardsOf(account).find(({ number }) => number === account.boardingCard);
      return Boolean(card?.contracts.some(contract => isInForce(contract, clock.now())));
    },

    unlink(account: Account, travelPassUuid: string) {
      const cards = cardsOf(account);
      account.cards = cards.filter(card => card.travelPassUuid !== travelPassUuid);
      // An unlinked card can no longer be used for boarding.
      const isLeft = account.cards.some(({ number }) => number === account.boardingCard);
      if (!isLeft) account.boardingCard = undefined;
    },

    chooseForBoarding(account: Account, number: string) {
      if (!cardsOf(account).some(card => card.number === number)) throw unknown();
      if (registered.find(card => card.number === number)?.isInUseElsewhere)
        throw refuse('Another account boards with it.', { code: 'PIVEX_LINKED_TO_OTHER_CUSTOMER' });
      account.boardingCard = number;
    },
  };
};

export type CardDesk = ReturnType<typeof createCardDesk>;
