import type { ProductInfo, TranslatedValue } from '@/backend/graphqlOperations';

export interface Product {
  info: ProductInfo;
  /** The validity after an activation. */
  minutes: number;
}

/** French needs a no-break space before double punctuation marks. */
export const text = (nl: string, fr: string, en: string): TranslatedValue => ({
  nl,
  fr: fr.replace(/ (?=[:;!?»])/g, '\u00a0'),
  en,
});

/** A number without a service, so that a message that is really sent costs nothing. */
export const SMS_NUMBER = '0000';

const conditions = text(
  'De algemene reisvoorwaarden gelden. Een ticket dat geactiveerd is, nemen we niet terug.',
  "Les conditions générales de transport s'appliquent. Un ticket activé n'est pas remboursé.",
  'The general conditions of carriage apply. A ticket that has been activated cannot be returned.',
);

interface Wording {
  name: TranslatedValue;
  /** The short description, with "**" for bold text. */
  short: TranslatedValue;
  long: TranslatedValue;
  validity: TranslatedValue;
}

/** Creates a product, with default values. */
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
