import { registeredCards, unknownCard } from './register';

const issuers: Record<string, string> = {
  629852: 'Ravelo',
  308602: 'ZERL',
  639653: 'QUVA',
  308687: 'WOV',
};

/** The data that a reader finds on a card. */
export const readCard = (number: string) =>
  JSON.stringify({
    card: {
      card_number: `00${number}`,
      provider: issuers[number.slice(0, 6)],
      card_expiry_date: '31.12.2030',
      serial_number: BigInt(number).toString(36),
    },
  });

const numbers: Record<string, string> = {
  ...Object.fromEntries(Object.entries(registeredCards).map(([name, { number }]) => [name, number])),
  unknown: unknownCard,
};

const inWords = (name: string) => name.replace(/[A-Z]/g, letter => ` ${letter.toLowerCase()}`);

/** The cards that the simulated phone can read. */
export const readableCards = Object.entries(numbers).map(([name, number]) => ({
  name: `${issuers[number.slice(0, 6)]}, ${inWords(name)}`,
  content: readCard(number),
}));
