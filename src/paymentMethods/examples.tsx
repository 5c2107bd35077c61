import type { Example } from '@/shared/Gallery';
import { LinkPaymentMethodCard } from './LinkPaymentMethodCard';

export const paymentMethodExamples: Example[] = [
  {
    name: 'LinkPaymentMethodCard',
    states: { usual: <LinkPaymentMethodCard onLinkPaymentMethodPressed={() => {}} /> },
  },
];
