import { View } from 'react-native';
import type { ProductInfo } from '@/backend/graphqlOperations';
import type { Example } from '@/shared/Gallery';
import { NotActivatableWarning } from './bought/NotActivatableWarning';
import { TransferedProduct } from './bought/TransferedProduct';
import { TicketBundleRebuyCard } from './lists/TicketBundleRebuyCard';
import { TicketsWidget } from './TicketsWidget';

const nothing = () => {};

const usualTicket: ProductInfo = {
  id: 'M60',
  name: { nl: '60 minuten', fr: '60 minutes', en: '60 minutes' },
};
const refusingBank = {
  loading: false,
  startPayment: async () => {
    throw Object.assign(new Error('Your bank has refused the payment.'), { name: 'PaymentError' });
  },
};

export const productExamples: Example[] = [
  {
    name: 'TransferedProduct',
    states: {
      usual: (
        <TransferedProduct
          onShareVoucherPressed={nothing}
          isShareVoucherLoading={false}
          onRevokeVoucherPressed={nothing}
          isRevokeVoucherLoading
        />
      ),
    },
  },
  {
    name: 'NotActivatableWarning',
    states: {
      usual: (
        <View style={{ width: '100%' }}>
          <NotActivatableWarning onPress={nothing} />
        </View>
      ),
    },
  },
  {
    name: 'TicketBundleRebuyCard',
    states: {
      'asks for a login, or is refused': (
        <View style={{ width: '100%' }}>
          <TicketBundleRebuyCard purchase={{ product: usualTicket }} payment={refusingBank} />
        </View>
      ),
    },
  },
  {
    name: 'TicketsWidget',
    states: {
      'of who is signed in': (
        <View style={{ width: '100%' }}>
          <TicketsWidget />
        </View>
      ),
    },
  },
];
