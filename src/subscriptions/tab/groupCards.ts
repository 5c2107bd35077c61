import type { PivexCarrier } from '@/backend/graphqlOperations';

type Card = Pick<PivexCarrier, 'digitalTravelEnabled' | 'printedPivexNumber'>;

/** The card for digital boarding comes first; otherwise the order stays. */
export const groupCards = <One extends Card>(cards: One[]) => ({
  digital: cards.filter(card => card.digitalTravelEnabled),
  others: cards.filter(card => !card.digitalTravelEnabled),
});

/** Data about the cards for bug reports. */
export const cardsForReport = (cards: Card[]) => {
  const { digital, others } = groupCards(cards);
  return [
    ...digital.map(({ printedPivexNumber: number }) => number && `${number} (digital)`),
    ...others.map(({ printedPivexNumber: number }) => number),
  ]
    .filter(Boolean)
    .join(', ');
};
