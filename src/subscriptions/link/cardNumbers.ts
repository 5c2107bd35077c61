/** An issuer of cards, identified by the first six digits of their numbers. */
export interface PivexProvider {
  displayName: string;
  number: string;
}

export const pivexProviders: PivexProvider[] = [
  { displayName: 'Ravelo', number: '629852' },
  { displayName: 'ZERL', number: '308602' },
  { displayName: 'QUVA', number: '639653' },
  { displayName: 'WOV', number: '308687' },
];

/** The number of last digits that usually identify a card. */
export const SHORT_LENGTH = 5;
/** The number of digits after the issuer's. */
export const LONG_LENGTH = 13;

const isNumber = (text: string) => /^[0-9]+$/.test(text);

/** Verifies the check digit by the Luhn algorithm. */
export const isValidPivexCard = (number: string) => {
  if (number.length !== 19 || !isNumber(number)) return false;
  const sum = Array.from(number).reduceRight((total, digit, index) => {
    const value = Number(digit) * (index % 2 ? 2 : 1);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum % 10 === 0;
};

export interface CardForm {
  isLong: boolean;
  shortNumber: string;
  longNumber: string;
  provider?: PivexProvider;
  birthDate?: Date;
}

/** The number for the request. */
export const numberOf = ({ isLong, shortNumber, longNumber, provider }: CardForm) =>
  isLong ? `${provider?.number ?? ''}${longNumber}` : shortNumber;

export const isComplete = (form: CardForm) => {
  const number = numberOf(form);
  const isWhole = form.isLong
    ? Boolean(form.provider) && isValidPivexCard(number)
    : number.length === SHORT_LENGTH && isNumber(number);
  return isWhole && Boolean(form.birthDate);
};
