import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { CarrierStatus, PivexCarrier, Subscription } from '@/backend/graphqlOperations';
import type { Example } from '@/shared/Gallery';
import { CardHead } from './card/CardHead';
import { SelectablePivexCard } from './choice/SelectablePivexCard';
import { CardExample } from './link/CardExample';
import { pivexProviders } from './link/cardNumbers';
import { CardScanAnimation } from './read/CardScanAnimation';
import { SubscriptionCard } from './rows/SubscriptionCard';
import { SubscriptionCardEmptyState } from './rows/SubscriptionCardEmptyState';
import { SubscriptionCardSkeleton } from './rows/SubscriptionCardSkeleton';
import { SubscriptionDisclaimer } from './rows/SubscriptionDisclaimer';

const nothing = () => undefined;
const wide = (child: ReactNode) => <View style={{ width: 340 }}>{child}</View>;

const card: PivexCarrier = {
  id: '1',
  travelPassUuid: '1',
  internalPivexNumber: '6298521002003004124',
  printedPivexNumber: '629852 1002003004124',
  owner: 'Noor Claes',
  expires: '2029-06-19T10:00:00Z',
  hasBeenSynced: true,
  digitalTravelEnabled: false,
  digitalTravelAllowed: true,
  carrierStatus: 'OK',
  canUnlink: true,
};
const head = (carrierStatus: CarrierStatus, isForBoarding = false) =>
  wide(<CardHead card={{ ...card, carrierStatus }} isForBoarding={isForBoarding} onOptions={nothing} />);

const pass: Subscription = {
  id: '1',
  name: 'Jovra 12 months',
  starts: '2026-06-15T10:00:00Z',
  expires: '2027-06-15T10:00:00Z',
  isNewSubscription: false,
};
const row = (changes: Partial<Subscription>) =>
  wide(<SubscriptionCard subscription={{ ...pass, ...changes }} />);

const choice = (isAllowed: boolean, selected: boolean, withoutCheckmark = false) =>
  wide(
    <SelectablePivexCard
      card={{ ...card, digitalTravelAllowed: isAllowed }}
      selected={selected}
      withoutCheckmark={withoutCheckmark}
      onPress={nothing}
    />,
  );

export const subscriptionExamples: Example[] = [
  {
    name: 'CardHead',
    states: {
      usual: head('OK'),
      'for digital boarding': head('OK', true),
      'to renew': head('TO_RENEW'),
      expired: head('EXPIRED'),
      deactivated: head('DEACTIVATED'),
      requested: head('REQUESTED'),
    },
  },
  {
    name: 'SubscriptionCard',
    states: {
      new: row({ travelContractStatus: 'OK', isNewSubscription: true }),
      renewable: row({ travelContractStatus: 'OK', renewalUrl: '/' }),
      'to renew': row({ travelContractStatus: 'TO_RENEW' }),
      expired: row({ travelContractStatus: 'EXPIRED' }),
      closed: row({ travelContractStatus: 'CLOSED' }),
      none: wide(<SubscriptionCardEmptyState />),
      loading: wide(<SubscriptionCardSkeleton />),
    },
  },
  { name: 'SubscriptionDisclaimer', states: { usual: wide(<SubscriptionDisclaimer />) } },
  {
    name: 'SelectablePivexCard',
    states: {
      selected: choice(true, true),
      'not selected': choice(true, false),
      'not allowed': choice(false, false),
      'the only one': choice(true, true, true),
    },
  },
  {
    name: 'CardExample',
    states: Object.fromEntries(
      pivexProviders.map(provider => [
        provider.displayName,
        wide(<CardExample provider={provider} isLong={provider !== pivexProviders[0]} />),
      ]),
    ),
  },
  { name: 'CardScanAnimation', states: { usual: <CardScanAnimation /> } },
];
