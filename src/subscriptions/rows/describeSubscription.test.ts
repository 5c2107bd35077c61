import type { TravelContractStatus } from '@/backend/graphqlOperations';
import { describeSubscription } from './describeSubscription';

const renew = 'subscription_card_renew_subscription_button';
const buyNew = 'subscription_card_buy_new_button';

test.each<[TravelContractStatus, string, object]>([
  ['OK', '', { isHighlighted: false, hasEndDate: true, buttonText: undefined }],
  ['OK', '/renew', { isHighlighted: false, buttonText: renew }],
  ['TO_RENEW', '', { isHighlighted: true, hasEnded: false, buttonText: renew }],
  ['EXPIRED', '', { isHighlighted: true, hasEnded: true, hasEndDate: true, buttonText: renew }],
  ['CLOSED', '/renew', { isHighlighted: true, hasEnded: true, hasEndDate: false, buttonText: buyNew }],
])(
  'a travel pass that is %s, with the address "%s" to renew it',
  (travelContractStatus, renewalUrl, said) => {
    expect(describeSubscription({ travelContractStatus, renewalUrl })).toMatchObject(said);
  },
);
