import { consentDescriptions, consentIntroduction, smsTicketDescription } from '../longTexts';
import { CONSENT_IDS, SMS_TICKET_NUMBER } from '../buildConfig';
import type { Consent, ConsentCopy, InLanguages, SmsTicket } from './document';
import { cookiePage, privacyPage } from './services';

const consent = (purpose: keyof typeof CONSENT_IDS, name: InLanguages): Consent => ({
  id: CONSENT_IDS[purpose],
  name,
  description: consentDescriptions[purpose],
  status: 'NOT_ASKED',
});

/** Shown until the consent service has answered for the first time. */
export const consents: Consent[] = [
  consent('travelInformation', {
    en: 'Tailored travel information',
    nl: 'Reisinformatie op maat',
    fr: 'Information de voyage personnalisées',
  }),
  consent('notifications', {
    en: 'Push notifications',
    nl: 'Push notifications',
    fr: 'Notifications Push',
  }),
  consent('analytics', {
    en: 'Usage analysis based on cookies',
    nl: 'Analyse van gebruik op basis van cookies',
    fr: "Analyse de l'utilisation sur la base des cookies",
  }),
  consent('location', {
    en: 'Access to the exact location of your device',
    nl: 'Toegang tot exacte locatie van toestel',
    fr: "Accès à l'emplacement exact de l'appareil",
  }),
  consent('offers', {
    en: 'Offers and advertisements from Ravelo',
    nl: 'Aanbiedingen en advertenties van Ravelo',
    fr: 'Les offres et les annonces de Ravelo',
  }),
];

const copyIn = (language: keyof InLanguages): ConsentCopy => ({
  mainText: consentIntroduction[language],
  moreInfo: { privacyPolicyUrl: privacyPage[language], cookiePolicyUrl: cookiePage[language] },
});

export const consentCopy: InLanguages<ConsentCopy> = { nl: copyIn('nl'), fr: copyIn('fr'), en: copyIn('en') };

/** Prices and fee are in euros; the fee is charged per message. */
export const smsTickets = (
  single: string,
  day: string,
  fee: string,
  dayName = 'Day pass via SMS',
): SmsTicket[] => [
  {
    price: `€${single}`,
    recipient: SMS_TICKET_NUMBER,
    smsContent: 'RV',
    name: { en: 'Ticket via SMS', nl: 'Ticket via SMS', fr: 'Ticket par SMS' },
    description: smsTicketDescription(fee),
  },
  {
    price: `€${day}`,
    recipient: SMS_TICKET_NUMBER,
    smsContent: 'RVD',
    name: { en: dayName, nl: 'Dagpas via SMS', fr: 'Ticket à la journée par SMS' },
    description: smsTicketDescription(fee),
  },
];
