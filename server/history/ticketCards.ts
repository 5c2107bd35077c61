import type { Saldo, TranslatedValue } from '@/backend/graphqlOperations';
import { DAY, HOUR } from '../world/time';

interface Card {
  number: string;
  ridesLeft: number;
  /** The number of rides used, one every other day. */
  ridesTaken: number;
  refusal?: TranslatedValue;
}

const unknown: TranslatedValue = {
  nl: 'We kennen dit kaartnummer niet. Kijk het na op de achterkant van je kaart.',
  fr: 'Nous ne connaissons pas ce numéro. Vérifiez-le au dos de votre carte.',
  en: 'We don’t know this card number. Check it on the back of your card.',
};

const blocked: TranslatedValue = {
  nl: 'Deze kaart is geblokkeerd. Neem contact op met onze klantendienst.',
  fr: 'Cette carte est bloquée. Contactez notre service clientèle.',
  en: 'This card has been blocked. Contact our customer service.',
};

/** Example cards for the balance check, with ten rides each. */
export const ticketCards: Record<string, Card> = {
  partlyUsed: { number: 'D0021ABC1ABC1ABC', ridesLeft: 3, ridesTaken: 7 },
  usedUp: { number: 'D0022ABC2ABC2ABC', ridesLeft: 0, ridesTaken: 10 },
  unused: { number: 'D0023ABC3ABC3ABC', ridesLeft: 10, ridesTaken: 0 },
  blocked: { number: 'D0024ABC4ABC4ABC', ridesLeft: 5, ridesTaken: 5, refusal: blocked },
};

/** Between 08:00 and 20:00. */
const rideTime = (now: number, ride: number) => {
  const day = Math.floor(now / DAY) - 1 - 2 * ride;
  return new Date(day * DAY + (7 + ((ride * 3.7) % 11)) * HOUR).toISOString();
};

export const saldoOf = (cardNumber: string, now: number): Saldo => {
  const number = cardNumber.toUpperCase();
  const card = Object.values(ticketCards).find(one => one.number === number);
  if (!card) return { status: 'UNKNOWN', errorMessage: unknown };
  if (card.refusal) return { status: 'BLOCKED', cardNumber: number, errorMessage: card.refusal };
  return {
    status: 'OK',
    cardNumber: number,
    updatedAt: new Date(now - HOUR / 2).toISOString(),
    saldo: card.ridesLeft,
    validations: Array.from({ length: card.ridesTaken }, (_, ride) => ({
      value: 1,
      timestamp: rideTime(now, ride),
    })),
  };
};
