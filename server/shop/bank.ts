import type { StoredPaymentMethodBrand, StoredPaymentMethodType } from '@/backend/graphqlOperations';
import type { InLanguages, Language } from '../pages/page';

/** The result of a payment, or the next step. */
export type Outcome =
  'authorised' | 'pending' | 'second step' | 'started already' | { refusal: string; reason: string };

export interface TestCard {
  number: string;
  brand: StoredPaymentMethodBrand;
  /** The description on the payment sheet. */
  says: InLanguages;
  outcome: Outcome;
}

/** The test cards; all other numbers are refused as unknown. */
export const testCards: TestCard[] = [
  {
    number: '4111 1111 1111 1111',
    brand: 'VISA',
    says: { nl: 'wordt aanvaard', fr: 'est acceptée', en: 'is accepted' },
    outcome: 'authorised',
  },
  {
    number: '5555 5555 5555 4444',
    brand: 'MASTERCARD',
    says: { nl: 'vraagt het aan de bank', fr: 'demande à la banque', en: 'asks the bank' },
    outcome: 'second step',
  },
  {
    number: '4444 3333 2222 1111',
    brand: 'VISA',
    says: { nl: 'duurt even', fr: 'prend du temps', en: 'takes a while' },
    outcome: 'pending',
  },
  {
    number: '4000 0000 0000 0024',
    brand: 'VISA',
    says: { nl: 'geweigerd (24)', fr: 'refusée (24)', en: 'refused (24)' },
    outcome: { refusal: '24', reason: 'CVC Declined' },
  },
  {
    number: '4000 0000 0000 0013',
    brand: 'VISA',
    says: { nl: 'geweigerd (13)', fr: 'refusée (13)', en: 'refused (13)' },
    outcome: { refusal: '13', reason: 'Refused' },
  },
  {
    number: '4000 0000 0000 0012',
    brand: 'VISA',
    says: { nl: 'geweigerd (12)', fr: 'refusée (12)', en: 'refused (12)' },
    outcome: { refusal: '12', reason: 'Not enough balance' },
  },
  {
    number: '4000 0000 0000 0409',
    brand: 'VISA',
    says: { nl: 'al begonnen (I-02)', fr: 'déjà commencée (I-02)', en: 'started already (I-02)' },
    outcome: 'started already',
  },
];

export const unknownCard: Outcome = { refusal: '8', reason: 'Invalid Card Number' };

/** A brand has the same name in all languages. */
export type MethodName = string | InLanguages;
export const nameIn = (language: Language, name: MethodName) =>
  typeof name === 'string' ? name : name[language];

interface Method {
  type: string;
  name: MethodName;
  kept: StoredPaymentMethodType;
  brand: StoredPaymentMethodBrand;
  brandName: string;
  /** For methods without a card. */
  by?: 'bank page' | 'banking app';
}

export const methods: Method[] = [
  {
    type: 'scheme',
    name: { nl: 'Kredietkaart', fr: 'Carte de crédit', en: 'Credit card' },
    kept: 'CREDITCARD',
    brand: 'VISA',
    brandName: 'Visa',
  },
  { type: 'bcmc', name: 'Bancontact', kept: 'BANCONTACT', brand: 'BANCONTACT', brandName: 'Bancontact' },
  {
    type: 'bcmc_mobile',
    name: 'Payconiq by Bancontact',
    kept: 'PAYCONIQ',
    brand: 'PAYCONIQ',
    brandName: 'Payconiq',
    by: 'banking app',
  },
  { type: 'ideal', name: 'iDEAL', kept: 'IDEAL', brand: 'IDEAL', brandName: 'iDEAL', by: 'bank page' },
];
