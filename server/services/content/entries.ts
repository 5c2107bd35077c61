import { appVersion } from '@/config/appVersion';
import { questions } from './questions';
import type { Entry } from './types';

const since = Date.parse('2026-12-14T08:00:00Z');

/** All published entries. */
export const entries: Entry[] = [
  {
    id: 'card-payments-on-board',
    type: 'emergencyMessageMobileApp',
    createdAt: since,
    translated: {
      title: {
        nl: 'Betalen met je kaart lukt niet op elke bus',
        fr: 'Le paiement par carte ne fonctionne pas dans tous les bus',
        en: 'Paying by card does not work on every bus',
      },
      description: {
        nl: 'Op sommige bussen zijn de betaalterminals buiten dienst. Koop je ticket **in de app** voor je opstapt. We werken aan een oplossing.',
        fr: "Dans certains bus, les terminaux de paiement sont hors service. Achetez votre ticket **dans l'app** avant de monter. Nous travaillons à une solution.",
        en: 'On some buses the payment terminals are out of order. Buy your ticket **in the app** before you get on. We are working on it.',
      },
    },
    plain: { tabs: ['Producten', 'Meer'] },
  },
  {
    id: 'whats-new',
    type: 'whatsNewMobileApp',
    createdAt: since,
    translated: {
      title: {
        nl: 'Je startscherm, zoals jij het wilt',
        fr: "Votre écran d'accueil, à votre façon",
        en: 'Your home screen, your way',
      },
      description: {
        nl: '- Kies zelf welke widgets je ziet en in welke volgorde.\n- Volg je rit live op de kaart en krijg een melding voor je halte.\n- Zie vooraf hoe druk het is.',
        fr: "- Choisissez vos widgets et leur ordre.\n- Suivez votre trajet en direct sur la carte et recevez une notification avant votre arrêt.\n- Voyez à l'avance s'il y a du monde à bord.",
        en: '- Choose which widgets you see, and in which order.\n- Follow your ride live on the map and get a notification before your stop.\n- See in advance how busy it is.',
      },
      button: { nl: 'Aan de slag', fr: "C'est parti", en: 'Let’s go' },
    },
    plain: { appVersion, version: 1 },
    image: 'whats-new',
  },
  {
    id: 'boarding-tips',
    type: 'digitaalOpstappenTipsMobileApp',
    createdAt: since,
    translated: {
      title: {
        nl: 'Zo stap je digitaal op',
        fr: 'Montée digitale',
        en: 'Boarding with your phone',
      },
      description: {
        nl: '1. Zet **bluetooth** aan.\n2. Stap op en open de app.\n3. Kies je voertuig en tik op "Bevestigen".\n\nJe hoeft je kaart niet meer te scannen.',
        fr: "1. Activez le **Bluetooth**.\n2. Montez à bord et ouvrez l'app.\n3. Choisissez votre véhicule et validez.\n\nVous ne devez plus scanner votre carte.",
        en: '1. Switch on **Bluetooth**.\n2. Get on and open the app.\n3. Choose your vehicle and check in.\n\nYou no longer need to scan your card.',
      },
      button: { nl: 'Begrepen', fr: 'Compris', en: 'Got it' },
    },
  },
  ...questions(since),
];
