import { createAccounts, type Account } from '../accounts';
import { createClock, createWorld } from '../world';
import { createCardDesk } from './desk';
import { BIRTH_DATE, registeredCards, unknownCard } from './register';

const clock = createClock();
clock.stop();
const accounts = createAccounts(createWorld({ clock }));
const desk = createCardDesk(clock);
const withCards = accounts.all().find(({ kind }) => kind === 'cards')!;
let traveller: Account;

beforeEach(() => {
  traveller = accounts.all()[0]!;
  traveller.cards = undefined;
});

const outcomeOf = (action: () => unknown) => {
  try {
    action();
    return desk.cardsOf(traveller).map(({ number }) => number);
  } catch (error) {
    return (error as { extensions: { code: string } }).extensions.code;
  }
};

const { sharedEnding, withRegistryNumber, plain, inUseElsewhere } = registeredCards as Record<
  string,
  { number: string; registryNumber?: string }
>;

test.each<[string, () => unknown, string | string[]]>([
  ['five digits of one card', () => desk.linkByNumber(traveller, '04122', BIRTH_DATE), [plain!.number]],
  [
    'another birthday',
    () => desk.linkByNumber(traveller, '04122', '1980-01-01'),
    'SUBSCRIPTIONS_INVALID_BIRTHDATE',
  ],
  ['five digits of two', () => desk.linkByNumber(traveller, '04124', BIRTH_DATE), 'SUBSCRIPTIONS_NOT_UNIQUE'],
  [
    'all digits',
    () => desk.linkByNumber(traveller, sharedEnding!.number, BIRTH_DATE),
    [sharedEnding!.number],
  ],
  [
    'a card that must be read',
    () => desk.linkByNumber(traveller, '04121', BIRTH_DATE),
    'SUBSCRIPTIONS_NRN_NEEDED',
  ],
  [
    'a railway card alone',
    () => desk.linkRead(traveller, withRegistryNumber!.number),
    'SUBSCRIPTIONS_NRN_NEEDED',
  ],
  [
    'with a wrong number',
    () => desk.linkRead(traveller, withRegistryNumber!.number, '1'),
    'SUBSCRIPTIONS_INVALID_NRN',
  ],
  [
    "with its holder's number",
    () => desk.linkRead(traveller, withRegistryNumber!.number, withRegistryNumber!.registryNumber),
    [withRegistryNumber!.number],
  ],
  ['an unknown card', () => desk.linkRead(traveller, unknownCard), 'SUBSCRIPTIONS_PIVEX_NOT_FOUND'],
])('%s', (_, action, outcome) => {
  expect(outcomeOf(action)).toEqual(outcome);
});

test('nobody chooses or unlinks the card of somebody else', () => {
  desk.linkRead(traveller, plain!.number);
  desk.chooseForBoarding(traveller, plain!.number);
  desk.unlink(traveller, traveller.cards![0]!.travelPassUuid);
  expect(traveller.boardingCard).toBeUndefined();
  const [card] = desk.cardsOf(withCards);
  expect(outcomeOf(() => desk.chooseForBoarding(traveller, card!.number))).toBe(
    'SUBSCRIPTIONS_PIVEX_NOT_FOUND',
  );
  desk.unlink(traveller, card!.travelPassUuid);
  expect(desk.cardsOf(withCards)).toHaveLength(6);
  desk.linkRead(traveller, inUseElsewhere!.number);
  expect(outcomeOf(() => desk.chooseForBoarding(traveller, inUseElsewhere!.number))).toBe(
    'PIVEX_LINKED_TO_OTHER_CUSTOMER',
  );
});
