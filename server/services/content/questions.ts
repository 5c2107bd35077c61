import type { Entry, Translated } from './types';

interface Question {
  id: string;
  title: Translated;
  description: Translated;
}

/** In the order of the app. */
const list: Question[] = [
  {
    id: 'faq-late',
    title: {
      nl: 'Hoe weet ik of mijn bus te laat is?',
      fr: 'Comment savoir si mon bus est en retard ?',
      en: 'How do I know whether my bus is late?',
    },
    description: {
      nl: 'Zoek je halte. Bij elk vertrek met live gegevens zie je het geplande en het verwachte uur. Staat er geen live uur, dan tonen we de dienstregeling.',
      fr: "Cherchez votre arrêt. Pour chaque départ suivi en direct, vous voyez l'heure prévue et l'heure attendue. Sans suivi en direct, nous affichons l'horaire.",
      en: 'Look up your stop. Each departure with live data shows the planned and the expected time. Without live data we show the timetable.',
    },
  },
  {
    id: 'faq-buy',
    title: {
      nl: 'Hoe koop ik een ticket in de app?',
      fr: "Comment acheter un ticket dans l'app ?",
      en: 'How do I buy a ticket in the app?',
    },
    description: {
      nl: 'Log in, ga naar **Producten** en kies je ticket. Activeer het net voor je opstapt: vanaf dan loopt de geldigheid.',
      fr: "Connectez-vous, ouvrez **Produits** et choisissez votre ticket. Activez-le juste avant de monter : c'est alors que sa validité commence.",
      en: 'Log in, go to **Products** and choose your ticket. Activate it just before you get on: from then on it is valid.',
    },
  },
  {
    id: 'faq-activate',
    title: {
      nl: 'Mijn ticket activeren lukt niet. Wat nu?',
      fr: "Je n'arrive pas à activer mon ticket. Que faire ?",
      en: 'I cannot activate my ticket. What now?',
    },
    description: {
      nl: 'Controleer je internetverbinding en probeer opnieuw. Lukt het nog niet, koop dan een ticket via sms en vraag je geld terug via het contactformulier.',
      fr: 'Vérifiez votre connexion et réessayez. Si cela ne fonctionne toujours pas, achetez un ticket par SMS et demandez un remboursement via le formulaire de contact.',
      en: 'Check your connection and try again. If it still fails, buy a ticket by text message and ask for a refund with the contact form.',
    },
  },
  {
    id: 'faq-phone',
    title: {
      nl: 'Wat als mijn telefoon uitvalt tijdens de rit?',
      fr: "Et si mon téléphone s'éteint pendant le trajet ?",
      en: 'What if my phone dies during the ride?',
    },
    description: {
      nl: 'Je moet je ticket altijd kunnen tonen. Zorg dus voor een opgeladen telefoon. Je aankopen blijven bewaard in je account.',
      fr: 'Vous devez toujours pouvoir présenter votre ticket. Veillez donc à ce que votre téléphone soit chargé. Vos achats restent enregistrés dans votre compte.',
      en: 'You must always be able to show your ticket, so keep your phone charged. What you bought stays in your account.',
    },
  },
  {
    id: 'faq-favorites',
    title: {
      nl: 'Hoe bewaar ik een halte als favoriet?',
      fr: 'Comment ajouter un arrêt à mes favoris ?',
      en: 'How do I keep a stop as a favorite?',
    },
    description: {
      nl: 'Open de halte en tik op het hartje. Je favorieten staan op je startscherm en reizen met je account mee naar een nieuwe telefoon.',
      fr: "Ouvrez l'arrêt et touchez le cœur. Vos favoris s'affichent sur l'écran d'accueil et suivent votre compte sur un nouveau téléphone.",
      en: 'Open the stop and tap the heart. Your favorites stand on your home screen and follow your account to a new phone.',
    },
  },
  {
    id: 'faq-pet',
    title: {
      nl: 'Mag mijn hond of fiets mee?',
      fr: 'Puis-je emmener mon chien ou mon vélo ?',
      en: 'May I bring my dog or bicycle?',
    },
    description: {
      nl: 'Honden reizen gratis mee aan de leiband. Plooifietsen mogen altijd mee, andere fietsen alleen op de trein.',
      en: 'Dogs on a lead travel free. Folding bicycles are always welcome, other bicycles only on the train.',
    },
  },
];

/** The service sorts by `order`, and the app reverses the list. */
export const questions = (createdAt: number): Entry[] =>
  list.map(({ id, title, description }, index) => ({
    id,
    type: 'mobileAppFaq',
    createdAt,
    translated: { title, description },
    plain: { order: list.length - index },
  }));
