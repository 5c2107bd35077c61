import type { Specimen } from '@/shared/Gallery';
import { LinkPaymentMethodCard } from './LinkPaymentMethodCard';

export const paymentMethodSpecimens: Specimen[] = [
  {
    name: 'LinkPaymentMethodCard',
    states: { usual: <LinkPaymentMethodCard onLinkPaymentMethodPressed={() => {}} /> },
  },
];
