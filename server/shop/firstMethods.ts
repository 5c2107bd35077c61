import type { Outcome } from './bank';
import type { StoredMethod } from './types';

const stored = (
  shown: StoredMethod['shown'],
  outcome: Outcome = 'authorised',
  isInUse = false,
): StoredMethod => ({
  shown,
  outcome,
  isInUse,
});

/** A valid method, an expired one, one that can't be deleted, and brands with and without a logo. */
export const firstMethods = (): StoredMethod[] => [
  stored({
    id: 'visa',
    type: 'CREDITCARD',
    brand: 'VISA',
    brandName: 'Visa',
    cardNumber: '•••• 1111',
    expirationMonth: '03',
    expirationYear: '2030',
  }),
  stored(
    {
      id: 'mastercard',
      type: 'CREDITCARD',
      brand: 'MASTERCARD',
      brandName: 'Mastercard',
      cardNumber: '•••• 4444',
      expirationMonth: '12',
      expirationYear: '2026',
    },
    { refusal: '6', reason: 'Expired Card' },
  ),
  stored({ id: 'payconiq', type: 'PAYCONIQ', brand: 'PAYCONIQ', brandName: 'Payconiq', cardNumber: '' }),
  stored(
    {
      id: 'contract',
      type: 'BANCONTACT',
      brand: 'BANCONTACT',
      brandName: {
        nl: 'Bancontact (abonnement)',
        fr: 'Bancontact (abonnement)',
        en: 'Bancontact (subscription)',
      },
      cardNumber: '•••• 0067',
      expirationMonth: '08',
      expirationYear: '2028',
    },
    'authorised',
    true,
  ),
  stored({
    id: 'other',
    type: 'UNKNOWN',
    brand: 'UNKNOWN',
    brandName: { nl: 'Cadeaukaart', fr: 'Carte cadeau', en: 'Gift card' },
    cardNumber: '•••• 9876',
  }),
];
