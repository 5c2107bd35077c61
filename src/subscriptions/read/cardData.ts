import { isValid, parseISO } from 'date-fns';

/** The data for linking a card. */
export interface PivexCardData {
  pivex: string;
  cardProvider: string;
  /** In the format yyyy-MM-dd. */
  expirationDate: string;
  serialNumber: string;
}

/** The card was read, but has no usable data. */
export class ScanError extends Error {
  override name = 'SUBSCRIPTIONS_SCAN_ERROR';
  override message = 'Error reading data from card';
}

export const removeLeadingZero = (text: string) => text.replace(/^0+/, '');

const readDate = (text: unknown) => {
  const [, day, month, year] = /^(\d\d)\.(\d\d)\.(\d{4})$/.exec(String(text)) ?? [];
  const date = `${year}-${month}-${day}`;
  // Without the date itself, which is personal data.
  if (!day || !isValid(parseISO(date))) throw new Error('The card has no readable date');
  return date;
};

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** Parses the document from the reader; throws if it is invalid. */
export const getCardData = (document: unknown): PivexCardData => {
  const card = Object(Object(document).card) as Record<string, unknown>;
  const number = textOf(card.card_number);
  if (!number) throw new ScanError();
  return {
    pivex: removeLeadingZero(number),
    cardProvider: textOf(card.provider),
    expirationDate: readDate(card.card_expiry_date),
    serialNumber: textOf(card.serial_number),
  };
};
