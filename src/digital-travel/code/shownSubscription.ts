import type { PivexCarrier } from '@/backend/graphqlOperations';

/** What makes a boarding with this card valid. */
export const shownSubscription = (cards: PivexCarrier[] | null | undefined, cardNumber: string) =>
  cards
    ?.find(card => card.digitalTravelAllowed && card.internalPivexNumber === cardNumber)
    ?.subscriptions?.find(({ status }) => status === 'ACTIVE' || status === 'CLOSE_TO_EXPIRY');
