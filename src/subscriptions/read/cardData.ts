import { isValid, parseISO } from 'date-fns';

/** What a link needs of a card that was read. */
export interface PivexCardData {
  pivex: string;
  cardProvider: string;
  /** As yyyy-MM-dd. */
  expirationDate: string;
  serialNumber: string;
}

/** The card was there, but told nothing that could be used. */
export class ScanError extends Error {
  override name = 'SUBSCRIPTIONS_SCAN_ERROR';
  override message = 'Error reading data from card';
}

export const removeLeadingZero = (text: string) => text.replace(/^0+/, '');

const readDate = (text: unknown) => {
  const [, day, month, year] = /^(\d\d)\.(\d\d)\.(\d{4})$/.exec(String(text)) ?? [];
  const date = `${year}-${month}-${day}`;
  // Without the text: it stands on somebody's card.
  if (!day || !isValid(parseISO(date))) throw new Error('The card has no readable date');
  return date;
};

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** Reads what the reader wrote, whatever that is. */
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
