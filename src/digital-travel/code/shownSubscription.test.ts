import type { PivexCarrier, SubscriptionStatus } from '@/backend/graphqlOperations';
import { shownSubscription } from './shownSubscription';

test('the code stands beside a pass that is valid, on the card that was boarded with', () => {
  const card = (
    internalPivexNumber: string,
    digitalTravelAllowed: boolean,
    ...states: SubscriptionStatus[]
  ) =>
    ({
      internalPivexNumber,
      digitalTravelAllowed,
      subscriptions: states.map(status => ({ id: status, status })),
    }) as PivexCarrier;
  const shown = (...cards: PivexCarrier[]) => shownSubscription(cards, '1')?.id;
  expect(shown(card('2', true, 'ACTIVE'), card('1', true, 'EXPIRED', 'CLOSE_TO_EXPIRY'))).toBe(
    'CLOSE_TO_EXPIRY',
  );
  expect(shown(card('1', false, 'ACTIVE'), card('2', true, 'ACTIVE'))).toBeUndefined();
  expect(shown(card('1', true, 'EXPIRED', 'NOT_PRINTED_YET'))).toBeUndefined();
});
