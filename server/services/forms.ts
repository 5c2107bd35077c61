import type { InLanguages } from '../pages/page';

export interface Form {
  title: InLanguages;
  /** A question with answers from 1 to 5. */
  rating: InLanguages;
  /** A question with free text. */
  comment: InLanguages;
}

const comment: InLanguages = {
  nl: 'Wat kunnen we beter doen?',
  fr: 'Que pouvons-nous améliorer ?',
  en: 'What could we do better?',
};

export const forms: Record<string, Form> = {
  feedback: {
    title: { nl: 'Vertel het ons', fr: 'Dites-le-nous', en: 'Tell us' },
    rating: {
      nl: 'Hoe tevreden ben je over de app?',
      fr: "Que pensez-vous de l'app ?",
      en: 'How happy are you with the app?',
    },
    comment,
  },
  purchase: {
    title: { nl: 'Je aankoop', fr: 'Votre achat', en: 'Your purchase' },
    rating: {
      nl: 'Hoe vlot verliep het kopen van je ticket?',
      fr: "L'achat de votre ticket s'est-il bien passé ?",
      en: 'How smoothly did buying your ticket go?',
    },
    comment,
  },
  boarding: {
    title: { nl: 'Digitaal opstappen', fr: 'Montée digitale', en: 'Digital boarding' },
    rating: {
      nl: 'Hoe makkelijk was het om op te stappen?',
      fr: 'Était-il facile de monter à bord ?',
      en: 'How easy was it to board?',
    },
    comment,
  },
};

/** The form that follows each analytics event. */
export const formsByEvent: Record<string, string> = {
  PAYMENT_SUCCESS: 'purchase',
  DIGITALTRAVEL_CHECK_IN_SUCCESSFUL: 'boarding',
};
