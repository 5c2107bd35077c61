import type { PivexCarrier } from '@/backend/graphqlOperations';

/** The travel pass that is valid for a boarding with this card. */
export const shownSubscription = (cards: PivexCarrier[] | null | undefined, cardNumber: string) =>
  cards
    ?.find(card => card.digitalTravelAllowed && card.internalPivexNumber === cardNumber)
    ?.subscriptions?.find(({ status }) => status === 'ACTIVE' || status === 'CLOSE_TO_EXPIRY');
