import { View } from 'react-native';
import type { BuyableProduct, ProductInfo } from '@/backend/graphqlOperations';
import type { Example } from '@/shared/Gallery';
import { BuyableTicket } from './catalogue/BuyableTicket';
import { SharedExpandedStateProvider } from './catalogue/SharedExpandedState';

const inAllLanguages = (text: string) => ({ nl: text, fr: text, en: text });
const usualTicket: ProductInfo = { id: 'M60', name: inAllLanguages('60 minutes') };
const offer: BuyableProduct = {
  productInfo: {
    ...usualTicket,
    price: 300,
    buyableShortDescription: inAllLanguages('**60 minutes** on bus and tram'),
    buyableLongDescription: inAllLanguages('Change as often as you like.'),
    validity: inAllLanguages('60 minutes'),
  },
  orderAmountLimit: { limit: 3, reason: inAllLanguages('You can buy 3 of these a day.') },
  minTravellersLimit: 1,
  maxTravellersLimit: 1,
};
const offers: Record<string, BuyableProduct> = {
  usual: offer,
  'one left': { ...offer, orderAmountLimit: { limit: 1 } },
  'sold out': {
    ...offer,
    orderAmountLimit: { limit: 0, reason: inAllLanguages('This ticket is sold out.') },
  },
  'for a group': { ...offer, maxTravellersLimit: 5 },
  cheaper: { ...offer, promotion: { originalPrice: 400, description: inAllLanguages('Spring offer') } },
};
export const shopExamples: Example[] = [
  {
    name: 'BuyableTicket',
    states: Object.fromEntries(
      Object.entries(offers).map(([state, ticket]) => [
        state,
        <View key={state} style={{ width: '100%' }}>
          <SharedExpandedStateProvider>
            <BuyableTicket ticket={ticket} onBought={() => {}} />
          </SharedExpandedStateProvider>
        </View>,
      ]),
    ),
  },
];
