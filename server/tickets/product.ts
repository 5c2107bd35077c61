import type { ProductInfo, TranslatedValue } from '@/backend/graphqlOperations';

export interface Product {
  info: ProductInfo;
  /** How long one ride holds from its activation on. */
  minutes: number;
}

/** French keeps its double signs on the line of the word before. */
export const text = (nl: string, fr: string, en: string): TranslatedValue => ({
  nl,
  fr: fr.replace(/ (?=[:;!?»])/g, '\u00a0'),
  en,
});

/** Nobody answers there, so that a phone that does send the message pays for nothing. */
export const SMS_NUMBER = '0000';

const conditions = text(
  'De algemene reisvoorwaarden gelden. Een ticket dat geactiveerd is, nemen we niet terug.',
  "Les conditions générales de transport s'appliquent. Un ticket activé n'est pas remboursé.",
  'The general conditions of carriage apply. A ticket that has been activated cannot be returned.',
);

interface Wording {
  name: TranslatedValue;
  /** In a few words, with "**" around what matters. */
  short: TranslatedValue;
  long: TranslatedValue;
  validity: TranslatedValue;
}

/** One article of the company, with what all have in common filled in. */
export const product = (
  id: string,
  { name, short, long, validity }: Wording,
  minutes: number,
  facts: Partial<ProductInfo>,
): Product => ({
  minutes,
  info: {
    id,
    name,
    description: short,
    termsAndConditions: conditions,
    nrOfTickets: 1,
    validityLabelAfterPurchase: text(
      'Te activeren binnen het jaar',
      "À activer dans l'année",
      'Activate within a year',
    ),
    validityLabelAfterActivation: validity,
    activeShortDescription: short,
    activeLongDescription: text(
      'Toon de code aan de controleur wanneer die erom vraagt.',
      'Montrez le code au contrôleur lorsqu’il le demande.',
      'Show the code to the inspector when asked for it.',
    ),
    boughtShortDescription: short,
    boughtLongDescription: long,
    buyableShortDescription: short,
    buyableLongDescription: long,
    smsAlternative: null,
    validity,
    type: 'MTICKET',
    metadata: [],
    captureTravelContext: 'AUTO',
    ...facts,
  },
});

export const hour = text('60 minuten', '60 minutes', '60 minutes');
